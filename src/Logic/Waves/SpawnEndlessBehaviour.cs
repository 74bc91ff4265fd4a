namespace Lumo.Logic.Waves;

/// <summary>Whether ordinary enemies come in endless stages.</summary>
public class SpawnEndlessBehaviour : ISpawnEndlessBehaviour
{
    public virtual bool CanAppearInEndless(SpawnDefinition definition, LevelEngine level)
    {
        if (definition.IsNoEndless() || definition.GetSpawnLevel() < 1)
            return false;
        var excluded = definition.GetExcludedAreaTags();
        return excluded is null || !(level.AreaDefinition?.GetAreaTags() ?? []).Any(excluded.Contains);
    }
}
