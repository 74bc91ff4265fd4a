/*
 * Asks the level's light component who is lit and by which sources, as entity IDs. Without the
 * component nothing is lit and the sequence is empty.
 */
namespace Lumo.Logic.Levels;

public static partial class LogicLevelExt
{
    public static ILightComponent? GetLightComponent(this LevelEngine level) => level.GetComponent<ILightComponent>();

    public static bool IsIlluminated(this LevelEngine level, Entity entity) => level.GetLightComponent()?.IsIlluminated(entity) ?? false;
    public static IEnumerable<long> GetIlluminationLightSources(this LevelEngine level, Entity entity) =>
        level.GetLightComponent()?.GetIlluminationLightSources(entity) ?? [];
    /// <summary>
    /// Without a light component the set is left untouched, so whatever the caller had in it stays
    /// there.
    /// </summary>
    public static void GetIlluminationLightSourcesNonAlloc(this LevelEngine level, Entity entity, HashSet<long> results) =>
        level.GetLightComponent()?.GetIlluminationLightSourcesNonAlloc(entity, results);
    public static void GetIlluminatiingEntitiesNonAlloc(this LevelEngine level, Entity lightSource, HashSet<long> results) =>
        level.GetLightComponent()?.GetIlluminatingEntitiesNonAlloc(lightSource.ID, results);
}
