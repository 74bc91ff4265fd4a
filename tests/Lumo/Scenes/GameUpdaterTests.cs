/*
 * Runs a game's scene tree with frames of chosen length and lets a small level count what reaches
 * it: logic ticks of a thirtieth of a second, and frame updates with the time they were given.
 */
namespace Lumo.Tests.Scenes;

public sealed class GameUpdaterTests : IDisposable
{
    private readonly RunningGame game = new();
    private readonly Level level = new();

    public GameUpdaterTests() => game.Main.GameUpdater.Level = level;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_second_of_short_frames_has_thirty_ticks()
    {
        // 1.01 seconds in all, so rounding in the summed floats cannot hold back the thirtieth
        // tick.
        for (var i = 0; i < 101; i++)
            game.Tree.Update(0.01f);
        Assert.Equal((30, 101), (level.Ticks, level.Frames.Count));
    }

    [Fact]
    public void A_long_frame_slows_the_game_down()
    {
        game.Tree.Update(0.5f);
        Assert.Equal((1, 1 / 30f), (level.Ticks, level.Frames.Single()));
    }

    [Fact]
    public void A_level_that_ends_in_a_tick_gets_no_more()
    {
        // Half a second is worth 15 ticks, yet the level's end in the second must stop both
        // further ticks and the frame update.
        game.Main.GameUpdater.MaxUpdateTimePerFrame = 5;
        level.EndsAfter = 2;
        game.Tree.Update(0.5f);
        Assert.Equal((2, 0), (level.Ticks, level.Frames.Count));
    }

    private sealed class Level : IPlayedLevel
    {
        public int Ticks { get; private set; }
        public int EndsAfter { get; set; } = int.MaxValue;
        public List<float> Frames { get; } = [];
        public bool IsDestroyed => Ticks >= EndsAfter;

        public void UpdateLogic() => Ticks++;
        public void UpdateFrame(float deltaTime) => Frames.Add(deltaTime);
    }
}
