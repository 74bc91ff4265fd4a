/*
 * Passes the rules' questions and orders about dialogues on to the controller's Talks and keeps
 * nothing itself. Delays and callbacks are handed over as they come; without a delay from the
 * caller, StartTalk passes on 1.
 */
namespace Lumo.Levels.Components;

/// <summary>The dialogues in the level.</summary>
public sealed class TalkComponent(LevelEngine level, LevelController controller) : LumoComponent(level, componentID, controller), ITalkComponent
{
    public static readonly NamespaceID componentID = new(Global.BuiltinNamespace, "talk");

    public bool IsTelling => Controller.Talks.IsTelling;

    public void StartTalk(NamespaceID id, int section, float delay = 1, Action? onEnd = null) => Controller.Talks.StartTalk(id, section, delay, onEnd);
    public bool WillSkipTalk(NamespaceID id, int section) => Controller.Talks.WillSkipTalk(id, section);
    public void AutoSkipTalks(NamespaceID id, int section, Action? onSkipped = null) => Controller.Talks.AutoSkipTalks(id, section, onSkipped);
}
