using Lumo.Platform.Graphics;

namespace Lumo.Bench.Frames;

/// <summary>How many sprites of a size can be drawn at 60 frames a second.</summary>
internal sealed class SpritesInAFrame(int size, bool effects) : Measurement
{
    private const int WIDTH = 1280, HEIGHT = 720;

    public override string Name => $"{size} px sprites{(effects ? " with effects" : "")} in a frame at 60 a second";
    public override string Unit => "sprites";

    public override double Measure()
    {
        using var context = SdlGraphicsContext.CreateOffscreen(WIDTH, HEIGHT);
        using var device = new GraphicsDevice(context);
        using var batch = new SpriteBatch(device);
        using var target = device.CreateTarget(WIDTH, HEIGHT);
        using var texture = device.CreateTexture(512, 512, pages: 4);
        device.Target = target;
        var style = SpriteStyle.Plain;
        if (effects)
            style.Offset = new(0.1f, 0, 0);
        var sprite = new Sprite("", texture, new(10, 10, size, size), new(0.5f, 0.5f));
        // From a guess towards as many as fill the frame, since a frame costs something without any sprite too.
        double count = 8_000_000 / (size * size + 300);
        for (var round = 0; round < 3; round++)
            count *= 1000 / 60.0 / Clock.Median(() => Draw((int)count));
        return count;

        void Draw(int count)
        {
            var random = new Random(1);
            device.Clear(Color.Black);
            batch.Begin(Matrix3x2.CreateScale(2f / WIDTH, 2f / HEIGHT));
            for (var i = 0; i < count; i++)
            {
                style.Page = i & 3;
                batch.Draw(sprite, Matrix3x2.CreateScale(100) * Matrix3x2.CreateTranslation(random.Next(-600, 600), random.Next(-320, 320)), style);
            }
            batch.Flush();
            device.Finish();
        }
    }
}
