using Lumo.Platform.Graphics;

namespace Lumo.Bench.Frames;

/// <summary>How many sprites of a size can be drawn at 60 frames a second.</summary>
internal sealed class SpritesInAFrame(int size, bool effects) : Measurement
{
    public override string Name => $"{size} px sprites{(effects ? " with effects" : "")} in a frame at 60 a second";
    public override string Unit => "sprites";

    public override double Measure()
    {
        using var context = SdlGraphicsContext.CreateOffscreen(1280, 720);
        using var device = new GraphicsDevice(context);
        using var sprites = new PlainSprites(device, size);
        var style = SpriteStyle.Plain;
        if (effects)
            style.Offset = new(0.1f, 0, 0);
        // From a guess towards as many as fill the frame, since a frame costs something without any sprite too.
        double count = 8_000_000 / (size * size + 300);
        for (var round = 0; round < 3; round++)
            count *= 1000 / 60.0 / Clock.Median(() => sprites.Draw((int)count, style));
        return count;
    }
}
