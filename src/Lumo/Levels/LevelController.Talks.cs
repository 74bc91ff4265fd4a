namespace Lumo.Levels;

// The stories of a stage, before and after the battle.
public sealed partial class LevelController
{
    private const string START = "start";
    private const string END = "end";
    private const string MAP = "map";
    private const float INTRO_DELAY = 2;
    private const float OUTRO_DELAY = 5;

    /// <summary>Tells the stories. A scene without one has no stories, and goes on at once.</summary>
    public TalkController? talkController;

    // Whoever tries again has heard the story, and needs to hear only how it ends.
    private bool isTriedAgain;

    private void SetUpTalks()
    {
        if (Object.GetInChildren<TalkController>(true) is not { } found)
            return;
        talkController = found;
        new LevelTalkSystem(found, () => HasEngine() ? level : null).AnswerActions();
    }

    public void StartTalk(NamespaceID groupId, int section, float delay, Action? onEnd)
    {
        if (talkController is null)
            onEnd?.Invoke();
        else
            talkController.StartTalk(groupId, section, delay, onEnd);
    }

    public bool WillSkipTalk(NamespaceID groupId, int section) => talkController?.WillSkipTalk(groupId, section) ?? true;

    public void AutoSkipTalks(NamespaceID groupId, int section, Action? onSkip)
    {
        if (talkController is null)
            onSkip?.Invoke();
        else
            talkController.AutoSkipTalks(groupId, section, onSkip);
    }

    /// <summary>The first story of the stage that may be told now.</summary>
    public NamespaceID? GetTalkIDOfType(string type) => Array.Find(level.GetTalksOfType(type), talk =>
        (!level.IsRerun || talk.ShouldRepeat(Saves)) && talk.CanStartTalk(Saves) && Resources.CanStartTalk(talk.Value, talk.StartSection))?.Value;

    public async Task StartLevelIntroDialog() => await TellTalk(GetTalkIDOfType(START), INTRO_DELAY, () =>
    {
        if (!level.NoStartTalkMusic())
            Music.Play(LogicMusicID.mainmenu);
    });

    /// <summary>Whether there was something to tell.</summary>
    public Task<bool> StartLevelOutroDialog() => TellTalk(GetTalkIDOfType(END), OUTRO_DELAY, null);

    public void SetMapDialog()
    {
        if (GetTalkIDOfType(MAP) is { } talk && NamespaceID.IsValid(talk))
            Saves.SetMapTalk(talk);
    }

    // True when it was told to its end.
    private async Task<bool> TellTalk(NamespaceID? groupId, float delay, Action? onStarted)
    {
        if (!Resources.CanStartTalk(groupId, 0))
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
        if (isTriedAgain)
            talkController?.BeginWithLastSentence();
        await ended.Task;
        return true;
    }
}
