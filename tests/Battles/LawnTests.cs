using Lumo.Vanilla.GameContent.Pickups;

namespace Lumo.Battles.Tests;

/// <summary>What a player counts on wherever he plays: his cards and tools, his carts and gains, and the waves.</summary>
public class LawnTests
{
    private static readonly Dictionary<string, Deed> rules = new()
    {
        ["a starshard is spent on whoever it evokes, and on nobody twice"] = static battle =>
        {
            var dispenser = battle.Spawn(VanillaContraptionID.dispenser, 2, 2);
            battle.Level.SetStarshardCount(3);
            for (var i = 0; i < 2; i++)
                battle.Player.Use(LogicHeldTypes.starshard, dispenser);
            return () => dispenser.IsEvoked() && battle.Level.GetStarshardCount() == 2;
        },
        ["a card taken with a starshard is evoked as it lands"] = static battle =>
        {
            battle.Level.SetStarshardCount(1);
            PlantWith(battle, LogicHeldTypes.starshard, VanillaContraptionID.dispenser);
            return () => battle.Level.FindFirstEntity(VanillaContraptionID.dispenser)!.IsEvoked() && battle.Level.GetStarshardCount() == 0;
        },
        ["the pickaxe digs up contraptions, but no statues"] = static battle =>
        {
            var wall = battle.Spawn(VanillaContraptionID.obsidian, 3, 2);
            var statue = battle.Spawn(VanillaObstacleID.gargoyleStatue, 5, 2);
            battle.Player.Use(LogicHeldTypes.pickaxe, wall);
            battle.Player.Use(LogicHeldTypes.pickaxe, statue);
            return () => wall.IsDead && !statue.IsDead;
        },
        ["a sword hits nobody while the hand is numb"] = static battle =>
        {
            var friend = battle.Spawn(VanillaEnemyID.zudavezedov, 4, 2);
            var zombie = battle.Spawn(VanillaEnemyID.zombie, 6, 2);
            battle.Player.Use(LogicHeldTypes.sword, friend);
            battle.Player.Use(LogicHeldTypes.sword, zombie);
            Assert.True(zombie.ExistsAndAlive());
            battle.RunSeconds(15);
            battle.Player.Use(LogicHeldTypes.sword, zombie);
            return () => !zombie.ExistsAndAlive() && friend.ExistsAndAlive();
        },
        ["a fire goes out under the hand"] = static battle =>
        {
            var fire = battle.Spawn(VanillaEffectID.gridFire, 3, 2);
            battle.Player.PressEntity(fire);
            Assert.True(fire.Removed);
            return static () => true;
        },
        ["a card charges again after each use"] = static battle =>
        {
            battle.GiveBlueprints(VanillaContraptionID.furnace);
            battle.Level.SetEnergy(1000);
            for (var column = 0; column < 2; column++)
            {
                battle.Player.Plant(0, column, 2);
                Assert.False(battle.Level.GetSeedPackAt(0)!.IsCharged());
                battle.Level.FullRechargeAll();
            }
            return static () => true;
        },
        ["a new wall mends a worn one"] = static battle =>
        {
            battle.Game.Saves.Unlock(VanillaUnlockID.obsidianFirstAid);
            var wall = battle.Spawn(VanillaContraptionID.obsidian, 3, 2);
            wall.Health = 1;
            PlantWith(battle, LogicHeldTypes.none, VanillaContraptionID.obsidian);
            return () => wall.Health == wall.GetMaxHealth();
        },
        ["a cart saves its lane and no other"] = static battle =>
        {
            battle.Level.RefreshCarts();
            battle.RunSeconds(5);
            var saved = battle.Spawn(VanillaEnemyID.ironHelmettedZombie, 0, 2);
            var other = battle.Spawn(VanillaEnemyID.zombie, 6, 3);
            return () => saved.IsDead && !other.IsDead && battle.Level.GetEntities(EntityTypes.CART).Length == 4;
        },
        ["a cart can be sent off by hand"] = static battle =>
        {
            battle.Level.RefreshCarts();
            battle.RunSeconds(5);
            var cart = battle.Level.GetEntities(EntityTypes.CART)[2];
            for (var i = 0; i < 45; i++)
            {
                battle.Player.Point(new HeldItemTargetEntity(cart, Vector2.Zero, Vector3.Zero), PointerInteraction.Hold);
                battle.Run();
            }
            return cart.IsCartTriggered;
        },
        ["who was planted and who was beaten is counted"] = static battle =>
        {
            PlantWith(battle, LogicHeldTypes.none, VanillaContraptionID.dispenser);
            battle.Spawn(VanillaEnemyID.zombie, 6, 2).Die();
            return () => battle.Game.Saves.GetStat(VanillaStats.CATEGORY_CONTRAPTION_PLACE, VanillaContraptionID.dispenser) == 1
                && battle.Game.Saves.GetStat(VanillaStats.CATEGORY_ENEMY_NEUTRALIZE, VanillaEnemyID.zombie) == 1;
        },
        ["a gem is money"] = static battle =>
        {
            battle.Spawn(VanillaPickupID.emerald, 3, 2).Collect();
            return () => battle.Money.GetMoney() > 0;
        },
        ["what lies about at the victory is collected"] = static battle =>
        {
            battle.Spawn(VanillaPickupID.emerald, 3, 2);
            battle.Level.Clear();
            return () => battle.Money.GetMoney() > 0;
        },
        ["carts that nobody needed are money"] = static battle =>
        {
            battle.Level.RefreshCarts();
            battle.Level.Clear();
            return () => battle.Money.GetMoney() > 0 && battle.Level.GetEntities(EntityTypes.CART).Length == 0;
        },
        ["a victory pays at once, and only once"] = static battle =>
        {
            battle.Level.RefreshCarts();
            var gem = battle.Spawn(VanillaPickupID.emerald, 3, 2);
            gem.Position += new Vector3(0, 100, 0);
            battle.Level.Clear();
            var money = battle.Money.GetMoney();
            battle.RunSeconds(8);
            Assert.Equal((5 * 50 + 10, 0), (money, battle.Money.GetDelayedMoney()));
            return () => battle.Money.GetMoney() == money;
        },
        ["a victory is paid for"] = static battle =>
        {
            ClearPickup.Produce(battle.Level, battle.Level.GetLawnCenter(), null)!.Collect();
            return () => battle.Level.IsCleared && battle.Money.GetMoney() > 0;
        },
        ["a starshard waits until there is a slot for it"] = static battle =>
        {
            var shard = battle.Spawn(VanillaPickupID.starshard, 3, 2);
            battle.Level.SetStarshardCount(3);
            shard.Collect();
            Assert.False(shard.IsCollected());
            battle.Level.SetStarshardCount(2);
            shard.Collect();
            return () => battle.Level.GetStarshardCount() == 3;
        },
        ["small gems become a larger one"] = static battle =>
        {
            for (var i = 0; i < 10; i++)
                battle.Spawn(VanillaPickupID.emerald, 3, 2);
            return () => battle.Level.EntityExists(VanillaPickupID.ruby);
        },
        ["some of the beaten had gems"] = static battle =>
        {
            battle.Game.Saves.Unlock(VanillaUnlockID.money);
            for (var i = 0; i < 50; i++)
                battle.Spawn(VanillaEnemyID.zombie, 6, 2).Die();
            return () => battle.Level.EntityExists(static entity => entity.GetMoneyValue() > 0);
        },
        ["some of the beaten had starshards"] = static battle =>
        {
            battle.Game.Saves.Unlock(VanillaUnlockID.starshard);
            for (var i = 0; i < 5; i++)
                battle.Level.NextWave();
            foreach (var enemy in battle.Level.GetEntities(EntityTypes.ENEMY))
                enemy.Die();
            return () => battle.Level.EntityExists(VanillaPickupID.starshard);
        },
    };

