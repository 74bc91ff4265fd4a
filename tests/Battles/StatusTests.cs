namespace Lumo.Battles.Tests;

/// <summary>What becomes of those to whom something is done, whoever did it.</summary>
public class StatusTests
{
    private static readonly Dictionary<string, Action<Entity>> paralyses = new()
    {
        ["stunned"] = static entity => entity.Stun(600),
        ["petrified"] = static entity => entity.InflictPetrified(600, null),
        ["blinded"] = static entity => entity.InflictGravel(600, null),
        ["weakened"] = static entity => entity.InflictWeakness(600, null),
    };

    private static readonly Dictionary<string, Action<Entity>> pains = new()
    {
        ["burning"] = static entity => entity.InflictBurning(60, null, 10),
        ["withering"] = static entity => entity.InflictWither(60, null),
    };

    /// <summary>What hurts them more than others, or more than usual.</summary>
    private static readonly Dictionary<string, (NamespaceID Who, NamespaceID? Effect, Action<Entity>? Before)> weaknesses = new()
    {
        ["wood burns"] = (VanillaContraptionID.woodenDropper, VanillaDamageEffects.FIRE, null),
        ["flesh is cut"] = (VanillaEnemyID.zombie, VanillaDamageEffects.SLICE, null),
        ["light hurts shadows"] = (VanillaEnemyID.shadowCell, VanillaDamageEffects.LIGHT, null),
        ["who glows is vulnerable"] = (VanillaEnemyID.zombie, null, static entity => entity.InflictGlowing(60, null)),
        ["who was bitten is vulnerable"] = (VanillaEnemyID.zombie, null, static entity => entity.AddBuff<DragonToothBuff>()),
    };

    private readonly Battle battle = new(EndlessNight.ID, VanillaAreaID.halloween, with: [new EndlessNight()]);

    public static TheoryData<string> Paralyses => [.. paralyses.Keys];
    public static TheoryData<string> Pains => [.. pains.Keys];
    public static TheoryData<string> Weaknesses => [.. weaknesses.Keys];

    [Theory]
    [MemberData(nameof(Paralyses))]
    public void Whoever_is_so_bites_nobody(string status)
    {
        var (wall, zombie) = (battle.Spawn(VanillaContraptionID.obsidian, 6, 2), battle.Spawn(VanillaEnemyID.zombie, 6, 2));
        battle.RunUntil(() => wall.Health < wall.GetMaxHealth());
        paralyses[status](zombie);
        battle.Run();
        var health = wall.Health;
        battle.Run(30);
        Assert.Equal(health, wall.Health);
    }

    [Theory]
    [MemberData(nameof(Pains))]
    public void It_hurts_and_passes(string status)
    {
        var zombie = battle.Spawn(VanillaEnemyID.zombie, 6, 2);
        pains[status](zombie);
        battle.Run(90);
        var health = zombie.Health;
        Assert.True(health < zombie.GetMaxHealth());
        battle.Run(60);
        Assert.Equal(health, zombie.Health);
    }

    [Theory]
    [MemberData(nameof(Weaknesses))]
    public void Some_are_hurt_more(string name)
    {
        var (who, effect, before) = weaknesses[name];
        var (usual, weak) = (battle.Spawn(who, 6, 1), battle.Spawn(who, 6, 3));
        before?.Invoke(weak);
        usual.TakeDamageNoSource(10, new DamageEffectList());
        weak.TakeDamageNoSource(10, effect is null ? new DamageEffectList() : new DamageEffectList(effect));
        Assert.True(weak.Health < usual.Health);
    }

    [Fact]
    public void Frost_slows_and_fire_melts_it()
    {
        var zombie = battle.Spawn(VanillaEnemyID.zombie, 6, 2);
        var speed = zombie.GetSpeed();
        zombie.TakeDamageNoSource(1, new DamageEffectList(VanillaDamageEffects.SLOW));
        Assert.True(zombie.GetSpeed() < speed);
        zombie.TakeDamageNoSource(1, new DamageEffectList(VanillaDamageEffects.FIRE));
        Assert.Equal(speed, zombie.GetSpeed());
    }

    [Theory]
    [InlineData(null, true, false)]
    [InlineData("ignore_armor", false, true)]
    [InlineData("damage_both_armor_and_body", true, true)]
    public void Helmet_takes_the_blow(string? effect, bool isHelmetHurt, bool isBodyHurt)
    {
        var zombie = battle.Spawn(VanillaEnemyID.ironHelmettedZombie, 6, 2);
        zombie.TakeDamageNoSource(10, effect is null ? new DamageEffectList() : new DamageEffectList(new NamespaceID("lumo", effect)));
        var helmet = zombie.GetMainArmor()!;
        Assert.Equal((isHelmetHurt, isBodyHurt), (helmet.Health < helmet.GetMaxHealth(), zombie.Health < zombie.GetMaxHealth()));
    }

    [Fact]
    public void Lightning_heals_an_orb_but_not_beyond_its_health()
    {
        var orb = battle.Spawn(VanillaContraptionID.lightningOrb, 4, 2);
        orb.Health /= 2;
        orb.TakeDamageNoSource(10000, new DamageEffectList(VanillaDamageEffects.LIGHTNING));
        Assert.Equal(orb.GetMaxHealth(), orb.Health);
    }

    [Fact]
    public void Who_falls_far_is_hurt()
    {
        var zombie = battle.Spawn(VanillaEnemyID.zombie, 6, 2);
        zombie.Position += Vector3.Up * 500;
        battle.RunUntil(() => zombie.Health < zombie.GetMaxHealth(), 90);
    }

    [Fact]
    public void Charm_ends_with_the_charmer()
    {
        var (contraption, charmer) = (battle.Spawn(VanillaContraptionID.obsidian, 4, 2), battle.Spawn(VanillaEnemyID.mesmerizer, 8, 2));
        contraption.CharmWithController(charmer, null);
        battle.Run();
        Assert.True(contraption.IsHostileEntity());
        charmer.Die();
        battle.Run(2);
        Assert.False(contraption.IsHostileEntity());
    }

    [Fact]
    public void Strong_impact_throws_the_rider_off()
    {
        var rider = battle.Spawn(VanillaEnemyID.dullahan, 6, 2);
        battle.Run();
        rider.GetRidingEntity()!.ApplyStrongImpact();
        Assert.Null(rider.GetRidingEntity());
    }
}
