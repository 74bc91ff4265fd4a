/*
 * Runs the whole loop in a real window with renderer and sound, which GameLoop.Run drives until
 * something quits it. One test takes the graphics card away through a FailingContext and checks
 * that the scene waits. The other changes the window size and checks at which scale the art ends
 * up. Both end the loop from inside, through a component, a callback or a frame handler, because
 * Run would otherwise not return.
 */
using Lumo.Platform.Art;
using Lumo.Platform.Graphics;
using Lumo.Platform.Input;
using Lumo.Platform.Loop;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;
using Lumo.Platform.Tests.Graphics;

namespace Lumo.Platform.Tests.Loop;

/// <summary>The game in its window. They run alone, as there is one size of the screen for all cameras.</summary>
[CollectionDefinition(nameof(RunningLoopTests), DisableParallelization = true)]
[Collection(nameof(RunningLoopTests))]
public sealed class RunningLoopTests : IDisposable
{
    private readonly GameLoop loop = new(new SceneTree(), new InputState());
    /// <summary>
    /// Camera.ScreenSize is static and the running loop changes it. The value is taken before each
    /// test, and Dispose puts it back for the tests that follow.
    /// </summary>
    private readonly Vector2Int screenSize = Camera.ScreenSize;

    public void Dispose() => Camera.ScreenSize = screenSize;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Without_a_graphics_card_the_game_stands_still(bool comesBack)
    {
        var game = loop.Tree.AddRoot("scene").Add(new ShortGame(loop));
        var asked = 0;
        Screen.InWindow(loop.Input, window =>
        {
            using var device = new GraphicsDevice(new FailingContext(window.Context, ComesBack));
            using var renderer = new SceneRenderer(device);
            using var sound = new AudioOutput(new());
            // The loss is logged once, and the return once more, which makes two lines if the card
            // comes back and one if it does not.
            var lines = LogLines.About("graphics card", () => loop.Run(window, renderer, sound));
            Assert.Equal(comesBack ? 2 : 1, lines.Count);
        });
        // The second frame was the last that could be shown.
        Assert.Equal(comesBack ? (5, 3) : (2, 3), (game.Frames, asked));

        // Answers whether the card is back. The scene must still be at frame 2 each time it is
        // asked. The third answer either is yes, after which the game plays on to frame 5, or
        // comes with a request to quit, which must work even while nothing can be drawn.
        bool ComesBack()
        {
            Assert.Equal(2, game.Frames);
            if (++asked == 3 && !comesBack)
                loop.Input.Quit();
            return asked == 3 && comesBack;
        }
    }

    /// <summary>
    /// The first number is how long the window stays at 1920 by 1080 before it shrinks to 800 by
    /// 600. After 0.3 seconds the large size has not lasted long enough to count; with 30 it has,
    /// and the art is sharpened to 1.8.
    /// </summary>
    [Theory]
    [InlineData(0.3f, 1.2f)]
    [InlineData(30, 1.8f)]
    public void Pictures_follow_a_window_that_keeps_its_size(float seconds, float scale)
    {
        var folder = Directory.CreateTempSubdirectory("art");
        File.WriteAllText(Path.Combine(folder.FullName, "style.xml"), "<style><colour name=\"red\" base=\"#FF0000\" /></style>");
        File.WriteAllText(Path.Combine(folder.FullName, "dot.svg"),
            "<svg xmlns=\"http://www.w3.org/2000/svg\"><rect class=\"fill red\" width=\"20\" height=\"20\" /></svg>");
        Screen.InWindow(loop.Input, window =>
        {
            using var device = new GraphicsDevice(window.Context);
            using var renderer = new SceneRenderer(device);
            using var sound = new AudioOutput(new());
            using var art = ArtLibrary.Load(new(folder.FullName), Sharpener.Scales[0], null);
            art.Upload(device);
            // Handlers run in the order they were added, so the one below sees the scale as the
            // Sharpener left it in the same frame. The task is already finished, so no loading
            // time enters the measurement.
            loop.FrameBegins += new Sharpener(Task.FromResult(art)).Update;
            var passed = 0f;
            loop.FrameBegins += (size, time) =>
            {
                passed += time;
                // The size check stops the request from being repeated once the smaller window is
                // reported.
                if (passed > seconds && size.Y == 1080)
                    window.DisplayMode = new(800, 600, 60);
                // Long enough for a change that should not come.
                if (art.Scale != Sharpener.Scales[0] || passed > seconds + 2)
                    loop.Quit();
            };
            window.DisplayMode = new(1920, 1080, 60);
            loop.Run(window, renderer, sound);
            Assert.Equal(scale, art.Scale, 0.001f);
        });
        folder.Delete(true);
    }

    private sealed class ShortGame(GameLoop loop) : Component
    {
        public int Frames { get; private set; }

        protected override void OnFrame(float deltaTime)
        {
            if (++Frames == 5)
                loop.Quit();
        }
    }
}
