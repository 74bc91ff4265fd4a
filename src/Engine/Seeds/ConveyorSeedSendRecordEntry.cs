namespace Lumo.Engine.Seeds;

/// <summary>Where the copies of one card of the conveyor are.</summary>
public class ConveyorSeedSendRecordEntry(NamespaceID id)
{
    public NamespaceID id = id;

    /// <summary>Copies taken from the draw pile, less those put back. Below 0 when more came back.</summary>
    public int spend;

    /// <summary>Copies in the discard pile. Below 0 when a refill took more than there were.</summary>
    public int discardCount;
}
