using Lumo.View.Notes;

namespace Lumo.Notes;

/// <summary>A letter to read, with what is said about it.</summary>
public sealed class NoteController : MainScenePage, INote
{
    private const string NOTE_TALK = "_note";
    private const float TALK_DELAY = 3;

    private NoteDefinition? definition;
    private bool isFlipped;

    public TalkController talkController = null!;
    public NoteUI ui = null!;

    public async Task SetNote(NamespaceID id)
    {
        if (Main.Game.GetNoteDefinition(id) is not { } note)
            return;
        (definition, isFlipped) = (note, false);
        ShowSide();
        ui.SetBackground(Main.GetFinalSprite(note.GetNoteBackground()));
        ui.SetCanFlip(note.CanFlip());
        var talk = note.GetStartTalk() ?? new NamespaceID(id.SpaceName, id.Path + NOTE_TALK);
        if (Main.ResourceManager.CanStartTalk(talk, 0))
            await talkController.SimpleStartTalkAsync(talk, 0, TALK_DELAY, () => SetInteractable(false));
        SetInteractable(true);
    }

    public void SetButtonText(string text) => ui.SetButtonText(text);
    public void SetInteractable(bool interactable) => ui.SetButtonInteractable(interactable);

    protected override void OnCreate()
    {
        ui.OnNoteFlipClick += Flip;
        ui.OnButtonClick += PutAway;
        new NoteTalkSystem(Main, talkController).AnswerActions();
    }

    private void PutAway()
    {
        if (definition is null)
            return;
        Main.SaveManager.Relock(LogicUnlockID.GetUnreadNoteUnlock(definition.GetID()));
        definition.OnBack(this);
    }

    private void Flip()
    {
        isFlipped = !isFlipped;
        Main.SoundManager.Play2D(LogicSoundID.paper);
        ShowSide();
    }

    private void ShowSide()
    {
        ui.SetNoteSprite(Main.GetFinalSprite(isFlipped ? definition?.GetFlipNoteSprite() : definition?.GetNoteSprite()));
        var meta = Main.ResourceManager.GetNoteMeta(definition?.GetID());
        ui.SetNoteText(Main.LanguageManager.GetTextParticular((isFlipped ? meta?.flipText : meta?.text) ?? string.Empty, LogicStrings.CONTEXT_NOTE));
        ui.SetFlipAtLeft(isFlipped);
    }
}
