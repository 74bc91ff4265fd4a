using System.Globalization;
using Lumo.Platform.Graphics;

namespace Lumo.Bench.Frames;

/// <summary>
/// What a frame takes, and what some thousand bare sprites take that are drawn by turns with it. Their ratio is the same on a slow machine, and
/// on one that has much else to do.
/// </summary>
internal readonly record struct FrameTime(double Milliseconds, double OfSprites)
{
    private const int SPRITES = 3000, SIZE = 64;
    private const int ROUNDS = 15, WARMUP = 5;

    /// <summary>A frame may take this share of their time.</summary>
    private const double SHARE = 0.75;

    public Line Line => Line.AtMost(SHARE * OfSprites);

    /// <summary>The card draws while the next frame is being made, as in the game: so several frames are timed together.</summary>
    public static FrameTime Measure(GraphicsDevice device, int frames, Action draw)
    {
        using var sprites = new PlainSprites(device, SIZE);
        var (own, bare) = (new double[ROUNDS], new double[ROUNDS]);
        for (var round = -WARMUP; round < ROUNDS; round++)
        {
            var time = Clock.Time(() =>
            {
                draw();
                device.Finish();
            });
            var other = Clock.Time(() => sprites.Draw(SPRITES, SpriteStyle.Plain));
            if (round >= 0)
                (own[round], bare[round]) = (time / frames, other);
        }
        return new(own.Order().ElementAt(ROUNDS / 2), bare.Order().ElementAt(ROUNDS / 2));
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Milliseconds} {OfSprites}");

    public static FrameTime Parse(string text)
    {
        var numbers = Array.ConvertAll(text.Split(' '), static number => double.Parse(number, CultureInfo.InvariantCulture));
        return new(numbers[0], numbers[1]);
    }
}
