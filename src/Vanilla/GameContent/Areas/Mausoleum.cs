namespace Lumo.Vanilla.GameContent.Areas;

/// <summary>A tomb full of monster spawners.</summary>
[AutoAreaDefinition(VanillaAreaNames.mausoleum)]
public class Mausoleum(string nsp, string name) : AreaDefinition(nsp, name)
{
    public static readonly VanillaLevelPropertyMeta<RandomGenerator> PROP_RNG = new("SpawnerRNG");
    public static readonly NamespaceID[] entitiesToSpawn =
        [VanillaEnemyID.zombie, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.ironHelmettedZombie];

    private const int SPAWNERS_PER_HUGE_WAVE = 2;

    public override void PrepareForBattle(LevelEngine level)
    {
        base.PrepareForBattle(level);
        SpawnSpawners(level, level.GetSpawnerCount());
    }

    public override void PostHugeWaveEvent(LevelEngine level)
    {
        base.PostHugeWaveEvent(level);
        if (level.GetSpawnerCount() > 0)
            SpawnSpawners(level, SPAWNERS_PER_HUGE_WAVE);
    }

    private static void SpawnSpawners(LevelEngine level, int count)
    {
        if (count < 1 || level.Content.GetEntityDefinition(VanillaObstacleID.monsterSpawner) is not { } definition)
            return;
        var rng = AreaRandom.GetOrCreate(level, PROP_RNG);
        foreach (var grid in ObstaclePlaces.Find(level, definition, count, rng))
        {
            var spawner = level.Spawn(definition, grid.GetEntityPosition(), null);
            MonsterSpawner.SetEntityToSpawn(spawner, entitiesToSpawn.Random(rng));
            var param = spawner.GetSpawnParams();
            param.SetProperty(LogicEntityProps.UPDATE_BEFORE_GAME, true);
            spawner.Spawn(VanillaEffectID.spawnerAppearEmbers, spawner.GetCenter(), param);
            spawner.PlaySound(VanillaSoundID.odd);
        }
    }
}
