/*
 * Holds the state of the talk on stage and leads it from start to end. StartTalkAsync sets the
 * group and the indexes, clears the stage, runs the start scripts, brings on the characters, shows
 * the first sentence and then waits until EndTalk completes talkCompletion. That source also marks
 * which talk is on: after each wait of the start-up it is compared again, so a start overtaken by
 * a skip does not touch the next talk. Auto-skipping goes another way, running scripts through
 * RunWithoutWords without starting a talk.
 */
using Lumo.Platform.Scenes;
using Lumo.View.Talks;

namespace Lumo.Talks;

/// <summary>Plays one talk at a time over whatever is shown.</summary>
public sealed partial class TalkController : GameComponent, ITalkController
{
    private const string DIALOG_SKIPPED = "已跳过对话\"{0}\"";
    private const int IDLE = -1;
    private const float STAGE_TIME = 0.5f;
    private const float FADE_TIME = 1;
    private const float SHAKE_PIXELS = 100;

    private static readonly Color clear = new(0, 0, 0, 0);

    private NamespaceID? groupID;
    private int sectionIndex = IDLE;
    private int sentenceIndex = IDLE;
    private bool canClick;
    private TaskCompletionSource? talkCompletion;

    public TalkUI ui = null!;
    public TalkCharacterController characterTemplate = null!;
    public SceneObject characterRoot = null!;
    public bool canUnlock = true;

    /// <summary>A stage direction for the rules: its name and its arguments.</summary>
    public event Action<string, string[]>? OnTalkAction;

    public bool IsTalking { get; private set; }

    /// <summary>Completes when the talk has ended; at once when it is unknown or another one is being told.</summary>
    public async Task StartTalkAsync(NamespaceID? id, int section, float delay = 0)
    {
        if (Main.ResourceManager.GetTalkGroup(id) is null)
        {
            Log.LogWarning($"Could not find talk group with id {id}.");
            return;
        }

        if (IsTalking)
            return;
        // Source and state are set before the first await, so a second call during the start
        // scripts is already turned away by IsTalking, and the scripts find their own section.
        var completion = talkCompletion = new TaskCompletionSource();
        (groupID, IsTalking, sectionIndex, sentenceIndex) = (id, true, section, 0);
        // Has to come before the start scripts, whose pictures, colours and characters it would
        // otherwise wipe out.
        ResetForStarting();
        if (GetSection()?.startScripts is { } scripts)
            await RunScripts(scripts);
        // A pause among the scripts ends with clicks.
        if (GoesOn())
            canClick = false;
        if (delay > 0)
            await Main.CoroutineManager.DelaySeconds(delay);
        if (GoesOn())
        {
            InitSectionCharacters(GetSection());
            await Main.CoroutineManager.DelaySeconds(STAGE_TIME);
        }

        if (GoesOn())
        {
            canClick = true;
            // ResetForStarting raised the blocker, and where there were no start scripts no run
            // has lowered it since.
            ui.SetBlockerActive(false);
            ui.SetSkipButtonActive(true);
            StartSentence();
        }

        // Waits on the local variable because EndTalk sets the field to null. If the talk ended
        // during the start-up, the source is already completed and this returns at once.
        await completion.Task;

        // It may have been skipped on the way, and another one begun, or its scene left.
        bool GoesOn() => !IsDestroyed && talkCompletion == completion;
    }

    public void StartTalk(NamespaceID id, int section, float delay = 1, Action? onEnd = null) => Unawaited.Do(async () =>
    {
        await StartTalkAsync(id, section, delay);
        onEnd?.Invoke();
    });

    public bool WillSkipTalk(NamespaceID id, int section) => Main.ResourceManager.WillSkipTalk(id, section);

    public async Task AutoSkipTalksAsync(NamespaceID? id, int section)
    {
        if (Main.ResourceManager.GetTalkGroup(id) is not { } group)
            return;
        var name = Main.LanguageManager.GetTextParticular(group.archive.name ?? string.Empty, LogicStrings.CONTEXT_ARCHIVE);
        Main.Scene.ShowPopup(Main.LanguageManager.GetText(DIALOG_SKIPPED, name));
        await RunWithoutWords(id, section);
    }

