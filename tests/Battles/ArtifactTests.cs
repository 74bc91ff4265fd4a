namespace Lumo.Battles.Tests;

/// <summary>What the player gets out of carrying an artifact: the same battle is the better for it.</summary>
public class ArtifactTests
{
    /// <summary>Plays a battle, and tells how well it went in one respect.</summary>
    private delegate float Trial(Battle battle);

    // Each begins with the artifact's name.
    private static readonly Dictionary<string, Trial> trials = new()
    {
        ["almanac gives energy"] = static battle => battle.Level.Energy,
        ["dream_key heals whoever is evoked"] = static battle => EvokeWounded(battle).Health,
        ["dream_key protects whoever is evoked"] = static battle =>
        {
            var contraption = EvokeWounded(battle);
            battle.Run(10);
            return -LoseHealth(contraption, 50);
        },
        ["hoe waits for the first enemy"] = static battle =>
        {
            var zombie = battle.Level.SpawnEnemy(battle.Level.Content.GetSpawnDefinition(VanillaSpawnID.zombie)!, 2, battle.Level.GetEntityColumnX(4))!;
            battle.RunSeconds(15);
            return zombie.IsDead ? 1 : 0;
        },
        ["the_creatures_heart makes the next of a kind cheaper"] = static battle =>
        {
            battle.GiveBlueprints(VanillaContraptionID.dispenser);
            battle.Spawn(VanillaContraptionID.dispenser, 2, 2);
            battle.Run();
            return -battle.Level.GetSeedPackAt(0)!.GetCost();
        },
        ["bottled_blackhole feeds on empty slots"] = static battle =>
        {
            battle.Level.SetSeedSlotCount(5);
            return HitWithArrow(battle);
        },
        ["dark_matter makes more energy"] = GatherEnergy,
        ["dream_butterfly protects whoever was just planted"] = static battle =>
        {
            battle.GiveBlueprints(VanillaContraptionID.furnace);
            battle.Level.SetEnergy(50);
            battle.Player.Plant(0, 3, 2);
            return -LoseHealth(battle.Level.FindFirstEntity(VanillaContraptionID.furnace)!, 50);
        },
        ["pagoda_branch gives starshards"] = static battle => battle.Level.GetStarshardCount(),
        ["sweet_sleep_pillow heals"] = static battle =>
        {
            var wall = battle.Spawn(VanillaContraptionID.obsidian, 2, 2);
            wall.Health = 100;
            battle.RunSeconds(5);
            return wall.Health;
        },
        ["broken_lantern makes lights work harder"] = GatherEnergy,
        ["inverted_mirror turns shots against their own side"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.obsidian, 3, 2);
            battle.Spawn(VanillaEnemyID.skeleton, 6, 2);
            var zombie = battle.Spawn(VanillaEnemyID.zombie, 5, 2);
            battle.RunSeconds(10);
            return zombie.GetMaxHealth() - zombie.Health;
        },
        ["miracle_mallet_replica makes shots stronger"] = HitWithArrow,
        ["nether_star brings the fourth starshard back"] = static battle =>
        {
            battle.Run();
            for (var column = 0; column < 4; column++)
            {
                var contraption = battle.Spawn(VanillaContraptionID.dispenser, column, 2);
                battle.Level.SetStarshardCount(1);
                battle.Player.Use(LogicHeldTypes.starshard, contraption);
            }
            return battle.Level.GetEntityCount(VanillaPickupID.starshard);
        },
        ["smart_phone sells what energy is left"] = static battle =>
        {
            battle.Level.SetEnergy(500);
            battle.Run();
            battle.Level.Clear();
            battle.RunSeconds(5);
            return battle.Money.GetMoney();
        },
        ["eye_of_the_giant makes shots stronger"] = HitWithArrow,
        ["greedy_vacuum collects energy"] = static battle =>
        {
            battle.Spawn(VanillaPickupID.redstone, 4, 2);
            battle.RunSeconds(2);
            return battle.Level.Energy;
        },
        ["lightbomb reaches the far end of the lawn"] = static battle =>
        {
            battle.Spawn(VanillaContraptionID.tnt, 0, 0).Trigger();
            var zombie = battle.Spawn(VanillaEnemyID.zombie, 8, 4);
            battle.RunSeconds(5);
            return zombie.GetMaxHealth() - zombie.Health;
        },
        ["manipulative_talismans win some of the beaten over"] = static battle =>
        {
            BeatMany(battle);
            return battle.Level.FindEntities(static entity => entity.Type == EntityTypes.ENEMY && entity.IsFriendlyEntity()).Length;
        },
        ["dowsing_rods find more"] = static battle =>
        {
            BeatMany(battle);
            return battle.Level.GetEntities(EntityTypes.PICKUP).Length;
        },
        ["sorcerers_scroll lets the player strike himself"] = static battle =>
        {
            var zombie = battle.Spawn(VanillaEnemyID.zombie, 6, 2);
            var cell = new HeldItemTargetGrid(zombie.GetGrid()!, Vector2.Zero, Vector3.Zero);
            new Mouse(battle).Point(zombie.Position, holds: false);
            battle.Level.SetStarshardCount(1);
            battle.Level.SetHeldItem(battle.Level.GetStarshardHeldType()!, 0);
            battle.Player.Point(cell, PointerInteraction.Down);
            battle.Player.Point(cell, PointerInteraction.Up);
            battle.RunSeconds(2);
            return zombie.GetMaxHealth() - zombie.Health;
        },
        ["dragon_tooth hurts the wounded more"] = static battle =>
        {
            var zombie = battle.Spawn(VanillaEnemyID.zombie, 6, 2);
            zombie.Health = zombie.GetMaxHealth() * 0.4f;
            battle.Run(10);
            return LoseHealth(zombie, 10);
        },
        ["ufo_toy brings a fourth gem"] = static battle =>
        {
            for (var i = 0; i < 3; i++)
                battle.Spawn(VanillaPickupID.ruby, 4, 2).Collect();
            return battle.Level.GetEntityCount(VanillaPickupID.ruby);
        },
        ["control_rod charges cards faster"] = static battle =>
        {
            UseCard(battle);
            battle.RunSeconds(2);
            return battle.Level.GetSeedPackAt(0)!.GetRecharge();
        },
        ["ghostly_cart brings carts back"] = static battle =>
        {
            SkipCountdown(battle);
            return battle.Level.GetEntities(EntityTypes.CART).Length;
        },
        ["censer_of_forgotten stops everybody"] = static battle =>
        {
            var zombie = battle.Spawn(VanillaEnemyID.zombie, 6, 2);
            SkipCountdown(battle);
            return zombie.Position.X;
        },
        ["broken_lock charges the card of whoever is hurt"] = static battle =>
        {
            LoseHealth(UseCard(battle), 100);
            return battle.Level.GetSeedPackAt(0)!.GetRecharge();
        },
        ["magma_stone makes fire hotter"] = static battle => LoseHealth(battle.Spawn(VanillaEnemyID.zombie, 6, 2), 50, VanillaDamageEffects.FIRE),
    };

    public static TheoryData<string> Names => [.. trials.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void Helps_whoever_carries_it(string name)
    {
        var artifact = FullGame.Find<ArtifactDefinition>(VanillaArtifactID.Get(name.Split(' ')[0]));
        Assert.NotNull(artifact);
        var (with, without) = (trials[name](Carry(artifact)), trials[name](Carry()));
        Assert.True(with > without, $"{with} with it, {without} without.");
    }

    [Fact]
    public void Gesture_that_a_pause_cut_off_strikes_nobody_later()
    {
        var battle = Carry(FullGame.Find<ArtifactDefinition>(VanillaArtifactID.Get("sorcerers_scroll"))!);
        var mouse = new Mouse(battle);
        battle.Level.SetStarshardCount(1);
        battle.Level.SetHeldItem(battle.Level.GetStarshardHeldType()!, 0);
        Point(3, new HeldItemTargetGrid(battle.Level.GetGrid(3, 2)!, Vector2.Zero, Vector3.Zero), PointerInteraction.Down);
        Point(6, new HeldItemTargetGrid(battle.Level.GetGrid(6, 2)!, Vector2.Zero, Vector3.Zero), PointerInteraction.Drag);

        var sky = new HeldItemTargetLawn(battle.Level, LawnArea.Main);
        Point(8, sky, PointerInteraction.Down);
        Point(8, sky, PointerInteraction.Up);

        Assert.Equal(1, battle.Level.GetStarshardCount());

        void Point(int column, IHeldItemTarget target, PointerInteraction interaction)
        {
            mouse.Point(battle.Level.GetEntityGridPosition(column, 2), holds: false);
            battle.Player.Point(target, interaction);
        }
    }

    private static Battle Carry(params ArtifactDefinition[] artifacts) =>
        new(VanillaStageID.Get("halloween_3"), VanillaAreaID.halloween, prepare: battle =>
        {
            battle.Level.SetStarshardSlotCount(3);
            battle.Level.ReplaceArtifacts(artifacts);
        });

    private static float LoseHealth(Entity entity, float amount, params NamespaceID[] effects)
    {
        var before = entity.Health;
        entity.TakeDamageNoSource(amount, new DamageEffectList(effects));
        return before - entity.Health;
    }

    private static Entity EvokeWounded(Battle battle)
    {
        var contraption = battle.Spawn(VanillaContraptionID.dispenser, 2, 2);
        contraption.Health = 100;
        contraption.Evoke();
        return contraption;
    }

    private static float HitWithArrow(Battle battle)
    {
        battle.Spawn(VanillaContraptionID.dispenser, 2, 2);
        var zombie = battle.Spawn(VanillaEnemyID.zombie, 5, 2);
        battle.RunUntil(() => zombie.Health < zombie.GetMaxHealth(), 300);
        return zombie.GetMaxHealth() - zombie.Health;
    }

    private static float GatherEnergy(Battle battle)
    {
        battle.Spawn(VanillaContraptionID.furnace, 2, 2);
        battle.RunUntil(() => battle.Level.EntityExists(VanillaPickupID.redstone), 600);
        return -battle.Level.GetLevelTime();
    }

    private static void BeatMany(Battle battle)
    {
        for (var i = 0; i < 50; i++)
            battle.Spawn(VanillaEnemyID.zombie, 6, 2).Die();
        battle.RunSeconds(4);
    }

    private static Entity UseCard(Battle battle)
    {
        battle.GiveBlueprints(VanillaContraptionID.furnace);
        battle.Level.SetEnergy(50);
        battle.Player.Plant(0, 3, 2);
        return battle.Level.FindFirstEntity(VanillaContraptionID.furnace)!;
    }

    private static void SkipCountdown(Battle battle)
    {
        battle.Level.GetArtifactAt(0)?.SetNumber(1);
        battle.RunSeconds(3);
    }
}
