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
    private readonly Vector2Int screenSize = Camera.ScreenSize;

    public void Dispose() => Camera.ScreenSize = screenSize;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WithoutAGraphicsCardTheGameStandsStill(bool comesBack)
    {
        var game = loop.Tree.AddRoot("scene").Add(new ShortGame(loop));
        var asked = 0;
        Screen.InWindow(loop.Input, window =>
        {
            using var device = new GraphicsDevice(new FailingContext(window.Context, ComesBack));
            using var renderer = new SceneRenderer(device);
            using var sound = new AudioOutput(new());
            var lines = LogLines.About("graphics card", () => loop.Run(window, renderer, sound));
            Assert.Equal(comesBack ? 2 : 1, lines.Count);
        });
        // The second frame was the last that could be shown.
        Assert.Equal(comesBack ? (5, 3) : (2, 3), (game.Frames, asked));

        bool ComesBack()
        {
            Assert.Equal(2, game.Frames);
            if (++asked == 3 && !comesBack)
                loop.Input.Quit();
            return asked == 3 && comesBack;
        }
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
