namespace Lumo.Battles.Tests;

/// <summary>The beginning of the game is neither too hard for a player who answers what comes nor too easy for one who sleeps.</summary>
public class StageTests
{
    private const int SEEDS = 2;

    public static IEnumerable<TheoryDataRow<string>> Stages => Match.Beginning.Select(static stage => new TheoryDataRow<string>(stage.Path));

    [Theory]
    [MemberData(nameof(Stages))]
    public void Alert_player_wins_and_idle_one_loses(string name)
    {
        var stage = VanillaStageID.Get(name);
        for (var seed = 1; seed <= SEEDS; seed++)
            Assert.True(Match.Play(stage, seed, Plan.Alert).Won, $"Seed {seed} was lost.");
        Assert.False(Match.Play(stage, 1, careful: false).Won);
    }

    [Theory]
    [InlineData(VanillaStageNames.halloween6)]
    [InlineData(VanillaStageNames.halloween11)]
    public void Night_of_its_own_kind_can_be_won(string name)
    {
        Assert.True(Match.Play(VanillaStageID.Get(name), 1, Plan.Alert).Won);
        Assert.False(Match.Play(VanillaStageID.Get(name), 1, careful: false).Won);
    }

    [Theory]
    [InlineData(5, VanillaStrings.DEATH_MESSAGE_LESSON_LOST)]
    [InlineData(14, VanillaStrings.DEATH_MESSAGE_MINE_LESSON_LOST)]
    public void Whoever_loses_a_lesson_is_told_what_its_step_was_about(int step, string advice)
    {
        var level = new StageGame(VanillaStageID.tutorial, 1).Level;
        string? told = null;
        level.OnGameOver += (_, _, message) => told = message;
        ((TutorialStageBase)level.StageDefinition).StartState(level, step);
        level.Spawn(VanillaEnemyID.zombie, level.GetEntityGridPosition(0, 2) with { X = 0 }, null);
        level.Update();
        Assert.Equal(advice, told);
    }

    [Fact]
    public void Trigger_lesson_leads_to_its_night()
    {
        const int LONGEST = 1800;
        var game = new StageGame(VanillaStageID.triggerTutorial, 1);
        var gardener = new Gardener(game);
        for (var i = 0; i < LONGEST && game.Level.StageID != VanillaStageID.halloween7; i++)
        {
            gardener.Act();
            game.Tick();
        }
        Assert.Equal(VanillaStageID.halloween7, game.Level.StageID);
    }

    [Fact]
    public void Trigger_lesson_shows_the_card_again_that_was_put_away()
    {
        var game = new StageGame(VanillaStageID.triggerTutorial, 1);
        game.Tick();
        Assert.Equal(0, game.Battle.UI.Hint);
        game.Battle.Player.PressCard(0);
        game.Tick();
        Assert.Null(game.Battle.UI.Hint);
        game.Battle.Player.RightClick();
        game.Tick();
        Assert.Equal(0, game.Battle.UI.Hint);
    }
}