    public static TheoryData<string> Rules => [.. rules.Keys];

    [Theory]
    [MemberData(nameof(Rules))]
    public void Can_be_counted_on(string name)
    {
        var battle = new Battle(VanillaStageID.Get("halloween_3"), VanillaAreaID.halloween, prepare: static battle => battle.Level.SetStarshardSlotCount(3));
        battle.RunUntil(rules[name](battle), 300);
    }

    [Theory]
    [InlineData("dream", "dispenser", null)]
    [InlineData("halloween", "lily_pad", null)]
    [InlineData("halloween", "golden_dropper", "dispenser")]
    public void Cell_refuses_what_does_not_belong_there(string area, string card, string? below)
    {
        var battle = new Battle(EndlessNight.ID, VanillaAreaID.Get(area), with: [new EndlessNight()]);
        if (below is not null)
            battle.Spawn(VanillaContraptionID.Get(below), 3, 2);
        Assert.False(battle.Level.GetGrid(3, 2)!.CanPlaceBlueprint(VanillaContraptionID.Get(card), out _));
    }

    [Theory]
    [InlineData("easy", 5)]
    [InlineData("hard", 0)]
    public void Hard_nights_have_no_carts(string difficulty, int carts)
    {
        var battle = new Battle(
            VanillaStageID.Get("halloween_3"), VanillaAreaID.halloween, difficulty: VanillaDifficulties.Get(difficulty), prepare: static battle =>
            {
                battle.Game.RunCallback(LogicLevelCallbacks.PRE_BATTLE, new(battle.Level));
                battle.Level.PrepareForBattle();
            });
        Assert.Equal(carts, battle.Level.GetEntities(EntityTypes.CART).Length);
    }

