namespace Lumo.Engine.Seeds;

/// <summary>The saved whereabouts of one card of the conveyor.</summary>
public class SerializableConveyorSeedSendRecordEntry
{
    public NamespaceID? id;
    public int spend;
    public int discardCount;
}
