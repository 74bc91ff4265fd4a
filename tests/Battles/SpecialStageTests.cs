using Lumo.Vanilla.GameContent.Contraptions.Special;
using Lumo.Vanilla.GameContent.Effects;

namespace Lumo.Battles.Tests;

/// <summary>What is special about a stage, beyond the enemies that it sends.</summary>
public class SpecialStageTests
{
    // Each begins with the stage's name.
    private static readonly Dictionary<string, Deed> features = new()
    {
        ["halloween_endless has statues that wake up"] = static battle =>
        {
            var before = battle.Level.GetEntityCount(VanillaObstacleID.gargoyleStatue);
            Assert.NotEqual(0, before);
            battle.Level.RunHugeWaveEvent();
            Assert.True(battle.Level.GetEntityCount(VanillaObstacleID.gargoyleStatue) > before);
            battle.Level.RunFinalWaveEvent();
            return () => !battle.Level.EntityExists(VanillaObstacleID.gargoyleStatue) && battle.Level.GetEntityCount(VanillaEnemyID.gargoyle) > before;
        },
        ["dream_1 grows dark in huge waves"] = static battle =>
        {
            battle.Level.RunHugeWaveEvent();
            return () => battle.Level.GetGlobalLight().R == 0;
        },
        ["castle_1 sees a satellite in huge waves"] = static battle =>
        {
            battle.Level.RunHugeWaveEvent();
            return () => battle.Level.EntityExists(VanillaEnemyID.reverseSatellite);
        },
        ["mausoleum_1 has spawners, and more with huge waves"] = static battle =>
        {
            var before = battle.Level.GetEntityCount(VanillaObstacleID.monsterSpawner);
            Assert.NotEqual(0, before);
            battle.Level.RunHugeWaveEvent();
            return () => battle.Level.GetEntityCount(VanillaObstacleID.monsterSpawner) > before;
        },
        ["mausoleum_1 has carts whose load fights for the player"] = static battle =>
        {
            battle.Level.GetEntities(EntityTypes.CART)[0].TriggerCart();
            return () => battle.Level.EntityExists(static entity => entity.IsEntityOf(VanillaEnemyID.zombie) && entity.IsFriendlyEntity());
        },
        ["ship_1 sees paratroops in huge waves"] = static battle =>
        {
            battle.Level.RunHugeWaveEvent();
            return () => battle.Level.EntityExists(static entity => entity.Type == EntityTypes.ENEMY && entity.IsHostileEntity());
        },
        ["palace_1 locks a third of the cards in huge waves"] = static battle =>
        {
            battle.GiveBlueprints(VanillaContraptionID.furnace, VanillaContraptionID.furnace, VanillaContraptionID.furnace);
            battle.Level.SetEnergy(1000);
            battle.Level.RunHugeWaveEvent();
            return () => battle.Level.GetAllSeedPacks().Count(static pack => !pack.CanPick()) == 1;
        },
        ["halloween_endless remembers how far somebody came"] = static battle =>
        {
            battle.Level.CurrentWave = battle.Level.GetTotalWaveCount();
            battle.Level.WaveState = VanillaLevelStates.STATE_FINAL_WAVE;
            return () => battle.Game.Saves.GetStat(LogicStats.CATEGORY_MAX_ENDLESS_FLAGS, battle.Level.StageID) == 1;
        },
        ["halloween_endless asks more for each upgrade"] = static battle =>
        {
            battle.GiveBlueprints(VanillaContraptionID.goldenDropper);
            var before = battle.Level.GetSeedPackAt(0)!.GetCost();
            battle.Spawn(VanillaContraptionID.goldenDropper, 3, 2);
            return () => battle.Level.GetSeedPackAt(0)!.GetCost() > before;
        },
        ["dream_1 swallows whoever loses his pad"] = static battle =>
        {
            var pad = battle.Spawn(VanillaContraptionID.lilyPad, 3, 2);
            var dispenser = battle.Spawn(VanillaContraptionID.dispenser, 3, 2);
            battle.Run(5);
            pad.Die();
            return () => dispenser.Removed;
        },
        ["halloween_11 brings a card every few seconds"] = static battle =>
        {
            battle.RunSeconds(20);
            return () => battle.Level.GetConveyorSeedPackCount() is >= 3 and <= 6;
        },
        ["whack_a_ghost sends friends among the ghosts, and redstone"] = static battle =>
        {
            for (var i = 0; i < 10; i++)
                battle.Level.NextWave();
            Assert.True(battle.Level.EntityExists(VanillaEnemyID.zudavezedov));
            foreach (var enemy in battle.Level.GetEntities(EntityTypes.ENEMY))
                enemy.Die();
            return () => battle.Level.EntityExists(VanillaPickupID.redstone);
        },
        ["big_trouble_and_little_zombie begins with little ones"] = static battle =>
        {
            var zombie = battle.Level.SpawnEnemyAtRandomLane(VanillaSpawnID.zombie)!;
            return () => zombie.GetScale().Y < 1;
        },
        ["ufo_blitz brings flying objects"] = static battle =>
        {
            battle.Level.NextWave();
            return () => battle.Level.EntityExists(VanillaEnemyID.undeadFlyingObject);
        },
        ["breakout sells another pearl"] = static battle =>
        {
            battle.Level.FindFirstEntity(VanillaEffectID.breakoutBoard)!.Target = null;
            BuyOption(battle, VanillaBlueprintID.addPearl);
            return () => battle.Level.GetEntityCount(VanillaProjectileID.breakoutPearl) == 2;
        },
        ["breakout sells a longer board once, however fast the presses"] = static battle =>
        {
            BuyOption(battle, VanillaBlueprintID.lengthenBoard);
            var energy = battle.Level.Energy;
            battle.Player.PressCard(battle.Level.GetSeedPackIndex(VanillaBlueprintID.lengthenBoard));
            return () => battle.Level.Energy == energy;
        },
        ["heavy_weapon sells a faster gun"] = static battle =>
        {
            BuyOption(battle, VanillaBlueprintID.heavyWeaponRapid);
            return () => Snipenser.GetRapidLevel(battle.Level.FindFirstEntity(VanillaContraptionID.snipenser)!) == 1;
        },
        ["heavy_weapon is lost with the third gun"] = static battle =>
        {
            battle.Level.NextWave();
            for (var i = 0; i < 3; i++)
            {
                Assert.False(battle.Logic.IsOver);
                battle.Level.FindFirstEntity(static entity => entity.IsEntityOf(VanillaContraptionID.snipenser) && !entity.IsDead)!.Die();
                battle.Run();
            }
            return () => battle.Logic.IsOver;
        },
        ["palace_6 sells a bomb against everybody"] = static battle =>
        {
            var zombie = battle.Spawn(VanillaEnemyID.zombie, 6, 2);
            BuyOption(battle, VanillaBlueprintID.heavyWeaponNuke);
            return () => !zombie.ExistsAndAlive();
        },
        ["puzzle_i_zombie lets nobody start behind the line"] = static battle =>
        {
            var fits = battle.Level.GetAllGrids().Select(static cell => cell!.CanPlaceBlueprint(VanillaEnemyID.zombie, out _)).ToArray();
            return () => !fits[0] && fits[8];
        },
        ["puzzle_i_zombie_endless has one pickaxe"] = static battle =>
        {
            var contraptions = battle.Level.GetEntities(EntityTypes.PLANT);
            battle.Player.Use(LogicHeldTypes.pickaxe, contraptions[0]);
            return () => contraptions[0].IsDead && !battle.Level.CanUsePickaxe();
        },
        ["puzzle_i_zombie_endless pays for three rounds"] = static battle =>
        {
            battle.Level.CurrentFlag = 2;
            foreach (var observer in battle.Level.FindEntities(VanillaEffectID.izObserver))
                observer.SetBehaviourField(IZObserver.PROP_PASS, true);
            return () => battle.Money.GetMoney() > 0;
        },
    };

    public static TheoryData<string> Features => [.. features.Keys];

    [Theory]
    [MemberData(nameof(Features))]
    public void Is_there(string name)
    {
        var stage = VanillaStageID.Get(name.Split(' ')[0]);
        var battle = new Battle(stage, Story.GetArea(stage), prepare: static battle =>
        {
            battle.Level.UpdatePersistentLevelUnlocks();
            battle.Level.PrepareForBattle();
        });
        battle.RunUntil(features[name](battle), 300);
    }

    private static void BuyOption(Battle battle, NamespaceID option)
    {
        battle.Level.SetEnergy(1000);
        battle.Level.FullRechargeAll();
        battle.Run();
        battle.Player.PressCard(battle.Level.GetSeedPackIndex(option));
        Assert.True(battle.Level.Energy < 1000);
    }
}
