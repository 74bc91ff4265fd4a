using Lumo.Vanilla.GameContent.Effects;
using Lumo.Vanilla.GameContent.Enemies;

namespace Lumo.Battles.Tests;

// What each is known for.
public partial class EnemyTests
{
    private static readonly Dictionary<string, Deed> deeds = new()
    {
        ["a bedserker's fuse ends in a blast for everybody"] = static battle =>
        {
            var zombie = battle.Spawn(VanillaEnemyID.zombie, 8, 2);
            battle.Spawn(VanillaEnemyID.bedserker, 8, 2);
            battle.Spawn(VanillaContraptionID.obsidian, 7, 2);
            return () => zombie.IsDead;
        },
        ["a berserker without a hat burns by day, and explodes"] = static battle =>
        {
            var wall = battle.Spawn(VanillaContraptionID.obsidian, 6, 1);
            var hatted = battle.Spawn(VanillaEnemyID.berserker, 8, 4);
            hatted.EquipMainArmor(VanillaArmorID.leatherCap);
            battle.Spawn(VanillaEnemyID.berserker, 6, 2).RemoveArmor(LogicArmorSlots.main);
            return () => wall.Health < wall.GetMaxHealth() && hatted.Health == hatted.GetMaxHealth();
        },
        ["an emperor shields his subjects"] = static battle =>
        {
            var subject = battle.Spawn(VanillaEnemyID.zombie, 8, 2);
            battle.Spawn(VanillaEnemyID.emperorZombie, 8, 2);
            battle.RunUntil(subject.HasBuff<DivineShieldBuff>, 300);
            subject.TakeDamageNoSource(1000, new DamageEffectList());
            return () => subject.Health == subject.GetMaxHealth();
        },
        ["the flag runs ahead"] = static battle =>
        {
            var (flag, zombie) = (battle.Spawn(VanillaEnemyID.flagZombie, 8, 1), battle.Spawn(VanillaEnemyID.zombie, 8, 2));
            return () => flag.Position.X < zombie.Position.X - 40;
        },
        ["a hacker begins at the back"] = static battle =>
        {
            var (back, front) = (battle.Spawn(VanillaContraptionID.dispenser, 4, 2), battle.Spawn(VanillaContraptionID.obsidian, 6, 2));
            battle.Spawn(VanillaEnemyID.hacker, 8, 2);
            return () => back.IsAIFrozen() && !front.IsAIFrozen();
        },
        ["a wisp burns whom it touches"] = static battle =>
        {
            var wall = battle.Spawn(VanillaContraptionID.obsidian, 7, 2);
            battle.Spawn(VanillaEnemyID.wispFly, 8, 2);
            return () => wall.Health < wall.GetMaxHealth();
        },
        ["a mother lays her eggs into a zombie"] = static battle =>
        {
            battle.Spawn(VanillaEnemyID.zombie, 8, 2);
            battle.Spawn(VanillaEnemyID.motherTerror, 8, 2);
            return () => battle.Level.EntityExists(VanillaEnemyID.parasiteTerror);
        },
        ["foul air heals the undead and chokes contraptions"] = static battle =>
        {
            var (wall, zombie) = (battle.Spawn(VanillaContraptionID.obsidian, 4, 2), battle.Spawn(VanillaEnemyID.zombie, 4, 2));
            zombie.Stun(900);
            zombie.Health /= 2;
            var hurt = zombie.Health;
            battle.Spawn(VanillaEnemyID.mummy, 4, 2).Die();
            return () => wall.Health < wall.GetMaxHealth() && zombie.Health > hurt;
        },
        ["a captain throws whom he hits into the next lane"] = static battle =>
        {
            var wall = battle.Spawn(VanillaContraptionID.obsidian, 6, 2);
            battle.Spawn(VanillaEnemyID.popCaptain, 8, 2);
            return () => wall.GetLane() != 2 && wall.IsAIFrozen();
        },
        ["a mutant crushes what stands before it"] = static battle =>
        {
            var wall = battle.Spawn(VanillaContraptionID.obsidian, 7, 2);
            battle.Spawn(VanillaEnemyID.mutantZombie, 8, 2);
            return () => wall.IsDead;
        },
        ["a satellite turns the picture"] = static battle =>
        {
            battle.Spawn(VanillaEnemyID.reverseSatellite, 8, 2);
            return () => battle.Level.GetCameraRotation() > 170;
        },
        ["a fallen satellite explodes"] = static battle =>
        {
            var wall = battle.Spawn(VanillaContraptionID.obsidian, 6, 2);
            var satellite = battle.Spawn(VanillaEnemyID.reverseSatellite, 6, 2);
            battle.RunUntil(() => satellite.GetRelativeY() > 50);
            satellite.Position = wall.Position + Vector3.Up * 50;
            satellite.Velocity = Vector3.Zero;
            satellite.Die();
            return () => wall.Health < wall.GetMaxHealth();
        },
        ["a talisman zombie lives on what it bites"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.obsidian, 8, 2);
            var zombie = battle.Spawn(VanillaEnemyID.talismanZombie, 8, 2);
            zombie.Health /= 2;
            return () => zombie.Health == zombie.GetMaxHealth();
        },
        ["a coil stops a jumping horse"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.teslaCoil, 6, 2);
            var horse = battle.Spawn(VanillaEnemyID.skeletonHorse, 8, 2);
            return () => horse.HasBuff<StunBuff>() && horse.GetColumn() >= 6;
        },
        ["a spider climbs over walls"] = static battle =>
        {
            var wall = battle.Spawn(VanillaContraptionID.obsidian, 6, 2);
            var spider = battle.Spawn(VanillaEnemyID.spider, 8, 2);
            return () => spider.Position.X < wall.Position.X - 40 && wall.Health == wall.GetMaxHealth();
        },
        ["a spider bites a wall that a gravity pad keeps it from climbing"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.gravityPad, 6, 2);
            var wall = battle.Spawn(VanillaContraptionID.obsidian, 6, 2);
            battle.Spawn(VanillaEnemyID.spider, 8, 2);
            return () => wall.Health < wall.GetMaxHealth();
        },
        ["a hermit without his guard comes from behind"] = static battle =>
        {
            var hermit = battle.Spawn(VanillaEnemyID.wickedHermitZombie, 8, 2);
            battle.Run();
            battle.Level.FindFirstEntity(VanillaEnemyID.talismanZombie)!.Die();
            return () => hermit.GetColumn() == 0 && !hermit.IsFacingLeft();
        },
        ["lightning feeds a cloud"] = static battle =>
        {
            var cloud = battle.Spawn(VanillaEnemyID.zombieCloud, 8, 2);
            cloud.TakeDamageNoSource(1000, new DamageEffectList(VanillaDamageEffects.LIGHTNING));
            return () => cloud.GetVariant() == ZombieCloud.VARIANT_THUNDER && !cloud.IsDead;
        },
        ["who bit a cursed candle blows up among his own"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.cursedCandle, 6, 2);
            var (biter, friend) = (battle.Spawn(VanillaEnemyID.zombie, 6, 2), battle.Spawn(VanillaEnemyID.ghast, 6, 2));
            battle.RunUntil(biter.HasBuff<CursedCandleBuff>);
            biter.Die();
            return () => friend.Health < friend.GetMaxHealth();
        },
        ["a cursed doll draws arrows to itself"] = static battle =>
        {
            var daziz = battle.Spawn(VanillaBossID.daziz, 8, 2);
            battle.Run();
            var doll = battle.Level.FindFirstEntity(VanillaEnemyID.dazizCursedDoll)!;
            var arrow = battle.Spawn(VanillaProjectileID.arrow, 8, 2);
            arrow.Position = doll.Position + new Vector3(0, 0, 100);
            return () => arrow.Velocity.Z < -1;
        },
        ["who carries something drops it"] = static battle =>
        {
            var zombie = battle.Spawn(VanillaEnemyID.zombie, 8, 2);
            zombie.AddBuff<RedstoneCarrierBuff>();
            zombie.AddBuff<StarshardCarrierBuff>();
            zombie.AddBuff<GemCarrierBuff>();
            zombie.Die();
            // Three redstones, a starshard and a gem.
            var dropped = battle.Level.GetEntityCount(static entity => entity.Type == EntityTypes.PICKUP);
            return () => dropped == 5;
        },
        ["who comes by umbrella lands"] = static battle =>
        {
            var zombie = battle.Spawn(VanillaEnemyID.zombie, 6, 2);
            zombie.Position += Vector3.Up * 300;
            zombie.EquipArmorTo(LogicArmorSlots.shield, VanillaArmorID.umbrellaShield);
            zombie.AddBuff<ParatroopBuff>();
            battle.Run();
            return () => zombie.IsOnGround && zombie.Health == zombie.GetMaxHealth();
        },
        ["a rolling stone takes the lane's cart with it"] = static battle =>
        {
            var cart = battle.Spawn(VanillaCartID.ballista, 0, 2);
            battle.Spawn(VanillaEnemyID.rollingStone, 3, 2);
            return () => cart.IsDead;
        },
        ["a puddle carries even the stunned along"] = static battle =>
        {
            battle.Spawn(VanillaEffectID.waterStain, 6, 2);
            var zombie = battle.Spawn(VanillaEnemyID.zombie, 6, 2);
            var start = zombie.Position.X;
            zombie.Stun(900);
            return () => zombie.Position.X < start - 5;
        },
        ["a black hole pulls enemies in"] = static battle =>
        {
            var param = new SpawnParams();
            param.SetProperty(VanillaEntityProps.RANGE, 200);
            param.SetProperty(EngineEntityProps.FACTION, battle.Level.Option.LeftFaction);
            var hole = battle.Spawn(VanillaEffectID.blackhole, 4, 2, param);
            var zombie = battle.Spawn(VanillaEnemyID.zombie, 5, 2);
            zombie.Stun(900);
            return () => zombie.Position.X < hole.Position.X + 10;
        },
        ["who gets past an observer earns an emerald"] = static battle =>
        {
            battle.Spawn(VanillaEffectID.izObserver, 6, 2);
            battle.Spawn(VanillaEnemyID.zombie, 7, 2);
            return () => battle.Level.EntityExists(VanillaPickupID.emerald);
        },
        ["a hoe hits who steps on it"] = static battle =>
        {
            battle.Spawn(VanillaEffectID.hoe, 7, 2);
            var zombie = battle.Spawn(VanillaEnemyID.zombie, 8, 2);
            return () => zombie.IsDead;
        },
        ["a red flying object drops a zombie"] = static battle =>
        {
            UndeadFlyingObject.SpawnAtGrid(battle.Level.GetGrid(6, 2)!, UndeadFlyingObject.VARIANT_RED);
            return () => battle.Level.EntityExists(static entity => entity.HasBuff<SummonedByUFOBuff>());
        },
        ["a green flying object that is shot down gives back what it stole"] = static battle =>
        {
            var stolen = battle.Spawn(VanillaContraptionID.dispenser, 6, 2);
            var thief = UndeadFlyingObject.SpawnAtGrid(battle.Level.GetGrid(6, 2)!, UndeadFlyingObject.VARIANT_GREEN)!;
            battle.RunUntil(() => !stolen.Exists());
            thief.Die();
            return () => battle.Level.EntityExists(VanillaPickupID.blueprintPickup);
        },
        ["a blue flying object that is shot down gives back what it sucked up"] = static battle =>
        {
            var gem = battle.Spawn(VanillaPickupID.emerald, 5, 2);
            var thief = UndeadFlyingObject.SpawnAtGrid(battle.Level.GetGrid(6, 2)!, UndeadFlyingObject.VARIANT_BLUE)!;
            battle.RunUntil(() => gem.Removed && thief.State == UndeadFlyingObject.STATE_ACT);
            thief.Die();
            return () => battle.Level.EntityExists(VanillaPickupID.emerald);
        },
        ["a rainbow flying object becomes two"] = static battle =>
        {
            var rainbow = UndeadFlyingObject.SpawnAtGrid(battle.Level.GetGrid(6, 2)!, UndeadFlyingObject.VARIANT_RAINBOW)!;
            return () => rainbow.Removed && battle.Level.FindEntities(VanillaEnemyID.undeadFlyingObject).Length == 2;
        },
    };

    public static TheoryData<string> Deeds => [.. deeds.Keys];

    [Theory]
    [MemberData(nameof(Deeds))]
    public void It_is_known_that(string name)
    {
        using var battle = new Battle(EndlessNight.ID, VanillaAreaID.day, with: [new EndlessNight()]);
        battle.RunUntil(deeds[name](battle), 900);
    }

    [Theory]
    [InlineData(VanillaEnemyNames.skeleton, VanillaProjectileNames.arrow)]
    [InlineData(VanillaEnemyNames.skeletonMage, VanillaProjectileNames.fireball, SkeletonMage.VARIANT_FIRE)]
    [InlineData(VanillaEnemyNames.skeletonMage, VanillaProjectileNames.iceBolt, SkeletonMage.VARIANT_FROST)]
    [InlineData(VanillaEnemyNames.skeletonMage, VanillaProjectileNames.chargedBolt, SkeletonMage.VARIANT_LIGHTNING)]
    [InlineData(VanillaEnemyNames.cannoneerZombie, VanillaEnemyNames.cannonballZombie)]
    [InlineData(VanillaEnemyNames.necromancer, VanillaEnemyNames.boneWall)]
    [InlineData(VanillaEnemyNames.wickedHermitZombie, VanillaEnemyNames.talismanZombie)]
    [InlineData(VanillaEnemyNames.dullahan, VanillaEnemyNames.dullahanHead)]
    [InlineData(VanillaEnemyNames.zombieCloud, VanillaEffectNames.waterStain)]
    public void It_does_not_come_empty_handed(string name, string brought, int variant = 0)
    {
        using var battle = new Battle(EndlessNight.ID, with: [new EndlessNight()]);
        battle.Spawn(VanillaContraptionID.obsidian, 5, 2);
        battle.Spawn(VanillaEnemyID.Get(name), 8, 2).SetVariant(variant);
        battle.RunUntil(() => battle.Level.EntityExists(VanillaEnemyID.Get(brought)), 600);
    }

    [Theory]
    [InlineData(VanillaEnemyNames.hellChariot, VanillaEnemyNames.anubisand)]
    [InlineData(VanillaEnemyNames.motherTerror, VanillaEnemyNames.parasiteTerror)]
    [InlineData(VanillaEnemyNames.shadowCell, VanillaEnemyNames.shadowCell)]
    [InlineData(VanillaEnemyNames.zombieCat, VanillaEnemyNames.wispFly)]
    public void Its_death_brings_others(string name, string brought)
    {
        using var battle = new Battle(EndlessNight.ID, with: [new EndlessNight()]);
        var enemy = battle.Spawn(VanillaEnemyID.Get(name), 6, 2);
        battle.RunUntil(() =>
        {
            if (!enemy.IsDead)
                enemy.Die();
            return battle.Level.EntityExists(other => other != enemy && other.IsEntityOf(VanillaEnemyID.Get(brought)));
        }, 300);
    }

    [Theory]
    [InlineData(VanillaEnemyNames.zombieCat)]
    [InlineData(VanillaEnemyNames.skeletonStatue)]
    [InlineData(VanillaEnemyNames.shikaisenZombie)]
    public void It_gets_up_again(string name)
    {
        using var battle = new Battle(EndlessNight.ID, with: [new EndlessNight()]);
        var enemy = battle.Spawn(VanillaEnemyID.Get(name), 6, 2);
        enemy.Health /= 3;
        battle.Run(5);
        enemy.Die();
        var start = enemy.Position.X;
        battle.RunUntil(() => enemy.Position.X < start - 20, 400);
    }

    [Theory]
    [InlineData(VanillaAreaNames.dream)]
    [InlineData(VanillaAreaNames.ship)]
    public void Who_loses_his_boat_is_lost(string area)
    {
        using var battle = new Battle(EndlessNight.ID, VanillaAreaID.Get(area), with: [new EndlessNight()]);
        var hole = battle.Level.GetAllGrids().OfType<LawnGrid>().Last(static cell => cell.IsWater() || cell.IsCloud());
        var sailor = battle.Spawn(VanillaEnemyID.zombie, hole.Column, hole.Lane);
        battle.Run(15);
        Assert.False(sailor.IsDead);
        sailor.RemoveBuffs<BoatBuff>();
        battle.RunUntil(() => sailor.IsDead, 150);
    }

    [Fact]
    public void Difficulty_is_felt()
    {
        var (easy, normal, hard) = (Meet(VanillaDifficulties.easy), Meet(VanillaDifficulties.normal), Meet(VanillaDifficulties.hard));
        Assert.True(easy.GetMainArmor()!.GetMaxHealth() < normal.GetMainArmor()!.GetMaxHealth());
        Assert.True(hard.GetAttackSpeed() > normal.GetAttackSpeed());

        static Entity Meet(NamespaceID difficulty)
        {
            var battle = new Battle(EndlessNight.ID, with: [new EndlessNight()], difficulty: difficulty);
            var zombie = battle.Spawn(VanillaEnemyID.ironHelmettedZombie, 8, 2);
            battle.RunSeconds(2);
            return zombie;
        }
    }
}
