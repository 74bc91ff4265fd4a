namespace Lumo.Vanilla.GameContent.Areas;

/// <summary>The graveyard before the house. Its statues wake up with the last wave.</summary>
[AutoAreaDefinition(VanillaAreaNames.halloween)]
public class Halloween(string nsp, string name) : AreaDefinition(nsp, name)
{
    public static readonly VanillaLevelPropertyMeta<RandomGenerator> PROP_RNG = new("HalloweenRNG");

    private const int STATUES_PER_HUGE_WAVE = 2;
    private const float STEP_HEIGHT = 48;
    private const float STEP_LENGTH = 10;
    // Where each step of the stairs to the house begins, from the lowest to the highest.
    private static readonly float[] stepEdges = [185, 140, 95];

    public override void PrepareForBattle(LevelEngine level)
    {
        base.PrepareForBattle(level);
        SpawnStatues(level, level.GetStatueCount());
    }

    public override void PostHugeWaveEvent(LevelEngine level)
    {
        base.PostHugeWaveEvent(level);
        if (level.GetStatueCount() > 0)
            SpawnStatues(level, STATUES_PER_HUGE_WAVE);
    }

    public override void PostFinalWaveEvent(LevelEngine level)
    {
        base.PostFinalWaveEvent(level);
        foreach (var statue in level.FindEntities(VanillaObstacleID.gargoyleStatue))
            Revive(statue);
    }

    public override float GetGroundY(LevelEngine level, float x, float z)
    {
        var height = 0f;
        foreach (var edge in stepEdges)
            height += STEP_HEIGHT * Math.Clamp((edge - x) / STEP_LENGTH, 0, 1);
        return height;
    }

    private static void SpawnStatues(LevelEngine level, int count)
    {
        if (count < 1 || level.Content.GetEntityDefinition(VanillaObstacleID.gargoyleStatue) is not { } statue)
            return;
        foreach (var grid in ObstaclePlaces.Find(level, statue, count, AreaRandom.GetOrCreate(level, PROP_RNG)))
            level.Spawn(statue, grid.GetEntityPosition(), null);
    }

    private static void Revive(Entity statue)
    {
        if (statue.Spawn(VanillaEnemyID.gargoyle, statue.Position) is { } gargoyle && statue.GetMaxHealth() > 0)
            gargoyle.Health = gargoyle.GetMaxHealth() * statue.Health / statue.GetMaxHealth();
        statue.Spawn(VanillaEffectID.thunderBolt, statue.Position);
        statue.Die();
    }
}
