/*
 * Decides where the player goes on leaving a note. Each class is tied to a note's name by its
 * attribute, and its OnBack runs the base behaviour first and then changes the scene. Help leads
 * to the main menu, the prologue into the first level, and the chapter letters share the way that
 * ChapterNote gives them.
 */
namespace Lumo.Vanilla.Stories;

[AutoNoteDefinition(VanillaNoteNames.help)]
public class HelpNote(string nsp, string name) : NoteDefinition(nsp, name)
{
    public override void OnBack(INote note)
    {
        base.OnBack(note);
        Global.Scene.GotoMainmenu();
    }
}

/// <summary>The letter that begins the story.</summary>
[AutoNoteDefinition(VanillaNoteNames.prologue)]
public class PrologueNote(string nsp, string name) : NoteDefinition(nsp, name)
{
    public override void OnBack(INote note)
    {
        base.OnBack(note);
        // The way there takes seconds, and a second press must not start it again.
        note.SetInteractable(false);
        // OnBack returns at once while the coroutine goes on in Global.Game, so the note need not
        // wait for it.
        Global.Game.StartCoroutine(
            VanillaChapterTransitions.TransitionToLevel(VanillaChapterTransitions.halloween, VanillaAreaID.halloween, VanillaStageID.halloween1));
    }
}

/// <summary>The letter at the end of a chapter.</summary>
public abstract class ChapterNote(string nsp, string name) : NoteDefinition(nsp, name)
{
    public override void OnBack(INote note)
    {
        base.OnBack(note);
        Global.Scene.GotoMapOrMainmenu();
    }
}

/// <summary>
/// Adds only its name; a chapter letter that should lead elsewhere would override OnBack.
/// </summary>
[AutoNoteDefinition(VanillaNoteNames.halloween)]
public class HalloweenNote(string nsp, string name) : ChapterNote(nsp, name);

[AutoNoteDefinition(VanillaNoteNames.dream)]
public class DreamNote(string nsp, string name) : ChapterNote(nsp, name);

[AutoNoteDefinition(VanillaNoteNames.castle)]
public class CastleNote(string nsp, string name) : ChapterNote(nsp, name);

[AutoNoteDefinition(VanillaNoteNames.mausoleum)]
public class MausoleumNote(string nsp, string name) : ChapterNote(nsp, name);

[AutoNoteDefinition(VanillaNoteNames.ship)]
public class ShipNote(string nsp, string name) : ChapterNote(nsp, name);

[AutoNoteDefinition(VanillaNoteNames.palace)]
public class PalaceNote(string nsp, string name) : ChapterNote(nsp, name);
