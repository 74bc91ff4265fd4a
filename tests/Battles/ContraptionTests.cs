namespace Lumo.Battles.Tests;

/// <summary>What the player sees contraptions do: after a starshard, after a flash, by themselves, and as they go.</summary>
public partial class ContraptionTests
{
    private const int LANE = 2;

    public static TheoryData<string> Names => [.. deeds.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void It_happens(string name)
    {
        using var battle = NewBattle(VanillaAreaID.day);
        battle.RunUntil(deeds[name](battle), 2700);
    }

    /// <summary>What a zombie on another cell suffers within five seconds, by itself, after a flash or after a starshard.</summary>
    [Theory]
    [InlineData("splitenser", "", "hurt", 1, LANE)]
    [InlineData("triplenser", "", "hurt", 7, LANE - 1)]
    [InlineData("triplenser", "", "hurt", 7, LANE + 1)]
    [InlineData("beacon", "", "hurt", 1, LANE)]
    [InlineData("beacon", "", "hurt", 3, 0)]
    [InlineData("beacon", "", "hurt", 5, 1)]
    [InlineData("gravelpult", "", "hurt", 6, LANE)]
    [InlineData("stone_eye", "", "slow", 5, LANE)]
    [InlineData("gravity_pad", "", "slow", 3, LANE)]
    [InlineData("thunder_drum", "flash", "lifted", 7, 4)]
    [InlineData("black_hole_bomb", "flash", "near", 5, LANE)]
    [InlineData("wooden_fan", "flash", "far", 5, LANE)]
    [InlineData("wooden_fan", "starshard", "far", 5, 0)]
    [InlineData("punchton", "starshard", "far", 5, LANE)]
    [InlineData("spike_block", "starshard", "near", 7, LANE)]
    [InlineData("thunder_drum", "starshard", "hurt", 7, 4)]
    [InlineData("elastic_cloud", "starshard", "lifted", 4, 1)]
    [InlineData("gravelpult", "starshard", "held", 7, 4)]
    [InlineData("stone_eye", "starshard", "held", 5, LANE)]
    [InlineData("nuke", "starshard", "gone", 8, 4)]
    public void Zombie_is(string contraption, string after, string fate, int column, int lane)
    {
        using var battle = NewBattle(VanillaAreaID.day);
        var zombie = battle.Spawn(VanillaEnemyID.zombie, column, lane);
        var machine = battle.Spawn(VanillaContraptionID.Get(contraption), 3, LANE);
        if (after == "flash")
            machine.Trigger();
        else if (after == "starshard")
            machine.Evoke();
        battle.RunUntil(() => fate switch
        {
            "hurt" => IsHurt(zombie),
            "slow" => zombie.GetSpeed() < zombie.GetSpeed(ignoreBuffs: true),
            "held" => zombie.IsAIFrozen(),
            "lifted" => !zombie.IsOnGround,
            "near" => zombie.GetColumn() == 3,
            "far" => zombie.GetColumn() > column,
            _ => !zombie.ExistsAndAlive(),
        }, 150);
    }

    /// <summary>What comes of a starshard though no enemy is there, and how many of them at least. None of them is an enemy.</summary>
    [Theory]
    [InlineData("dispenser", "arrow", 10)]
    [InlineData("furnace", "redstone", 6)]
    [InlineData("magichest", "ghast", 1)]
    [InlineData("mine_tnt", "mine_tnt", 3)]
    [InlineData("soul_furnace", "soulfire_ball", 10)]
    [InlineData("tnt", "flying_tnt", 4)]
    [InlineData("gravity_pad", "anvil", 1)]
    [InlineData("totenser", "poison_javelin", 1)]
    [InlineData("necrotombstone", "skeleton_mage", 3)]
    [InlineData("black_hole_bomb", "annihilation_field", 1)]
    [InlineData("gunpowder_barrel", "furious_gunpowder", 1)]
    [InlineData("beacon", "beacon_meteor", 2)]
    [InlineData("nether_reactor_core", "mesmerizer", 1)]
    [InlineData("diamond_spikes", "diamond_caltrop", 20)]
    public void Starshard_brings(string contraption, string what, int count)
    {
        using var battle = NewBattle(VanillaAreaID.day);
        var evoked = Evoke(battle, VanillaContraptionID.Get(contraption), 4);
        battle.RunUntil(() => battle.Level.FindEntities(VanillaContraptionID.Get(what)).Count(entity => !entity.IsHostile(evoked)) >= count, 1200);
    }

    [Fact]
    public void Lily_pad_spreads()
    {
        using var battle = NewBattle(VanillaAreaID.dream);
        Evoke(battle, VanillaContraptionID.lilyPad);
        Assert.Equal(6, battle.Level.GetEntityCount(VanillaContraptionID.lilyPad));
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void Vortex_takes_along_who_swims_into_it(bool hasLilyPad)
    {
        using var battle = NewBattle(VanillaAreaID.dream);
        var (hopper, swimmer) = (battle.Spawn(VanillaContraptionID.vortexHopper, 4, LANE), battle.Spawn(VanillaEnemyID.zombie, 5, LANE));
        if (hasLilyPad)
            battle.Spawn(VanillaContraptionID.lilyPad, 4, LANE);
        battle.RunUntil(() => hopper.Removed && swimmer.IsDead);
    }

    [Fact]
    public void Lightning_spreads_in_water()
    {
        using var battle = NewBattle(VanillaAreaID.dream);
        battle.Spawn(VanillaContraptionID.teslaCoil, 4, LANE - 1);
        var (near, far) = (battle.Spawn(VanillaEnemyID.zombie, 4, LANE), battle.Spawn(VanillaEnemyID.zombie, 5, LANE));
        battle.RunUntil(() => IsHurt(near));
        Assert.True(IsHurt(far));
    }

    [Fact]
    public void Starshard_makes_a_sensor_grow_up()
    {
        using var battle = NewBattle(VanillaAreaID.halloween);
        var sensor = battle.Spawn(VanillaContraptionID.moonlightSensor, 2, LANE);
        var before = GetEnergy();
        sensor.Evoke();
        Assert.True(before > 0 && GetEnergy() >= 3 * before);

        float GetEnergy()
        {
            battle.Level.SetEnergy(0);
            battle.RunSeconds(10);
            return battle.Level.Energy;
        }
    }

    private static Battle NewBattle(NamespaceID area) => new(EndlessNight.ID, area, with: [new EndlessNight()]);

    private static Entity Evoke(Battle battle, NamespaceID id, int column = 2, int lane = LANE)
    {
        var contraption = battle.Spawn(id, column, lane);
        Assert.True(contraption.CanEvoke());
        contraption.Evoke();
        return contraption;
    }

    private static bool IsHurt(Entity entity) => entity.Health < entity.GetMaxHealth();

    private static void Hurt(Entity entity, float damage) => entity.TakeDamageNoSource(damage, new DamageEffectList());
}
