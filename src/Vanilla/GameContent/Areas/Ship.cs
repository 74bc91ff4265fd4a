namespace Lumo.Vanilla.GameContent.Areas;

/// <summary>A ship in the sky. With each huge wave it speeds up, and paratroopers land on its deck.</summary>
[AutoAreaDefinition(VanillaAreaNames.ship)]
public class Ship(string nsp, string name) : AreaDefinition(nsp, name)
{
    public static readonly VanillaLevelPropertyMeta<RandomGenerator> PROP_RNG = new("SpawnerRNG");
    public static readonly VanillaLevelPropertyMeta<float> PROP_SKY_OFFSET_SPEED = new("sky_offset_speed");
    public static readonly NamespaceID[] paratroopsToSpawn =
        [VanillaEnemyID.zombie, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.ironHelmettedZombie];

    private const float SKY_SPEED = 1;
    private const float HUGE_WAVE_SKY_SPEED = 10;
    private const float SKY_SPEED_CHANGE = 0.1f;
    private const int PARATROOPERS_PER_HUGE_WAVE = 3;
    private const float PARATROOPER_HEIGHT = 600;

    public override void Setup(LevelEngine level)
    {
        base.Setup(level);
        level.SetProperty(PROP_SKY_OFFSET_SPEED, SKY_SPEED);
        level.SetProperty(PROP_RNG, level.CreateRNG());
    }

    public override void PostHugeWaveEvent(LevelEngine level)
    {
        base.PostHugeWaveEvent(level);
        SpawnParatroops(level, PARATROOPERS_PER_HUGE_WAVE);
    }

    public override void Update(LevelEngine level)
    {
        base.Update(level);
        var speed = level.GetProperty(PROP_SKY_OFFSET_SPEED);
        var target = level.IsDuringHugeWave() ? HUGE_WAVE_SKY_SPEED : SKY_SPEED;
        if (speed == target)
            return;
        speed += (target - speed) * SKY_SPEED_CHANGE;
        level.SetProperty(PROP_SKY_OFFSET_SPEED, speed);
        level.SetModelAnimatorFloat("SkyOffsetSpeed", speed);
    }

    public static void SpawnParatroops(LevelEngine level, int count)
    {
        var rng = level.GetProperty(PROP_RNG);
        var grids = FindLandingGrids(level);
        if (count < 1 || grids.Count == 0)
            return;
        count = Math.Min(count, grids.Count);
        var landing = rng is null ? grids[..count] : grids.WeightedRandomTake(grids.Select(ObstaclePlaces.GetWeight), count, rng);
        foreach (var grid in landing)
        {
            var id = rng is null ? VanillaEnemyID.zombie : paratroopsToSpawn.Random(rng);
            if (level.Spawn(id, grid.GetEntityPosition() + new Vector3(0, PARATROOPER_HEIGHT, 0), null) is not { } trooper)
                continue;
            trooper.EquipArmorTo(LogicArmorSlots.shield, VanillaArmorID.umbrellaShield);
            trooper.AddBuff<ParatroopBuff>();
        }

        level.PlaySound(VanillaSoundID.wind);
    }

    private static List<LawnGrid> FindLandingGrids(LevelEngine level)
    {
        var grids = new List<LawnGrid>();
        for (var column = ObstaclePlaces.FIRST_COLUMN; column < level.GetMaxColumnCount(); column++)
        {
            for (var lane = 0; lane < level.GetMaxLaneCount(); lane++)
            {
                if (level.GetGrid(column, lane) is { } grid)
                    grids.Add(grid);
            }
        }

        return grids;
    }
}
