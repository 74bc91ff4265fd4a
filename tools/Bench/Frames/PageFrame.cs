using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Bench.Frames;

/// <summary>A frame of the page that shows every widget over the garden: all of it, or what it costs without drawing.</summary>
internal sealed class PageFrame(bool draws) : Measurement
{
    private const int WIDTH = 1280, HEIGHT = 720;
    private const int TOGETHER = 20;

    private FrameTime time;

    public override string Name => $"a frame of a full page{(draws ? "" : ", before it is drawn")}";
    public override string Unit => "ms";
    public override Line? Line => draws ? time.Line : Line.AtMost(2);

    public override double Measure()
    {
        using var context = SdlGraphicsContext.CreateOffscreen(WIDTH, HEIGHT);
        using var device = new GraphicsDevice(context);
        Camera.ScreenSize = new(WIDTH, HEIGHT);
        using var art = GameContent.LoadArt(HEIGHT);
        art.Upload(device);
        using var renderer = new SceneRenderer(device);
        var tree = new SceneTree();
        tree.AddRoot(GameContent.LoadTemplates(art).Create("pages/widgets"));
        if (!draws)
            return Clock.Median(() => Play(static () => { }), rounds: 9, warmup: 3) / TOGETHER;
        time = FrameTime.Measure(device, TOGETHER, () => Play(() => renderer.Draw(tree.Roots)));
        return time.Milliseconds;

        void Play(Action draw)
        {
            for (var i = 0; i < TOGETHER; i++)
            {
                tree.Update(1 / 60f);
                draw();
            }
        }
    }
}
