using Lumo.Vanilla.Fragments;
using Lumo.Vanilla.GameContent.Armors;
using Lumo.Vanilla.GameContent.Bosses;
using Lumo.Vanilla.GameContent.Contraptions.Chapter1;
using Lumo.Vanilla.GameContent.Effects;
using Lumo.Vanilla.GameContent.Enemies;

namespace Lumo.Battles.Tests;

/// <summary>Rules that only show when the game's documents give them what they ask for. Each has to be met in a battle of real content.</summary>
public class MechanismTests
{
    private static readonly Dictionary<string, Deed> mechanisms = new()
    {
        ["spikes puncture a chariot and outlast it"] = static battle =>
        {
            var spikes = battle.Spawn(VanillaContraptionID.diamondSpikes, 4, 2);
            var chariot = battle.Spawn(VanillaEnemyID.hellChariot, 6, 2);
            return () => HellChariot.IsPunctured(chariot) && spikes.ExistsAndAlive();
        },
        ["an anvil holds up a chariot"] = static battle =>
        {
            var anvil = battle.Spawn(VanillaContraptionID.anvil, 4, 2);
            var chariot = battle.Spawn(VanillaEnemyID.hellChariot, 6, 2);
            battle.RunSeconds(15);
            Assert.True(anvil.ExistsAndAlive() && chariot.Position.X > anvil.Position.X);
            return () => anvil.IsDead && chariot.ExistsAndAlive();
        },
        ["arrows meet a statue that lies there"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.dispenser, 2, 2);
            var statue = battle.Spawn(VanillaEnemyID.skeletonStatue, 6, 2);
            SkeletonStatue.SetReviving(statue, true);
            return () => SkeletonStatue.IsReviving(statue) && statue.Health < statue.GetMaxHealth();
        },
        ["a shield wears down before its bearer"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.dispenser, 2, 2);
            var warrior = battle.Spawn(VanillaEnemyID.skeletonWarrior, 5, 2);
            return () => warrior.GetArmorAtSlot(LogicArmorSlots.shield) is { } shield && shield.Health < shield.GetMaxHealth()
                && warrior.Health == warrior.GetMaxHealth();
        },
        ["a barrier sends shots back"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.dispenser, 2, 2);
            battle.Spawn(VanillaEnemyID.reflectiveBarrierZombie, 5, 2);
            return () => battle.Level.EntityExists(VanillaProjectileID.reflectionBullet);
        },
        ["a big firework bangs louder"] = static battle =>
        {
            battle.Spawn(VanillaProjectileID.fireworkBig, 4, 2);
            return () => battle.Sounds.Played.Contains(VanillaSoundID.fireworkLargeBlast);
        },
        ["a cannon can be shot at"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.dispenser, 2, 2);
            var cannoneer = battle.Spawn(VanillaEnemyID.cannoneerZombie, 5, 2);
            return () => cannoneer.GetArmorAtSlot(LogicArmorSlots.shield) is { } cannon && cannon.Health < cannon.GetMaxHealth();
        },
        ["a ballista shoots as it starts"] = static battle =>
        {
            battle.Spawn(VanillaCartID.ballista, 0, 2).TriggerCart();
            return () => battle.Level.EntityExists(VanillaProjectileID.crossbowBolt);
        },
        ["dragon fire burns, and so does the ground"] = static battle =>
        {
            var param = new SpawnParams();
            param.SetProperty(VanillaEntityProps.DAMAGE, 1);
            param.SetProperty(EngineEntityProps.FACTION, battle.Level.Option.RightFaction);
            var wall = battle.Spawn(VanillaContraptionID.obsidian, 4, 2);
            battle.Spawn(VanillaEffectID.dragonFireBreath, 4, 2, param);
            return () => wall.Health < wall.GetMaxHealth() && !battle.Level.EntityExists(VanillaEffectID.dragonFireBreath)
                && battle.Level.EntityExists(VanillaEffectID.gridFire);
        },
        ["spawners fire once for two huge waves in a row"] = static battle =>
        {
            battle.Spawn(VanillaObstacleID.monsterSpawner, 6, 2);
            for (var wave = 0; wave < 2; wave++)
                battle.Level.Triggers.RunCallback(LevelCallbacks.POST_HUGE_WAVE_EVENT, new LevelCallbackParams(battle.Level));
            return () => battle.Level.GetEntityCount(static entity => entity.IsEntityOf(VanillaEnemyID.zombie)) == 1;
        },
        // What the almanac promises.
        ["a pad brings low flyers down, and dry land burns a shadow"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.gravityPad, 5, 2);
            var shadow = battle.Spawn(VanillaEnemyID.shadowCell, 6, 2);
            return () => shadow.IsOnGround && shadow.Health < shadow.GetMaxHealth();
        },
        ["wooden balls roll on"] = static battle =>
        {
            var dropper = battle.Spawn(VanillaContraptionID.woodenDropper, 0, 2);
            var spider = battle.Spawn(VanillaEnemyID.caveSpider, 8, 2);
            spider.Stun(600);
            return () => spider.Health < spider.GetMaxHealth() && spider.GetColumn() > dropper.GetColumn() + 6;
        },
        ["golden balls hurt a headless rider three times as much"] = static battle =>
        {
            var rider = battle.Spawn(VanillaEnemyID.dullahan, 6, 2);
            rider.GetRidingEntity()!.Remove();
            var param = new SpawnParams();
            param.SetProperty(VanillaEntityProps.DAMAGE, 10);
            var ball = battle.Spawn(VanillaProjectileID.goldenBall, 6, 2, param);
            ball.SetCenter(rider.GetCenter());
            return () => rider.GetMaxHealth() - rider.Health == 30;
        },
        ["one punch cracks stone"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.punchton, 3, 2);
            var gargoyle = battle.Spawn(VanillaEnemyID.gargoyle, 5, 2);
            return () => gargoyle.IsDead;
        },
        ["a devourer grinds down a spawner"] = static battle =>
        {
            var spawner = battle.Spawn(VanillaObstacleID.monsterSpawner, 6, 2);
            Assert.True(battle.Level.GetGrid(6, 2)!.CanPlaceBlueprint(VanillaContraptionID.devourer, out _));
            battle.Spawn(VanillaContraptionID.devourer, 6, 2);
            return () => spawner.Removed && battle.Level.EntityExists(VanillaPickupID.emerald);
        },
        ["a starshard that nobody catches is gone"] = static battle =>
        {
            var shard = battle.Spawn(VanillaPickupID.starshard, 4, 2);
            shard.Position += Vector3.Up * 50;
            battle.Run(120);
            Assert.True(shard.Velocity.Magnitude > 4);
            return () => shard.Removed;
        },
        ["an anvil survives its fall"] = static battle =>
        {
            var anvil = battle.Spawn(VanillaContraptionID.anvil, 4, 2);
            anvil.Position += Vector3.Up * 600;
            battle.RunUntil(() => anvil.IsOnGround);
            battle.Run(5);
            return () => anvil.ExistsAndAlive() && anvil.Definition.IsDefensive();
        },
        ["the tower's dynamite kills"] = static battle => Happens(battle, VanillaVelmoraEventNames.theTower),
        ["the chariot's missiles hurt"] = static battle => Happens(battle, VanillaVelmoraEventNames.theChariot),
        ["the star's meteors hurt"] = static battle => Happens(battle, VanillaVelmoraEventNames.theStar),
        ["giant spikes reach who flies"] = static battle =>
        {
            var ghast = battle.Spawn(VanillaEnemyID.ghast, 6, 2);
            battle.RunUntil(() => ghast.GetRelativeY() > 70);
            var pistenser = battle.Spawn(VanillaContraptionID.pistenser, 1, 2);
            pistenser.Evoke();
            // Its arrows shall have no part in it.
            battle.RunUntil(() => battle.Level.EntityExists(VanillaProjectileID.spikeBall));
            pistenser.Remove();
            return () => ghast.Health < ghast.GetMaxHealth();
        },
        ["wind dries a puddle"] = static battle =>
        {
            var stain = battle.Spawn(VanillaEffectID.waterStain, 4, 2);
            battle.Spawn(VanillaContraptionID.woodenFan, 1, 2).Evoke();
            return () => WaterStain.IsDisappearing(stain);
        },
        ["a totenser burns those ahead of it"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.totenser, 4, 2);
            var behind = battle.Spawn(VanillaEnemyID.boneWall, 3, 2);
            var ahead = battle.Spawn(VanillaEnemyID.boneWall, 6, 2);
            battle.RunUntil(() => battle.Level.EntityExists(VanillaEffectID.fireBreath));
            battle.Level.FindFirstEntity(VanillaContraptionID.totenser)!.SetProperty(VanillaEntityProps.RANGE, 0f);
            return () => ahead.Health < ahead.GetMaxHealth() && behind.Health == behind.GetMaxHealth();
        },
        ["gunpowder left lying blows up"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.gunpowderBarrel, 4, 2);
            var wall = battle.Spawn(VanillaContraptionID.obsidian, 5, 2);
            return () => wall.Health < wall.GetMaxHealth();
        },
        ["splinters, sigils and the glow of healing go"] = static battle =>
        {
            var zombie = battle.Spawn(VanillaEnemyID.zombie, 6, 2);
            zombie.TakeDamageNoSource(50, new DamageEffectList());
            zombie.HealEffects(50, zombie);
            zombie.CreateFragmentAndPlay();
            battle.Spawn(VanillaEffectID.lockSigil, 5, 2);
            battle.Run(5);
            zombie.Remove();
            return () => !battle.Level.EntityExists(static entity => entity.Type == EntityTypes.EFFECT && !entity.IsEntityOf(VanillaEffectID.miner));
        },
    };

    public static TheoryData<string> Names => [.. mechanisms.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void Is_met(string name)
    {
        var battle = new Battle(EndlessNight.ID, VanillaAreaID.day, with: [new EndlessNight()]);
        battle.RunUntil(mechanisms[name](battle), 1500);
    }

    [Fact]
    public void Blast_that_breaks_an_armor_hurts_its_bearer_with_the_rest()
    {
        var battle = new Battle(EndlessNight.ID, with: [new EndlessNight()]);
        var zombie = battle.Spawn(VanillaEnemyID.ironHelmettedZombie, 6, 2);
        var blow = zombie.GetMainArmor()!.Health + 50;
        zombie.TakeDamageNoSource(blow, new DamageEffectList(VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN));
        Assert.Equal(zombie.GetMaxHealth() - 50, zombie.Health);
    }

    [Fact]
    public void Vortex_sinks_with_all_that_swim()
    {
        var battle = new Battle(EndlessNight.ID, VanillaAreaID.dream, with: [new EndlessNight()]);
        var hopper = battle.Spawn(VanillaContraptionID.vortexHopper, 4, 2);
        var swimmer = battle.Spawn(VanillaEnemyID.zombie, 5, 2);
        battle.Run(5);
        hopper.Evoke();
        battle.RunUntil(() => hopper.Removed && swimmer.IsDead, 90);
    }

    [Fact]
    public void Paddle_sends_the_pearl_back()
    {
        var battle = new Battle(EndlessNight.ID, with: [new EndlessNight()]);
        var (paddle, pearl) = (battle.Spawn(VanillaEffectID.breakoutBoard, 2, 2), battle.Spawn(VanillaProjectileID.breakoutPearl, 4, 2));
        pearl.Velocity = Vector3.Left * 15;
        battle.RunUntil(() => pearl.Velocity.X > 0, 30);
        Assert.True(pearl.Position.X > paddle.Position.X);
    }

    [Fact]
    public void Cloud_hangs_where_nothing_else_can_stand()
    {
        var battle = new Battle(EndlessNight.ID, VanillaAreaID.ship, with: [new EndlessNight()]);
        var hole = battle.Level.GetAllGrids().OfType<LawnGrid>().First(static cell => cell.IsCloud());
        Assert.False(hole.CanPlaceBlueprint(VanillaContraptionID.dispenser, out _));
        Assert.True(hole.CanPlaceBlueprint(VanillaContraptionID.elasticCloud, out _));
        var cloud = battle.Spawn(VanillaContraptionID.elasticCloud, hole.Column, hole.Lane);
        battle.RunSeconds(5);
        Assert.True(cloud.ExistsAndAlive());
    }

    /// <summary>A card that is taken with a starshard in hand has to keep what it promises.</summary>
    [Fact]
    public void Contraptions_are_evoked_as_they_land()
    {
        var battle = new Battle(EndlessNight.ID, VanillaAreaID.halloween, with: [new EndlessNight()]);
        // What a command block can do depends on whom it imitates.
        var wrong = FullGame.All<EntityDefinition>()
            .Where(static definition => definition.Type == EntityTypes.PLANT && definition.GetID() != VanillaContraptionID.commandBlock)
            .Where(definition => definition.CanInstantEvoke() != battle.Spawn(definition.GetID(), 4, 2).CanEvoke());
        Assert.Empty(wrong.Select(static definition => definition.GetID()));
    }

    [Fact]
    public void Contraptions_with_a_flash_on_their_card_can_be_triggered()
    {
        var battle = new Battle(EndlessNight.ID, with: [new EndlessNight()]);
        var wrong = FullGame.All<EntityDefinition>()
            .Where(definition => definition.IsTriggerActive() && !battle.Spawn(definition.GetID(), 4, 2).CanTrigger());
        Assert.Empty(wrong.Select(static definition => definition.GetID()));
    }

    [Theory]
    [InlineData(VanillaContraptionNames.woodenDropper)]
    [InlineData(VanillaContraptionNames.stoneDropper)]
    [InlineData(VanillaContraptionNames.goldenDropper)]
    public void Whatever_is_thrown_from_a_pad_reaches_boats(string dropper)
    {
        var battle = new Battle(EndlessNight.ID, VanillaAreaID.dream, with: [new EndlessNight()]);
        battle.Spawn(VanillaContraptionID.lilyPad, 1, 2);
        battle.Spawn(VanillaContraptionID.Get(dropper), 1, 2);
        var sailor = battle.Spawn(VanillaEnemyID.zombie, 6, 2);
        sailor.Stun(600);
        battle.RunUntil(() => sailor.Health < sailor.GetMaxHealth(), 300);
    }

    /// <summary>Two stages have such a gun, and both are told of its loss.</summary>
    [Fact]
    public void Lost_gun_pays_its_upgrades_back_once()
    {
        var battle = new Battle(VanillaStageID.Get(VanillaStageNames.heavyWeapon));
        var gun = battle.Level.FindFirstEntity(VanillaContraptionID.snipenser)!;
        Snipenser.UpgradeRapid(gun);
        gun.Die();
        var cost = battle.Level.Content.GetSeedDefinition(VanillaBlueprintID.heavyWeaponRapid)!.GetCost();
        Assert.Equal((cost - 25) / 25, battle.Level.GetEntityCount(VanillaPickupID.redstone));
    }

    private static Func<bool> Happens(Battle battle, string name)
    {
        var source = battle.Spawn(VanillaContraptionID.velmora, 1, 2);
        var victims = Enumerable.Range(0, 5)
            .SelectMany(lane => new[] { 4, 6, 8 }.Select(column => battle.Spawn(VanillaEnemyID.zombie, column, lane))).ToArray();
        battle.Game.Enter();
        FullGame.Find<VelmoraEventDefinition>(VanillaVelmoraEventID.Get(name))!.Run(source, new RandomGenerator(5));
        return () => victims.Any(static victim => victim.Health < victim.GetMaxHealth());
    }
}