    [Fact]
    public void Waves_grow_and_the_next_one_hurries_when_all_are_beaten()
    {
        var battle = new Battle(VanillaStageID.Get("halloween_1"), VanillaAreaID.halloween);
        var level = battle.Level;
        var arrivals = new List<int>();
        level.AddTrigger(LevelCallbacks.POST_ENEMY_SPAWNED, (_, _) => arrivals.Add(level.CurrentWave));
        var events = new List<string>();
        level.AddTrigger(LogicLevelCallbacks.POST_HUGE_WAVE_APPROACH, (_, _) => events.Add("warning"));
        level.AddTrigger(LevelCallbacks.POST_HUGE_WAVE_EVENT, (_, _) => events.Add("huge wave"));
        level.AddTrigger(LevelCallbacks.POST_FINAL_WAVE_EVENT, (_, _) => events.Add("final wave"));
        battle.RunUntil(() => level.CurrentWave == 1);
        while (level.CurrentWave < level.GetTotalWaveCount())
        {
            foreach (var enemy in level.GetEntities(EntityTypes.ENEMY))
                enemy.Die();
            var next = level.CurrentWave + 1;
            battle.RunUntil(() => level.CurrentWave == next, 300);
        }
        var sizes = arrivals.CountBy(static wave => wave).Select(static wave => wave.Value).ToArray();
        Assert.True(sizes[^2] > sizes[0], string.Join(' ', sizes));
        Assert.True(sizes[^1] >= sizes[^2] * 2, string.Join(' ', sizes));
        Assert.True(level.EntityExists(VanillaEnemyID.flagZombie));
        battle.RunSeconds(3);
        Assert.Equal(["warning", "huge wave", "final wave"], events);
    }

    private static void PlantWith(Battle battle, NamespaceID tool, NamespaceID card)
    {
        battle.GiveBlueprints(card);
        battle.Level.SetEnergy(1000);
        battle.Level.SetHeldItem(tool, 0);
        battle.Player.Plant(0, 3, 2);
    }
}
