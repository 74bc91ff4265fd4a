namespace Lumo.Logic.Levels.Components;

/// <summary>Who is lit, and by which light sources. Light sources go by the identifier of their entity.</summary>
public interface ILightComponent : ILevelComponent
{
    bool IsIlluminated(Entity entity);
    bool IsIlluminatedBy(Entity entity, long lightSourceID);
    IEnumerable<long> GetIlluminationLightSources(Entity entity);
    void GetIlluminationLightSourcesNonAlloc(Entity entity, HashSet<long> results);
    IEnumerable<long> GetIlluminatingEntities(long lightSourceID);
    void GetIlluminatingEntitiesNonAlloc(long lightSourceID, HashSet<long> results);
    int GetIlluminationCount(long lightSourceID);
}
