namespace Lumo.Levels.Parts;

/// <summary>The stories of a stage, before and after the battle.</summary>
public sealed class LevelTalks : LevelControllerPart
{
    private const string START = "start";
    private const string END = "end";
    private const string MAP = "map";
    private const float INTRO_DELAY = 2;
    private const float OUTRO_DELAY = 5;

    private int untold;

    /// <summary>Tells the stories. A scene without one has no stories, and goes on at once.</summary>
    public TalkController? talkController;

    /// <summary>Whether the end of a talk is still awaited. No file remembers that.</summary>
    public bool IsTelling => untold > 0;

    /// <summary>Whether somebody speaks in the middle of the battle. Nothing else is done meanwhile.</summary>
    public bool IsInterrupting => IsTelling && Controller.Phase == LevelPhase.Battle;

    public override void Init(LevelController controller)
    {
        base.Init(controller);
        talkController = controller.Object.GetInChildren<TalkController>(true);
        if (talkController is not null)
            new LevelTalkSystem(Main, talkController, () => controller.HasEngine() ? Level : null).AnswerActions();
    }

    public void StartTalk(NamespaceID groupId, int section, float delay, Action? onEnd)
    {
        if (talkController is null)
        {
            onEnd?.Invoke();
            return;
        }
        untold++;
        var interrupts = IsInterrupting;
        if (interrupts)
        {
            Level.CancelHeldItem();
            Preset.SetUIVisibleState(LevelUIPreset.VisibleState.Nothing);
        }
        talkController.StartTalk(groupId, section, delay, () =>
        {
            untold--;
            if (interrupts)
                Preset.SetUIVisibleState(LevelUIPreset.VisibleState.InLevel);
            onEnd?.Invoke();
        });
    }

    public bool WillSkipTalk(NamespaceID groupId, int section) => talkController?.WillSkipTalk(groupId, section) ?? true;

    public void AutoSkipTalks(NamespaceID groupId, int section, Action? onSkip)
    {
        if (talkController is null)
        {
            onSkip?.Invoke();
            return;
        }
        untold++;
        talkController.AutoSkipTalks(groupId, section, () =>
        {
            untold--;
            onSkip?.Invoke();
        });
    }

    /// <summary>The first story of the stage that may be told now.</summary>
    public NamespaceID? GetTalkIDOfType(string type)
    {
        var saves = Main.SaveManager;
        return Array.Find(Level.GetTalksOfType(type), talk => (!Level.IsRerun || talk.ShouldRepeat(saves)) && talk.CanStartTalk(saves)
            && Main.ResourceManager.CanStartTalk(talk.Value, talk.StartSection))?.Value;
    }

    public Task StartLevelIntroDialog() => TellTalk(GetTalkIDOfType(START), INTRO_DELAY, () =>
    {
        if (!Level.NoStartTalkMusic())
            Main.MusicManager.Play(LogicMusicID.mainmenu);
    });

    /// <summary>Whether there was something to tell.</summary>
    public Task<bool> StartLevelOutroDialog() => TellTalk(GetTalkIDOfType(END), OUTRO_DELAY, null);

    public void SetMapDialog()
    {
        if (GetTalkIDOfType(MAP) is { } talk && NamespaceID.IsValid(talk))
            Main.SaveManager.SetMapTalk(talk);
    }

    // True when it was told to its end.
    private async Task<bool> TellTalk(NamespaceID? groupId, float delay, Action? onStarted)
    {
        if (!Main.ResourceManager.CanStartTalk(groupId, 0))
            return false;
        var ended = new TaskCompletionSource();
        if (WillSkipTalk(groupId!, 0))
        {
            AutoSkipTalks(groupId!, 0, ended.SetResult);
            await ended.Task;
            return false;
        }
        onStarted?.Invoke();
        StartTalk(groupId!, 0, delay, ended.SetResult);
        await ended.Task;
        return true;
    }
}
