namespace Lumo.Logic.Saves;

/// <summary>The saved form of <see cref="LogicSaveData"/>.</summary>
public class SerializableLogicSaveData : SerializableModSaveData
{
    public NamespaceID? lastMapID;
    public NamespaceID? mapTalkID;
    public int money;
    public BlueprintSelection? lastSelection;
    // Slots are counted from the unlocks now, but older files have these.
    public int artifactSlots;
    public int blueprintSlots;
    public int starshardSlots;
}
