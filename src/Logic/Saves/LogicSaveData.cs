namespace Lumo.Logic.Saves;

/// <summary>What one profile has reached in the built-in content: also its money, and where the player was last.</summary>
public class LogicSaveData(string spaceName) : ModSaveData(spaceName)
{
    public const int MIN_BLUEPRINT_SLOTS = 6;
    public const int MIN_ARTIFACT_SLOTS = 1;
    public const int MIN_STARSHARD_SLOTS = 3;
    private const int MAX_MONEY = 999990;

    // Each of these unlocks adds a slot.
    private static readonly string[] blueprintSlotUnlocks =
        [LogicUnlockNames.blueprintSlot1, LogicUnlockNames.blueprintSlot2, LogicUnlockNames.blueprintSlot3, LogicUnlockNames.blueprintSlot4];
    private static readonly string[] artifactSlotUnlocks = [LogicUnlockNames.artifactSlot1, LogicUnlockNames.artifactSlot2];
    private static readonly string[] starshardSlotUnlocks = [LogicUnlockNames.starshardSlot1, LogicUnlockNames.starshardSlot2];

    private int money;

    public NamespaceID? LastMapID { get; set; }

    /// <summary>The talk that begins when the map is next shown.</summary>
    public NamespaceID? MapTalkID { get; set; }
    public BlueprintSelection? LastSelection { get; set; }

    public int GetMoney() => money;
    public void SetMoney(int value) => money = Math.Clamp(value, 0, MAX_MONEY);

    public int GetBlueprintSlots() => MIN_BLUEPRINT_SLOTS + blueprintSlotUnlocks.Count(IsUnlocked);
    public int GetArtifactSlots() => MIN_ARTIFACT_SLOTS + artifactSlotUnlocks.Count(IsUnlocked);
    public int GetStarshardSlots() => MIN_STARSHARD_SLOTS + starshardSlotUnlocks.Count(IsUnlocked);

    public static LogicSaveData DeserializeFrom(SerializableLogicSaveData seri)
    {
        if (string.IsNullOrEmpty(seri.spaceName))
            throw MissingSerializeDataException.Property<SerializableLogicSaveData>("spaceName");
        var data = new LogicSaveData(seri.spaceName);
        data.LoadFromSerializable(seri);
        data.LastMapID = seri.lastMapID;
        data.MapTalkID = seri.mapTalkID;
        data.money = seri.money;
        data.LastSelection = seri.lastSelection;
        return data;
    }

    protected override SerializableModSaveData CreateSerializable() => new SerializableLogicSaveData
    {
        lastMapID = LastMapID,
        mapTalkID = MapTalkID,
        money = money,
        lastSelection = LastSelection,
    };
}
