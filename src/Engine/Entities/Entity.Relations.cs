namespace Lumo.Engine.Entities;

public partial class Entity
{
    private readonly List<Entity> children = [];
    private readonly OrderedDictionary<NamespaceID, int> takenConveyorSeeds = [];

    /// <summary>Neither death nor removal of parent or child ends the link.</summary>
    public Entity? Parent { get; private set; }

    public void SetParent(Entity? parent)
    {
        Parent?.children.RemoveAll(child => child.ID == ID);
        Parent = parent;
        parent?.children.Add(this);
    }

    public Entity[] GetChildren() => [.. children];

    /// <summary>Keeps a seed from the conveyor until the entity is removed.</summary>
    public void AddTakenConveyorSeed(NamespaceID seed) => takenConveyorSeeds[seed] = takenConveyorSeeds.GetValueOrDefault(seed) + 1;

    public bool RemoveTakenConveyorSeed(NamespaceID seed)
    {
        if (!takenConveyorSeeds.TryGetValue(seed, out var count))
            return false;
        if (count > 1)
            takenConveyorSeeds[seed] = count - 1;
        else
            takenConveyorSeeds.Remove(seed);
        return true;
    }

    /// <summary>Gives the seeds back to the conveyor.</summary>
    public void ClearTakenConveyorSeeds()
    {
        foreach (var (seed, count) in takenConveyorSeeds)
            Level.PutSeedToConveyorDiscardPile(seed, count);
        takenConveyorSeeds.Clear();
    }
}
