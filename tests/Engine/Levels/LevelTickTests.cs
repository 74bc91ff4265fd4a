namespace Lumo.Engine.Tests.Levels;

public class LevelTickTests
{
    private static readonly NamespaceID stageID = new("test", "rules");

    [Fact]
    public void A_tick_goes_through_the_level_in_a_fixed_order()
    {
        var steps = new List<string>();
        var behaviour = new TestBehaviour("step") { UpdateAction = entity => steps.Add($"entity {entity.ID}") };
        var entity = new TestEntity("walker", EntityTypes.ENEMY, behaviour);
        var stage = new TestStage(
            stageID.Path, _ => steps.Add("stage"), definition => new StepBehaviour(definition) { UpdateAction = _ => steps.Add("stage behaviour") });
        var card = new StepSeed("card") { UpdateAction = (pack, speed) => steps.Add($"{pack} at {speed}") };
        var level = new TestGame(entity, stage, card).CreateLevel(stage: stageID);
        level.AddComponent(new StepComponent(level, "sound") { UpdateAction = () => steps.Add("component") });
        level.AddTrigger(LevelCallbacks.POST_LEVEL_UPDATE, (args, _) => steps.Add($"trigger at {args.level.GetLevelTime()}"));
        level.SetSeedSlotCount(1);
        level.InsertSeedPackAt(0, level.CreateSeedPack(card.GetID())!);
        level.AddConveyorSeedPack(card.GetID());
        level.SetRechargeSpeed(0.5f);
        level.Spawn(entity, default, null);
        level.Spawn(entity, default, null);

        level.Update();

        Assert.Equal(
            [
                "ClassicSeedPack_test:card at 0.5", "ConveyorSeedPack_test:card at 0.5", "component", "entity 1", "entity 2",
                "stage behaviour", "stage", "trigger at 0",
            ],
            steps);
        Assert.Equal(1, level.GetLevelTime());
    }

    [Fact]
    public void Entities_spawned_in_a_tick_wait_for_the_next_and_removed_ones_still_get_theirs()
    {
        var updated = new List<long>();
        var behaviour = new TestBehaviour("meddler");
        var definition = new TestEntity("walker", EntityTypes.ENEMY, behaviour);
        var level = new TestGame(definition).CreateLevel();
        behaviour.UpdateAction = entity =>
        {
            updated.Add(entity.ID);
            if (entity.ID != 1 || entity.GetEntityTime() > 0)
                return;
            level.FindEntityByID(2)!.Remove();
            level.Spawn(definition, default, entity);
        };
        var (first, second) = (level.Spawn(definition, default, null), level.Spawn(definition, default, null));

        level.Update();
        Assert.Equal([1, 2], updated);
        Assert.Same(second, level.FindEntityByID(2));
        Assert.False(level.EntityExists(2));
        Assert.Equal(100, second.Health);

        level.Update();
        Assert.Equal([1, 2, 1, 3], updated);
        Assert.Null(level.FindEntityByID(2));
        Assert.Same(first, level.FindEntityByID(3)!.SpawnerReference.GetEntity(level));
    }

    [Fact]
    public void Entities_and_stage_behaviours_fail_by_themselves()
    {
        var behaviour = new TestBehaviour("faulty") { UpdateAction = _ => throw new InvalidOperationException("entity") };
        var entity = new TestEntity("walker", EntityTypes.ENEMY, behaviour);
        var stageUpdates = 0;
        Func<StageDefinition, StageBehaviour> faulty = definition =>
            new StepBehaviour(definition) { UpdateAction = _ => throw new InvalidOperationException("stage") };
        var level = new TestGame(entity, new TestStage(stageID.Path, _ => stageUpdates++, faulty, faulty)).CreateLevel(stage: stageID);
        level.Spawn(entity, default, null);

        var errors = LogEntries.During(level.Update);

        Assert.Collection(
            errors,
            error => Assert.StartsWith("更新实体时出现错误：System.InvalidOperationException: entity", error),
            error => Assert.Matches("^关卡行为.*在执行Update时出现错误：System.InvalidOperationException: stage", error),
            error => Assert.Matches("^关卡行为.*在执行Update时出现错误：System.InvalidOperationException: stage", error));
        Assert.Equal(1, stageUpdates);
        Assert.Equal(1, level.GetLevelTime());
    }

    [Fact]
    public void Any_other_error_ends_the_tick_and_time_stands_still()
    {
        var updates = 0;
        var behaviour = new TestBehaviour("counting") { UpdateAction = _ => updates++ };
        var entity = new TestEntity("walker", EntityTypes.ENEMY, behaviour);
        var level = new TestGame(entity).CreateLevel();
        level.Spawn(entity, default, null);
        var component = new StepComponent(level, "sound") { UpdateAction = () => throw new InvalidOperationException() };
        level.AddComponent(component);

        Assert.Throws<InvalidOperationException>(level.Update);
        Assert.Equal((0, 0), (updates, level.GetLevelTime()));

        component.UpdateAction = null;
        level.Update();
        Assert.Equal((1, 1), (updates, level.GetLevelTime()));
    }

    [Fact]
    public void A_steady_tick_allocates_nothing()
    {
        var slow = new RechargeDefinition("test", "slow");
        slow.SetProperty(EngineRechargeProps.MAX_RECHARGE, int.MaxValue);
        var card = new StepSeed("card");
        card.SetProperty(EngineSeedProps.RECHARGE_ID, slow.GetID());
        var walker = new TestEntity("walker", EntityTypes.ENEMY);
        var level = new TestGame(
            slow, card, walker, new TestStage(stageID.Path, null, definition => new StepBehaviour(definition))).CreateLevel(stage: stageID);
        level.AddComponent(new StepComponent(level, "sound"));
        level.SetSeedSlotCount(2);
        level.InsertSeedPackAt(0, level.CreateSeedPack(card.GetID())!);
        level.AddConveyorSeedPack(card.GetID());
        var entity = level.Spawn("walker");
        entity.Velocity = new Vector3(0.01f, 0, 0);
        level.AddEnergyDelayed(entity, 5);

        Assert.Equal(0, Allocations.Of(level.Update));
    }

    [Fact]
    public void The_order_of_draws_is_fixed()
    {
        var level = new TestGame().CreateLevel(seed: 7);
        var source = new RandomGenerator(7);
        var derived = Enumerable.Range(0, 6).Select(_ => new RandomGenerator(source.Next())).ToArray();

        Assert.Equal(derived[0].Next(), level.NewEntitySeed());
        Assert.Equal(derived[2].Next(), level.GetRoundRNG().Next());
        Assert.Equal(derived[3].Next(), level.GetSpawnRNG().Next());
        Assert.Equal(derived[4].Next(), level.GetConveyorRNG().Next());
        Assert.Equal(new RandomGenerator(source.Next()).Next(), level.CreateRNG().Next());
    }

    [Fact]
    public void Seed_0_stands_for_a_seed_by_chance()
    {
        var first = new TestGame().CreateLevel(seed: 0);
        var second = new TestGame().CreateLevel(seed: first.Seed);
        Assert.NotEqual(0, first.Seed);
        Assert.Equal(first.NewEntitySeed(), second.NewEntitySeed());
    }

    [Fact]
    public void A_disposed_level_takes_its_triggers_along()
    {
        var game = new TestGame();
        var level = game.CreateLevel();
        var runs = 0;
        level.AddTrigger(LevelCallbacks.POST_LEVEL_CLEAR, (_, _) => runs++);
        level.Clear();
        level.Dispose();
        level.Clear();
        Assert.Equal(1, runs);
    }
}
