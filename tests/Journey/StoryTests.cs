namespace Lumo.Journey.Tests;

/// <summary>The whole story, from the first start to the last good night.</summary>
public sealed class StoryTests
{
    [Fact]
    public void A_newcomer_plays_the_story_to_its_end()
    {
        using var game = new Game();
        new Story(game).Play();
        Assert.Equal([], game.Complaints);
    }
}
