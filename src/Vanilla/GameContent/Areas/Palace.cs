namespace Lumo.Vanilla.GameContent.Areas;

/// <summary>The palace, whose masters lock the player's blueprints.</summary>
[AutoAreaDefinition(VanillaAreaNames.palace)]
public class Palace(string nsp, string name) : AreaDefinition(nsp, name)
{
    public static readonly VanillaLevelPropertyMeta<RandomGenerator> PROP_RNG = new("rng");

    private const int BLUEPRINTS_PER_LOCK = 3;

    public override void PostHugeWaveEvent(LevelEngine level)
    {
        base.PostHugeWaveEvent(level);
        LockBlueprints(level);
    }

    /// <summary>Locks a third of the blueprints, if there are enough of them.</summary>
    public static void LockBlueprints(LevelEngine level)
    {
        var blueprints = level.IsConveyorMode()
            ? level.GetAllConveyorSeedPacks().Cast<SeedPack>().ToList()
            : [.. level.GetAllSeedPacks().OfType<SeedPack>()];
        var count = blueprints.Count / BLUEPRINTS_PER_LOCK;
        if (count < 1)
            return;
        var unlocked = blueprints.FindAll(static pack => !pack.HasBuff<BlueprintLockBuff>());
        foreach (var pack in unlocked.RandomTake(Math.Min(count, unlocked.Count), AreaRandom.GetOrCreate(level, PROP_RNG)))
            pack.AddBuff<BlueprintLockBuff>();
        level.PlaySound(VanillaSoundID.locked);
    }
}
