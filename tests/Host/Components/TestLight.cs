namespace Lumo.Host.Components;

/// <summary>Light as the test switches it on and off.</summary>
public class TestLight(LevelEngine level) : TestComponent(level, "lighting"), ILightComponent
{
    private readonly List<(long Source, long Entity)> rays = [];

    public void Illuminate(Entity entity, Entity source) => rays.Add((source.ID, entity.ID));
    public void Darken(Entity entity) => rays.RemoveAll(ray => ray.Entity == entity.ID);

    public bool IsIlluminated(Entity entity) => rays.Exists(ray => ray.Entity == entity.ID);
    public bool IsIlluminatedBy(Entity entity, long lightSourceID) => rays.Contains((lightSourceID, entity.ID));
    public IEnumerable<long> GetIlluminationLightSources(Entity entity) => rays.Where(ray => ray.Entity == entity.ID).Select(ray => ray.Source);
    public void GetIlluminationLightSourcesNonAlloc(Entity entity, HashSet<long> results) => results.UnionWith(GetIlluminationLightSources(entity));
    public IEnumerable<long> GetIlluminatingEntities(long lightSourceID) => rays.Where(ray => ray.Source == lightSourceID).Select(ray => ray.Entity);
    public void GetIlluminatingEntitiesNonAlloc(long lightSourceID, HashSet<long> results) => results.UnionWith(GetIlluminatingEntities(lightSourceID));
    public int GetIlluminationCount(long entityID) => rays.Count(ray => ray.Entity == entityID);
}
