/*
 * Links the game's rules to a running talk. Calls from the rules go on to the TalkController or,
 * for dialogs, to the scene; in return AnswerActions subscribes to the talk's actions and runs the
 * TALK_ACTION callbacks with this object. Each call of AnswerActions subscribes once more, so call
 * it once for each system.
 */
namespace Lumo.Talks;

/// <summary>Tells the rules where a talk takes place, and lets them ask the player something.</summary>
public abstract class LumoTalkSystem(MainManager main, TalkController talk) : ITalkSystem
{
    public Task StartSection(int section) => talk.StartSection(section);

    /// <summary>
    /// Null where the talk has no such place, so callers must test for it.
    /// </summary>
    public abstract LevelEngine? GetLevel();
    public abstract IMapInterface? GetMap();
    public abstract IArchiveInterface? GetArchive();

    public void ShowDialog(string title, string desc, string[] options, Action<int>? onSelect = null) =>
        main.Scene.ShowDialog(title, desc, options, onSelect);

    public void StartTalk(NamespaceID id, int section, float delay = 1, Action? onEnd = null) => talk.StartTalk(id, section, delay, onEnd);
    public bool WillSkipTalk(NamespaceID id, int section) => talk.WillSkipTalk(id, section);
    public void AutoSkipTalks(NamespaceID id, int section, Action? onSkipped = null) => talk.AutoSkipTalks(id, section, onSkipped);

    /// <summary>Lets the rules answer the talk's actions.</summary>
    public void AnswerActions() => talk.OnTalkAction += (action, arguments) =>
        main.Game.RunCallbackFiltered(LogicCallbacks.TALK_ACTION, new(this, action, arguments), action);
}
