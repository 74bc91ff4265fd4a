/*
 * Leads out of the level to the map, the arcade or a note, or loads the same stage again. A
 * victory starts a transition, which either leaves through the portal by itself or waits for the
 * player to go on to the note. All ways out meet in ExitScene, which saves, disposes the
 * controller and closes the level scene. Restarting differs from reloading only in that the saved
 * state is removed first.
 */
using System.Collections;
using Lumo.Platform.Routines;

namespace Lumo.Levels;

// Out of the level, or into it once more.
public sealed partial class LevelController
{
    private LevelExitTarget exitTarget;
    private NamespaceID? exitTargetNoteID;

    public void SetExitTarget(LevelExitTarget target) => exitTarget = target;

    /// <summary>
    /// The next screen is displayed before the level's scene is taken down, so there is something
    /// to see in between.
    /// </summary>
    public async Task ExitLevel()
    {
        switch (exitTarget)
        {
            case LevelExitTarget.Minigame:
                Main.Scene.DisplayArcade(Main.Scene.DisplayMainmenu);
                Main.Scene.DisplayArcadeMinigames();
                break;
            case LevelExitTarget.Puzzle:
                Main.Scene.DisplayArcade(Main.Scene.DisplayMainmenu);
                Main.Scene.DisplayArcadePuzzles();
                break;
            default:
                Main.Scene.GotoMapOrMainmenu();
                break;
        }
        await ExitScene();
    }

    public async Task ExitLevelToNote(NamespaceID noteID)
    {
        Main.SoundManager.Play2D(LogicSoundID.paper);
        Main.Scene.DisplayNote(noteID, Main.LanguageManager._(LogicStrings.CONTINUE));
        await ExitScene();
    }

    /// <summary>
    /// The order counts: the level is switched off and progress is saved while the controller is
    /// still whole, and only then is it disposed and its scene closed.
    /// </summary>
    public async Task ExitScene()
    {
        SetActive(false);
        Main.SaveManager.SaveToFile();
        Dispose();
        await Main.LevelManager.ExitLevelSceneAsync();
        Main.GraphicsManager.ResetLighting();
    }

    /// <summary>
    /// With a letter to read, the delay only brings up the way to the note, and the player has to
    /// take it. Without one, the level is left when the delay is over.
    /// </summary>
    public void StartExitLevelTransition(float delay)
    {
        if (GetLetter() is { } note)
            Run(ExitToNoteTransition(delay, note));
        else
            Run(ExitTransition(delay));
    }

    /// <summary>From the beginning.</summary>
    public Task RestartLevel()
    {
        RemoveLevelState();
        return ReloadLevel();
    }

    /// <summary>From where it was saved, or else from the beginning.</summary>
    public async Task ReloadLevel()
    {
        Main.SaveManager.SaveToFile();
        Dispose();
        await Main.LevelManager.GotoLevelSceneAsync();
        // The stage, the area and the exit target come from this controller, though it is disposed
        // by now, so Dispose must leave these fields alone.
        Main.LevelManager.InitLevel(startAreaID, startStageID, 0, exitTarget);
    }

    public void RemoveLevelState() => Main.LevelManager.RemoveLevelState(startStageID);

    // It comes with the first victory only.
    private NamespaceID? GetLetter() => !level.IsRerun && level.GetEndNoteID() is { } note && NamespaceID.IsValid(note) ? note : null;

    private IEnumerator ExitTransition(float delay)
    {
        yield return new WaitSeconds(delay);
        Main.SoundManager.Play2D(LogicSoundID.travel);
        // The level is left in the callback of the fade, and ExitThroughPortal fades out again
        // only when the exit is complete.
        Main.Scene.PortalFadeIn(() => Unawaited.Do(ExitThroughPortal));
    }

    private async Task ExitThroughPortal()
    {
        await ExitLevel();
        Main.Scene.PortalFadeOut();
    }

    private IEnumerator ExitToNoteTransition(float delay, NamespaceID note)
    {
        yield return new WaitSeconds(delay);
        ui!.SetExitingToNote();
        exitTargetNoteID = note;
    }

    /// <summary>
    /// Without a note to go to, this is an ordinary exit.
    /// </summary>
    private void UI_OnExitLevelToNoteCallback() => Unawaited.Do(() => exitTargetNoteID is null ? ExitLevel() : ExitLevelToNote(exitTargetNoteID));
}
