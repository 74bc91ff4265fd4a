/*
 * Holds back UFO arrivals until a wave is about to spawn its enemies. Prepare puts one buff on the
 * level for each arrival, with its variant and its price. The callback then takes all waiting
 * buffs together, tries to spawn each UFO, removes the buff and lowers the wave's points by the
 * price.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>An arrival that waits for the next wave, and is paid out of its budget.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.ufoSpawn)]
public class UFOSpawnBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_VARIANT = new("variant");
    public static readonly VanillaBuffPropertyMeta<int> PROP_SPAWN_LEVEL = new("spawn_level");

    public UFOSpawnBuff(string nsp, string name) : base(nsp, name) =>
        AddTrigger(LogicLevelCallbacks.PRE_WAVE_ENEMY_SPAWN, PreWaveEnemySpawnCallback);

    public static Buff Prepare(LevelEngine level, int variant, int spawnLevel)
    {
        // Variant and price are written before the buff is added, so it never sits on the level
        // without them.
        var buff = level.NewBuff<UFOSpawnBuff>();
        SetVariant(buff, variant);
        SetSpawnLevel(buff, spawnLevel);
        level.AddBuff(buff);
        return buff;
    }

    private static void PreWaveEnemySpawnCallback(LogicLevelCallbacks.WaveEnemySpawnParams param, CallbackResult result)
    {
        var level = param.level;
        var arrivals = level.GetBuffs<UFOSpawnBuff>();
        // With none waiting, the result is left untouched.
        if (arrivals.Length == 0)
            return;
        var points = result.GetValue<float>();
        foreach (var buff in arrivals)
        {
            var variant = GetVariant(buff);
            // Without a cell to come to, it stays away, and costs what it costs.
            if (UndeadFlyingObject.PickSpawnGrid(level, variant, level.Option.RightFaction, level.GetSpawnRNG()) is { } grid
                && UndeadFlyingObject.SpawnAtGrid(grid, variant) is { } ufo)
                level.TriggerEnemySpawned(VanillaSpawnID.GetFromEntity(VanillaEnemyID.undeadFlyingObject), ufo);
            buff.Remove();
            points -= GetSpawnLevel(buff);
        }

        // Written once, after all are paid: 10 points with arrivals of level 3 and 4 leave 3 for
        // the wave.
        result.SetValue(points);
    }

    public static int GetVariant(Buff buff) => buff.GetProperty(PROP_VARIANT);
    public static void SetVariant(Buff buff, int value) => buff.SetProperty(PROP_VARIANT, value);
    public static int GetSpawnLevel(Buff buff) => buff.GetProperty(PROP_SPAWN_LEVEL);
    public static void SetSpawnLevel(Buff buff, int value) => buff.SetProperty(PROP_SPAWN_LEVEL, value);
}
