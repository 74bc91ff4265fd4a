namespace Lumo.Engine.Levels;

// Everything in the level is counted by those who hold it there. What has a count is in the level.
public partial class LevelEngine
{
    private readonly Dictionary<ILevelObject, LevelObjectReference> levelObjectReferences = [];
    private long nextLevelObjectOrder;

    public bool HasLevelObjectReference(ILevelObject obj) => levelObjectReferences.ContainsKey(obj);

    /// <summary>
    /// Counts the object with all that belongs to it. Its first count brings it into the level, and starts its auras unless it comes from
    /// a save, where they are running already.
    /// </summary>
    public void IncreaseLevelObjectReference(ILevelObject obj, bool loadLevel)
    {
        if (levelObjectReferences.TryGetValue(obj, out var reference))
        {
            levelObjectReferences[obj] = reference with { Count = reference.Count + 1 };
            foreach (var child in obj.GetChildrenObjects())
                IncreaseLevelObjectReference(child, loadLevel);
            return;
        }
        reference = new LevelObjectReference(1, nextLevelObjectOrder++);
        levelObjectReferences.Add(obj, reference);
        if (!loadLevel)
            obj.OnAddToLevel(this);
        // The object may have left again by itself.
        if (!HasLevelObjectReference(obj))
            return;
        foreach (var child in obj.GetChildrenObjects())
        {
            if (!CameAfter(child, reference))
                IncreaseLevelObjectReference(child, loadLevel);
        }
    }

    /// <summary>The same for something that its parent has just received; a parent outside the level brings it along later.</summary>
    public void IncreaseLevelObjectChildReference(ILevelObject parent, ILevelObject child, bool loadLevel)
    {
        if (IsInLevel(parent))
            IncreaseLevelObjectReference(child, loadLevel);
    }

    /// <summary>With its last count the object leaves the level, and takes a count from each object that belongs to it.</summary>
    public void DecreaseLevelObjectReference(ILevelObject obj)
    {
        if (!levelObjectReferences.TryGetValue(obj, out var reference))
            return;
        if (reference.Count > 1)
        {
            levelObjectReferences[obj] = reference with { Count = reference.Count - 1 };
            return;
        }
        levelObjectReferences.Remove(obj);
        foreach (var child in obj.GetChildrenObjects())
            DecreaseLevelObjectReference(child);
        obj.OnRemoveFromLevel(this);
    }

    public void DecreaseLevelObjectChildReference(ILevelObject parent, ILevelObject child)
    {
        if (IsInLevel(parent))
            DecreaseLevelObjectReference(child);
    }

    public Entity? GetEntity() => null;
    public LevelEngine? GetLevel() => this;
    public bool Exists() => true;

    /// <summary>All that is in the level, in the order of arrival.</summary>
    public IEnumerable<ILevelObject> GetChildrenObjects() =>
        [.. levelObjectReferences.OrderBy(reference => reference.Value.Order).Select(reference => reference.Key)];

    public void OnAddToLevel(LevelEngine level) { }
    public void OnRemoveFromLevel(LevelEngine level) { }

    private bool IsInLevel(ILevelObject parent) => ReferenceEquals(parent, this) || HasLevelObjectReference(parent);

    // What an object received while it entered, such as a buff from its own aura, was counted then. A second count would never be taken
    // back, and keep the buff's own auras running after the object is gone.
    private bool CameAfter(ILevelObject child, LevelObjectReference parent) =>
        levelObjectReferences.TryGetValue(child, out var reference) && reference.Order > parent.Order;

    private readonly record struct LevelObjectReference(int Count, long Order);
}
