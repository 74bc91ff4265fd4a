using Lumo.Platform.Graphics;
using SkiaSharp;

namespace Lumo.Platform.Art;

/// <summary>A picture whose place and size are known, but of which no pixel was inked yet: that takes nearly all the time.</summary>
internal sealed record Sketch(string Name, int Index, Vector2Int Size, Vector2 Joint, Vector4 Border, float Scale, SKPicture Strokes) : IDisposable
{
    public Picture Ink()
    {
        var picture = new Picture(Size.X, Size.Y);
        picture.Paint(canvas =>
        {
            canvas.Translate(Joint.X, Joint.Y);
            canvas.Scale(Scale);
            canvas.DrawPicture(Strokes);
        });
        return picture;
    }

    public void Dispose() => Strokes.Dispose();
}
