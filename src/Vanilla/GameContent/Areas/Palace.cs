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
        if (level.StageID == VanillaStageID.palace1)
            level.ShowTip(VanillaStrings.ADVICE_PALACE_LOCKS);
    }

    /// <summary>Locks a third of the blueprints, if there are enough of them.</summary>
    public static void LockBlueprints(LevelEngine level)
    {
        var blueprints = GetBlueprintsToLock(level);
        var count = blueprints.Length / BLUEPRINTS_PER_LOCK;
        if (count < 1)
            return;
        LockRandomBlueprints(level, blueprints, count, AreaRandom.GetOrCreate(level, PROP_RNG));
        level.PlaySound(VanillaSoundID.locked);
    }

    public static SeedPack[] GetBlueprintsToLock(LevelEngine level) =>
        level.IsConveyorMode() ? level.GetAllConveyorSeedPacks() : [.. level.GetAllSeedPacks().OfType<SeedPack>()];

    /// <summary>Those that are locked already stay out of it.</summary>
    public static void LockRandomBlueprints(LevelEngine level, IEnumerable<SeedPack> blueprints, int count, RandomGenerator rng)
    {
        var unlocked = blueprints.Where(static pack => !pack.HasBuff<BlueprintLockBuff>()).ToArray();
        foreach (var pack in unlocked.RandomTake(Math.Min(count, unlocked.Length), rng))
            pack.AddBuff<BlueprintLockBuff>();
    }
}
