/*
 * Forwards each question about an enemy to one of three behaviours that the derived class
 * supplies, and adds no rules of its own. The definition passes itself along, so a behaviour can
 * serve several definitions and read the settings of the one that asks.
 */
namespace Lumo.Engine.Levels;

/// <summary>An enemy that waves can bring. Three behaviours answer for it: before the battle, during it and in endless stages.</summary>
public abstract class SpawnDefinition(string nsp, string name) : Definition(nsp, name)
{
    public sealed override string GetDefinitionType() => EngineDefinitionTypes.SPAWN;

    /// <summary>
    /// The getters are called again for every question and their result is used unchecked, so they
    /// must not return null.
    /// </summary>
    public abstract ISpawnPreviewBehaviour GetPreviewBehaviour();
    public abstract ISpawnInLevelBehaviour GetInLevelBehaviour();
    public abstract ISpawnEndlessBehaviour GetEndlessBehaviour();

    public Entity? SpawnPreviewEntity(LevelEngine level, Vector3 pos, SpawnParams? spawnParams) =>
        GetPreviewBehaviour().SpawnPreviewEntity(this, level, pos, spawnParams);
    public NamespaceID[] GetCounterTags(LevelEngine level) => GetPreviewBehaviour().GetCounterTags(this, level);

    /// <summary>
    /// The points go through by reference: what the behaviour writes changes the caller's own
    /// variable.
    /// </summary>
    public void PreSpawnAtWave(LevelEngine level, int wave, float maxPoints, ref float points) =>
        GetInLevelBehaviour().PreSpawnAtWave(this, level, wave, maxPoints, ref points);
    public void PostSpawnAtWave(LevelEngine level, int wave, float maxPoints, ref float points) =>
        GetInLevelBehaviour().PostSpawnAtWave(this, level, wave, maxPoints, ref points);
    public int GetWeight(LevelEngine level) => GetInLevelBehaviour().GetWeight(this, level);
    public bool CanSpawnInLevel(LevelEngine level) => GetInLevelBehaviour().CanSpawnInLevel(this, level);
    public int GetRandomSpawnLane(LevelEngine level) => GetInLevelBehaviour().GetRandomSpawnLane(this, level);

    public bool CanAppearInEndless(LevelEngine level) => GetEndlessBehaviour().CanAppearInEndless(this, level);
}