    /// <summary>Only what lasts of a section happens.</summary>
    public Task RunWithoutWords(NamespaceID? id, int section)
    {
        // The auto-skip scripts come first, then the skip scripts unless the section forbids them,
        // then the default end. A section with only skip scripts and notUseSkipScriptsForAutoSkip
        // set therefore runs just end, and so does an unknown section.
        var skipped = Main.ResourceManager.GetTalkSection(id, section);
        return RunScripts(skipped?.autoSkipScripts
            ?? (skipped is { notUseSkipScriptsForAutoSkip: false } ? skipped.skipScripts : null)
            ?? defaultSectionSkipScripts);
    }

    public void AutoSkipTalks(NamespaceID id, int section, Action? onSkipped = null) => Unawaited.Do(async () =>
    {
        await AutoSkipTalksAsync(id, section);
        onSkipped?.Invoke();
    });

    public async Task StartSection(int index)
    {
        (sectionIndex, sentenceIndex) = (index, 0);
        // Characters are not brought on here, unlike in StartTalkAsync; a section entered this way
        // needs a character direction for them.
        if (GetSection()?.startScripts is { } scripts)
            await RunScripts(scripts);
        StartSentence();
    }

    public void EndTalk()
    {
        // The stage is cleared and the field emptied before the waiter is released, for
        // TrySetResult may run what follows the wait right here, and that may start the next talk.
        ResetForEnding();
        var completion = talkCompletion;
        talkCompletion = null;
        completion?.TrySetResult();
    }

    /// <summary>Clears the stage, but leaves whoever waits for the end waiting.</summary>
    public void ResetForEnding()
    {
        (groupID, IsTalking, canClick, sectionIndex, sentenceIndex) = (null, false, false, IDLE, IDLE);
        ui.SetSpeechBubbleShowing(false);
        ui.SetRaycastReceiverActive(false);
        // An active UI fades its layers out; otherwise they are cleared at once, so that nothing
        // is left for the next showing.
        if (ui.Object.IsActive)
        {
            ui.StartBackcolorFade(clear, FADE_TIME);
            ui.StartForecolorFade(clear, FADE_TIME);
            ui.StartBackgroundFade(0, FADE_TIME);
            ui.StartForegroundFade(0, FADE_TIME);
        }
        else
        {
            ClearLayers();
        }

        // The end direction gets here from inside RunScripts, whose finally then sets the blocker
        // once more from the count.
        ui.SetBlockerActive(false);
        ui.SetSkipButtonActive(false);
        // Whoever skips a talk never comes to where it is put away.
        HideItem();
        AllCharactersLeave();
    }

    protected override void OnCreate()
    {
        characterTemplate.Object.Active = false;
        ui.OnClick += OnClick;
        ui.OnSkipClick += OnSkipClick;
    }

    /// <summary>
    /// A shake of 0.1 becomes an offset of 10.
    /// </summary>
    protected override void OnFrame(float deltaTime) => ui.SetShake(new Vector3(Main.ShakeManager.GetShake2D() * SHAKE_PIXELS, 0));
    protected override void OnDisable() => ClearCharacters();

    private void ResetForStarting()
    {
        ui.SetSpeechBubbleShowing(false);
        ui.SetRaycastReceiverActive(true);
        ClearLayers();
        ui.SetForegroundSprite(null);
        ui.SetBackgroundSprite(null);
        ui.SetBlockerActive(true);
        ui.SetSkipButtonActive(false);
        ClearCharacters();
    }

    private void ClearLayers()
    {
        ui.SetForecolor(clear);
        ui.SetBackcolor(clear);
        ui.SetForegroundAlpha(0);
        ui.SetBackgroundAlpha(0);
    }

    /// <summary>
    /// Looked up anew at each call, so a change of group or section takes effect at once, even in
    /// the middle of a list of scripts.
    /// </summary>
    private TalkSection? GetSection() => Main.ResourceManager.GetTalkSection(groupID, sectionIndex);
    private TalkSentence? GetSentence() => Main.ResourceManager.GetTalkSentence(groupID, sectionIndex, sentenceIndex);
}
