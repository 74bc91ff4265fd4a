namespace Lumo.Levels.Components;

/// <summary>The dialogues in the level.</summary>
public sealed class TalkComponent(LevelEngine level, LevelController controller) : LumoComponent(level, componentID, controller), ITalkComponent
{
    public static readonly NamespaceID componentID = new(Global.BuiltinNamespace, "talk");

    public void StartTalk(NamespaceID id, int section, float delay = 1, Action? onEnd = null) => Controller.StartTalk(id, section, delay, onEnd);
    public bool WillSkipTalk(NamespaceID id, int section) => Controller.WillSkipTalk(id, section);
    public void AutoSkipTalks(NamespaceID id, int section, Action? onSkipped = null) => Controller.AutoSkipTalks(id, section, onSkipped);
}
