using System.Diagnostics;
using Lumo.Platform.Graphics;

namespace Lumo.Bench;

/// <summary>How much can be drawn at 60 frames a second on this machine.</summary>
internal static class Frames
{
    private const int Width = 1280, Height = 720;

    public static void Measure()
    {
        using var context = SdlGraphicsContext.CreateOffscreen(Width, Height);
        using var device = new GraphicsDevice(context);
        using var batch = new SpriteBatch(device);
        using var target = device.CreateTarget(Width, Height);
        using var texture = device.CreateTexture(512, 512, pages: 4);
        device.Target = target;
        Console.WriteLine($"Sprites a frame at 60 frames a second, {Width}x{Height}, {device.Name}");
        Console.WriteLine("  size   plain   with effects");
        foreach (var size in (int[])[4, 32, 64, 128])
            Console.WriteLine($"  {size,4} {Count(false, size),7} {Count(true, size),14}");

        int Count(bool effects, int size)
        {
            var style = SpriteStyle.Plain;
            if (effects)
                style.Offset = new(0.1f, 0, 0);
            var sprite = new Sprite("", texture, new(10, 10, size, size), new(0.5f, 0.5f));
            // From a guess towards as many as fill the frame, since a frame costs something without any sprite too.
            double count = 8_000_000 / (size * size + 300);
            for (var round = 0; round < 3; round++)
                count *= 1000 / 60.0 / Median(() => Draw(sprite, style, (int)count));
            return (int)count;
        }

        void Draw(Sprite sprite, SpriteStyle style, int count)
        {
            var random = new Random(1);
            device.Clear(Color.Black);
            batch.Begin(Matrix3x2.CreateScale(2f / Width, 2f / Height));
            for (var i = 0; i < count; i++)
            {
                style.Page = i & 3;
                batch.Draw(sprite, Matrix3x2.CreateScale(100) * Matrix3x2.CreateTranslation(random.Next(-600, 600), random.Next(-320, 320)), style);
            }
            batch.Flush();
            device.Finish();
        }
    }

    private static double Median(Action frame)
    {
        for (var i = 0; i < 5; i++)
            frame();
        var times = new double[15];
        for (var i = 0; i < times.Length; i++)
        {
            var start = Stopwatch.GetTimestamp();
            frame();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        return times.Order().ElementAt(times.Length / 2);
    }
}
