using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;

namespace Lumo.Bench.Frames;

/// <summary>How long a crowded battle takes to move on and to draw, with every limb in motion.</summary>
internal sealed class BattleFrame(bool night) : Measurement
{
    private const int WIDTH = 1280, HEIGHT = 720;
    private const int TOGETHER = 20;

    private FrameTime time;

    public override string Name => $"a frame of 500 figures{(night ? ", at night with lamps" : "")}";
    public override string Unit => "ms";
    public override Line? Line => time.Line;

    public override double Measure()
    {
        using var context = SdlGraphicsContext.CreateOffscreen(WIDTH, HEIGHT);
        using var device = new GraphicsDevice(context);
        using var art = GameContent.LoadArt(HEIGHT);
        art.Upload(device);
        using var target = device.CreateTarget(WIDTH, HEIGHT);
        using var renderer = new SceneRenderer(device);
        var crowd = new FigureCrowd(art, target);
        if (night)
            ShaderValues.Global.SetColor("_LightGlobal", new(0.45f, 0.45f, 0.75f));
        time = FrameTime.Measure(device, TOGETHER, () =>
        {
            for (var i = 0; i < TOGETHER; i++)
            {
                crowd.Tree.Update(1 / 60f);
                renderer.Draw(crowd.Tree.Roots);
            }
        });
        ShaderValues.Global.Clear();
        return time.Milliseconds;
    }
}
