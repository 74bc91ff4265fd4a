namespace Lumo.Engine.Tests.Levels;

/// <summary>Energy, progress and properties of a level.</summary>
public class LevelRulesTests
{
    private static readonly NamespaceID stageID = new("test", "rules");

    [Fact]
    public void Energy_stays_within_its_limits()
    {
        var coin = new TestEntity("coin", EntityTypes.PICKUP);
        var level = new TestGame(coin).CreateLevel();
        var (first, second) = (level.Spawn(coin, default, null), level.Spawn(coin, default, null));
        level.SetEnergy(9980);
        level.AddEnergyDelayed(first, 50);
        level.AddEnergyDelayed(second, 0);
        Assert.Equal((9990, 10), (level.Energy, level.GetDelayedEnergy()));

        first.Remove();
        Assert.Equal(10, level.GetDelayedEnergy());
        level.Update();
        Assert.Equal((9990, 0), (level.Energy, level.GetDelayedEnergy()));
        level.AddEnergy(-10000);
        Assert.Equal(0, level.Energy);
    }

    [Fact]
    public void Lanes_are_dealt_like_cards()
    {
        var level = new TestGame().CreateLevel();
        Assert.Equal(-1, level.GetRandomEnemySpawnLane([]));
        Assert.Equal([0, 1, 2, 3, 4], Enumerable.Range(0, 5).Select(_ => level.GetRandomEnemySpawnLane()).Order());

        // All have been used, whichever set they were used for.
        var next = level.GetRandomEnemySpawnLane([1, 2]);
        Assert.Equal(3 - next, level.GetRandomEnemySpawnLane([1, 2]));
    }

    [Theory]
    [InlineData(0, false, false)]
    [InlineData(10, true, false)]
    [InlineData(15, false, false)]
    [InlineData(30, true, true)]
    public void Every_tenth_wave_is_huge(int wave, bool huge, bool final)
    {
        var stage = new TestStage(stageID.Path);
        stage.SetProperty(EngineStageProps.TOTAL_FLAGS, 3);
        var level = new TestGame(stage).CreateLevel(stage: stageID);
        Assert.Equal((huge, final), (level.IsHugeWave(wave), level.IsFinalWave(wave)));
    }

    [Fact]
    public void The_end_of_a_game_reaches_triggers_of_its_kind()
    {
        var level = new TestGame().CreateLevel();
        var heard = new List<string>();
        level.OnGameOver += (type, killer, message) => heard.Add($"host {type} {message}");
        level.AddTrigger(LevelCallbacks.POST_GAME_OVER, (args, _) => heard.Add($"trigger {args.type}"), filter: 1);
        level.GameOver(0, null, "eaten");
        level.GameOver(1, null, null);
        Assert.Equal(["host 0 eaten", "host 1 ", "trigger 1"], heard);
    }

    [Fact]
    public void A_property_is_the_levels_own_then_the_stages_then_the_areas()
    {
        var stage = new TestStage(stageID.Path, null, definition =>
        {
            var behaviour = new StepBehaviour(definition);
            behaviour.AddModifier(new FloatModifier(EngineLevelProps.START_ENERGY, NumberOperator.Multiply, 2f, 0));
            return behaviour;
        });
        stage.SetStartEnergy(50);
        var game = new TestGame(stage);
        game.Content.GetAreaDefinition(TestGame.LAWN)!.SetProperty(EngineLevelProps.START_ENERGY, 25f);

        var level = game.CreateLevel(stage: stageID);
        Assert.Equal((100, 100), (level.Energy, level.GetStartEnergy()));
        level.ChangeStage(TestGame.PEACE);
        Assert.Equal(25, level.GetStartEnergy());
        level.SetStartEnergy(10);
        level.ChangeStage(stageID);
        Assert.Equal((20, 10), (level.GetStartEnergy(), level.GetProperty(EngineLevelProps.START_ENERGY, ignoreBuffs: true)));

        var errors = LogEntries.During(() => level.ChangeStage(new NamespaceID("test", "nowhere")));
        Assert.Equal(["Trying to set a missing stage definition test:nowhere to the LevelEngine."], errors);
        Assert.Equal(stageID, level.StageID);
    }
}
