/*
 * Plays a repeatable siege that can be saved and continued at any tick. Each Tick first makes the
 * player's move and then updates the level. The moves follow from the level time and the state of
 * the level alone, so a restored battle goes on with the same ones. Attach adds what both a new
 * and a restored level need, the diary component and the trigger that records enemy deaths.
 */
namespace Lumo.Engine.Tests.Battles;

/// <summary>A battle with a player who makes the same moves each time.</summary>
public sealed class Battle
{
    private static readonly NamespaceID stageID = new("test", "siege");
    private static readonly NamespaceID soilID = new("test", "soil");

    private readonly TestGame game;
    private readonly StepComponent diary;

    public Battle(int seed)
    {
        game = CreateGame();
        Level = game.CreateLevel(seed, stageID);
        diary = Attach();
    }

    /// <summary>
    /// The diary has to be attached before the two component calls, so that the saved component
    /// data finds it.
    /// </summary>
    private Battle(TestGame game, SerializableLevel saved)
    {
        this.game = game;
        Level = game.Restore(saved);
        diary = Attach();
        Level.InitComponentsFromSerializable(saved);
        Level.LoadComponentsFromSerializable(saved);
    }

    public LevelEngine Level { get; }

    public void Tick()
    {
        Play(Level.GetLevelTime());
        Level.Update();
    }

    /// <summary>The battle as it goes on from a file.</summary>
    public Battle SaveAndRestore()
    {
        var saved = SaveFile.Read<SerializableLevel>(SaveFile.Write(Level.ToSerializable()));
        Level.Dispose();
        return new Battle(game, saved);
    }

    private void Play(long time)
    {
        // Walks over the 45 cells by time: tick 3 gives 21, tick 13 gives 91 % 45 = 1. The ticks
        // on which something is planted, 3 and 13 in each 20, lead only to indices 1, 6, 11 and so
        // on up to 41, so both kinds compete for the same nine cells.
        var grid = Level.GetGrid((int)(time * 7 % 45))!;
        if (!grid.IsEmpty())
            return;
        if (time % 20 == 3 && Level.GetConveyorSeedPackAt(0) is { } card)
        {
            // The drawn seed is read from the card and noted on the plant before the card leaves
            // the belt.
            Plant(card, grid).AddTakenConveyorSeed(card.GetDrawnConveyorSeed()!);
            Level.RemoveConveyorSeedPackAt(0);
        }
        // Waits for both recharge and energy, and pays only after planting, so energy is never
        // spent without a wall.
        if (time % 20 == 13 && Level.GetSeedPackAt(1) is { } wall && wall.IsCharged() && Level.Energy >= wall.GetCost())
        {
            Plant(wall, grid);
            Level.AddEnergy(-wall.GetCost());
            wall.SetStartRecharge(false);
            wall.ResetRecharge();
        }
    }

    private Entity Plant(SeedPack card, LawnGrid grid)
    {
        var plant = Level.Spawn(card.GetDefinitionID(), grid.GetEntityPosition(), null)!;
        // Marks the cell as taken, which makes Play pass over it until the plant's removal frees
        // it.
        plant.TakeGrid(grid, soilID);
        return plant;
    }

    private StepComponent Attach()
    {
        var component = new StepComponent(Level, "diary");
        Level.AddComponent(component);
        // Kills are counted on the level and also written down with their time in the diary, so a
        // difference in who died, or when, shows up in the state.
        Level.AddTrigger(
            LevelCallbacks.POST_ENTITY_DEATH,
            (args, _) =>
            {
                Level.SetProperty(BattleProps.KILLS, Level.GetProperty(BattleProps.KILLS) + 1);
                diary.Text += $"{args.entity} at {Level.GetLevelTime()}. ";
            },
            filter: EntityTypes.ENEMY);
        return component;
    }

    private static TestGame CreateGame()
    {
        // Shared by both plants; without it, cells of removed plants would stay taken.
        var rooted = new TestBehaviour("rooted") { RemoveAction = plant => plant.ClearTakenGrids() };
        var shot = new TestEntity("shot", EntityTypes.PROJECTILE, new Shot());
        shot.SetProperty(EngineEntityProps.SIZE, new Vector3(16, 16, 16));
        var coin = new TestEntity("coin", EntityTypes.PICKUP, new Coin());
        coin.SetProperty(EngineEntityProps.GRAVITY, 0.5f);
        coin.SetProperty(EngineEntityProps.FRICTION, 0.05f);
        var bucket = new ArmorDefinition("test", "bucket", [new("main", Walker.Head, new Vector3(20, 20, 20), new Vector3(0, 40, 0), default)]);
        bucket.SetProperty(EngineArmorProps.MAX_HEALTH, 50f);

        var fast = new RechargeDefinition("test", "fast");
        fast.SetProperty(EngineRechargeProps.START_MAX_RECHARGE, 60);
        fast.SetProperty(EngineRechargeProps.MAX_RECHARGE, 120);
        var wall = new SeedDefinition("test", "wall");
        wall.SetProperty(EngineSeedProps.RECHARGE_ID, fast.GetID());
        wall.SetProperty(EngineSeedProps.COST, 30f);

        var stage = new TestStage(stageID.Path, null, definition => new Siege(definition));
        stage.SetStartEnergy(100);
        return new TestGame(
            new TestEntity("shooter", EntityTypes.PLANT, rooted, new Shooter()), new TestEntity("wall", EntityTypes.PLANT, rooted),
            new TestEntity("walker", EntityTypes.ENEMY, new Walker()), shot, coin, bucket,
            new DrummedBuff(), new ChilledBuff(), new RainBuff(), new DiscountBuff(),
            new SeedDefinition("test", "shooter"), wall, fast, stage);
    }
}
