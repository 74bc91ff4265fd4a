namespace Lumo.Battles.Tests;

/// <summary>A few days of the later chapters, for what only they have: water and fliers, a boss, and games of another kind.</summary>
public class ChapterTests
{
    [Theory]
    [InlineData("dream_6")]
    [InlineData("dream_7")]
    [InlineData("castle_7")]
    [InlineData("palace_6")]
    public void Alert_player_wins(string name)
    {
        var outcome = Match.Play(VanillaStageID.Get(name), 1, Plan.Alert);
        Assert.True(outcome.Won, $"{outcome.Winner} won.");
    }
}
