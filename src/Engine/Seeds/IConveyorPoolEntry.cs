namespace Lumo.Engine.Seeds;

/// <summary>One kind of card in a stage's conveyor pool.</summary>
public interface IConveyorPoolEntry
{
    NamespaceID ID { get; }

    /// <summary>How many of them the pool has.</summary>
    int Count { get; }

    /// <summary>How many a refill puts back at least.</summary>
    int MinCount { get; }
}
