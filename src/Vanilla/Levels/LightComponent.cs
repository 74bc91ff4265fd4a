namespace Lumo.Vanilla.Levels;

/// <summary>
/// Knows which light source lights whom. That is a rule of the battle, which nothing drawn can change: both sides are kept in the order of
/// identifiers, so that a replay and a restored battle see the same.
/// </summary>
public sealed class LightComponent : LevelComponent, ILightComponent
{
    public static readonly NamespaceID componentID = new(Global.BuiltinNamespace, "lighting");

    private const int REBUILD_INTERVAL = 4;

    private readonly Dictionary<long, List<long>> lightToEntities = [];
    private readonly Dictionary<long, List<long>> entityToLights = [];
    private readonly List<Entity> lightSources = new(32);
    private readonly List<IEntityCollider> overlapResults = new(32);
    private bool lightDirty;

    public LightComponent(LevelEngine level) : base(level, componentID)
    {
        level.PostEntityEnabled += entity => lightDirty |= entity.IsLightSource() || entity.GetLitMask() != 0;
        level.PostEntityDisabled += entity => RemoveIlluminationForEntity(entity.ID);
    }

    public override void Update()
    {
        if (lightDirty || Level.IsTimeInterval(REBUILD_INTERVAL))
            UpdateLighting();
    }

    public void UpdateLighting()
    {
        lightDirty = false;
        lightSources.Clear();
        var litTypes = 0;
        foreach (var entity in Level.EnumerateEntities())
        {
            if (entity.IsLightSource())
                lightSources.Add(entity);
            if (entity.GetLitMask() != 0)
                litTypes |= entity.TypeCollisionFlag;
        }
        foreach (var lights in entityToLights.Values)
            lights.Clear();
        foreach (var entities in lightToEntities.Values)
            entities.Clear();
        foreach (var source in lightSources)
        {
            var lit = GetOrAdd(lightToEntities, source.ID);
            FindLitEntities(source, litTypes, lit);
            foreach (var entity in lit)
                GetOrAdd(entityToLights, entity).Add(source.ID);
        }
    }

    public bool IsIlluminated(Entity entity) => GetIlluminationCount(entity.ID) > 0;
    public bool IsIlluminatedBy(Entity entity, long lightSourceID) =>
        entityToLights.TryGetValue(entity.ID, out var lights) && lights.Contains(lightSourceID);
    public int GetIlluminationCount(long entityID) => entityToLights.TryGetValue(entityID, out var lights) ? lights.Count : 0;

    public IEnumerable<long> GetIlluminationLightSources(Entity entity) => entityToLights.GetValueOrDefault(entity.ID) ?? [];
    public IEnumerable<long> GetIlluminatingEntities(long lightSourceID) => lightToEntities.GetValueOrDefault(lightSourceID) ?? [];

    public void GetIlluminationLightSourcesNonAlloc(Entity entity, HashSet<long> results) => AddAll(entityToLights, entity.ID, results);
    public void GetIlluminatingEntitiesNonAlloc(long lightSourceID, HashSet<long> results) => AddAll(lightToEntities, lightSourceID, results);

    public override ISerializableLevelComponent ToSerializable() => new SerializableLightComponent
    {
        lightSources = SaveLights(),
        lightDirty = lightDirty,
    };

    public override void InitFromSerializable(ISerializableLevelComponent seri)
    {
        if (seri is not SerializableLightComponent saved)
            return;
        lightDirty = saved.lightDirty;
        foreach (var info in saved.lightSources ?? [])
        {
            if (info?.illuminatingEntities is not { } entities)
                continue;
            GetOrAdd(lightToEntities, info.id).AddRange(entities);
            foreach (var entity in entities)
                GetOrAdd(entityToLights, entity).Add(info.id);
        }
    }

    public override void LoadFromSerializable(ISerializableLevelComponent seri)
    {
    }

    // The range is the outer size of a box with round edges: as round as its thinnest side allows.
    private void FindLitEntities(Entity source, int types, List<long> results)
    {
        var center = source.GetCenter();
        var range = source.GetLightRange();
        var thickness = MathF.Min(range.X, MathF.Min(range.Y, range.Z));
        var inner = new Vector3(range.X - thickness, range.Y - thickness, range.Z - thickness);
        var region = new RoundCube(center, inner, thickness * 0.5f);

        overlapResults.Clear();
        Level.OverlapBoxNonAlloc(center, range, OverlapParams.AnyFaction(types, includeIgnored: true), overlapResults);
        foreach (var collider in overlapResults)
        {
            var entity = collider.Entity;
            // The colliders of an entity come one after the other.
            var isKnown = results.Count > 0 && results[^1] == entity.ID;
            if (collider.IsForMain() && !isKnown && entity.ReceivesLightBy(source)
                && Geometry.CollideBetweenCubeAndRoundCube(region, collider.GetBoundingBox()))
                results.Add(entity.ID);
        }

        results.Sort();
    }

    private SerializableLightSourceInfo[] SaveLights()
    {
        var saved = new List<SerializableLightSourceInfo>();
        foreach (var (id, entities) in lightToEntities)
            saved.Add(new() { id = id, illuminatingEntities = [.. entities] });
        saved.Sort((one, other) => one.id.CompareTo(other.id));
        return [.. saved];
    }

    private void RemoveIlluminationForEntity(long id)
    {
        Forget(id, lightToEntities, entityToLights);
        Forget(id, entityToLights, lightToEntities);
    }

    private static void Forget(long id, Dictionary<long, List<long>> own, Dictionary<long, List<long>> others)
    {
        if (!own.Remove(id, out var partners))
            return;
        foreach (var partner in partners)
            others.GetValueOrDefault(partner)?.Remove(id);
    }

    private static List<long> GetOrAdd(Dictionary<long, List<long>> map, long key)
    {
        if (!map.TryGetValue(key, out var list))
            map[key] = list = [];
        return list;
    }

    private static void AddAll(Dictionary<long, List<long>> map, long key, HashSet<long> results)
    {
        if (map.TryGetValue(key, out var list))
            results.UnionWith(list);
    }
}
