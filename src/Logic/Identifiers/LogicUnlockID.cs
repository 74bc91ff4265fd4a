namespace Lumo.Logic.Identifiers;

/// <summary>What the player has unlocked.</summary>
public static class LogicUnlockID
{
    /// <summary>The unlock that records that a stage was cleared.</summary>
    public static NamespaceID GetLevelClearUnlock(NamespaceID stageID) =>
        new(stageID.SpaceName, LogicUnlockNames.GetLevelClearUnlock(stageID.Path));

    /// <summary>The unlock that is there as long as a letter of the story waits to be read.</summary>
    public static NamespaceID GetUnreadNoteUnlock(NamespaceID noteID) => new(noteID.SpaceName, $"unread.{noteID.Path}");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
