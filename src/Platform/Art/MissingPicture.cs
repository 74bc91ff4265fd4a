using Lumo.Platform.Graphics;
using SkiaSharp;

namespace Lumo.Platform.Art;

/// <summary>What stands where a picture should be: a chequered tile that nobody takes for art.</summary>
internal static class MissingPicture
{
    private const int SIZE = 64;

    public static DrawnPicture Draw(float scale)
    {
        var side = (int)MathF.Ceiling(SIZE * scale);
        var picture = new Picture(side, side);
        picture.Paint(canvas =>
        {
            canvas.Clear(SKColors.Black);
            using var paint = new SKPaint { Color = SKColors.Magenta };
            var half = side / 2f;
            canvas.DrawRect(0, 0, half, half, paint);
            canvas.DrawRect(half, half, half, half, paint);
        });
        return new("", 0, picture, new(side / 2f, side / 2f), Vector4.Zero);
    }
}
