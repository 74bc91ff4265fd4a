namespace Lumo.Platform.Graphics;

public static partial class SpriteDrawing
{
    /// <summary>
    /// Stretches a picture over an area while its margins keep their size. Unit is the length of a scene pixel in the matrix's
    /// space: 0.01 in the scene, 1 in the interface. Margins that do not fit shrink together.
    /// </summary>
    public static void DrawSliced(this SpriteBatch batch, Sprite sprite, in Matrix3x2 place, SpriteStyle style, Rect area, float unit, bool fillCentre = true)
    {
        if (sprite.Texture is not { } texture)
            return;
        style.Page = sprite.Page;
        var b = sprite.Border;
        var shrinkX = Math.Min(1, area.Width / Math.Max(1e-5f, (b.X + b.Z) * unit));
        var shrinkY = Math.Min(1, area.Height / Math.Max(1e-5f, (b.Y + b.W) * unit));
        ReadOnlySpan<float> x = [area.X, area.X + b.X * unit * shrinkX, area.XMax - b.Z * unit * shrinkX, area.XMax];
        ReadOnlySpan<float> y = [area.Y, area.Y + b.Y * unit * shrinkY, area.YMax - b.W * unit * shrinkY, area.YMax];
        ReadOnlySpan<ushort> u =
            [sprite.Left, Along(sprite.Left, sprite.Right, b.X / sprite.Size.X), Along(sprite.Left, sprite.Right, 1 - b.Z / sprite.Size.X), sprite.Right];
        ReadOnlySpan<ushort> v =
            [sprite.Bottom, Along(sprite.Bottom, sprite.Top, b.Y / sprite.Size.Y), Along(sprite.Bottom, sprite.Top, 1 - b.W / sprite.Size.Y), sprite.Top];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                if (x[column + 1] > x[column] && y[row + 1] > y[row] && (fillCentre || row != 1 || column != 1))
                {
                    Quad(batch.Add(texture, style), place, x[column], y[row], x[column + 1], y[row + 1],
                        u[column], v[row + 1], u[column + 1], v[row], style);
                }
            }
        }
    }

    /// <summary>Draws a part of a picture that is stretched over an area: nothing at 0, all of it at 1.</summary>
    public static void DrawFilled(this SpriteBatch batch, Sprite sprite, in Matrix3x2 place, SpriteStyle style, Rect area, FillMode mode, float amount)
    {
        if (sprite.Texture is not { } texture || amount <= 0)
            return;
        if (amount >= 1)
        {
            batch.Draw(sprite, place, style, area);
            return;
        }
        style.Page = sprite.Page;
        if (mode == FillMode.Radial)
        {
            Radial(batch, texture, sprite, place, style, area, amount);
            return;
        }
        var (left, bottom, right, top) = mode switch
        {
            FillMode.FromLeft => (0, 0, amount, 1f),
            FillMode.FromRight => (1 - amount, 0, 1f, 1f),
            FillMode.FromBottom => (0, 0, 1f, amount),
            _ => (0f, 1 - amount, 1f, 1f),
        };
        var part = Rect.FromMinMax(area.X + area.Width * left, area.Y + area.Height * bottom, area.X + area.Width * right, area.Y + area.Height * top);
        Quad(batch.Add(texture, style), place, part, Along(sprite.Left, sprite.Right, left), Along(sprite.Bottom, sprite.Top, top),
            Along(sprite.Left, sprite.Right, right), Along(sprite.Bottom, sprite.Top, bottom), style);
    }

    private static void Radial(SpriteBatch batch, Texture texture, Sprite sprite, in Matrix3x2 place, SpriteStyle style, Rect area, float amount)
    {
        // Along the edge of a square, from the middle of its top; corners lie at odd eighths.
        var from = 0f;
        while (from < amount)
        {
            var corner = from == 0 ? 0.125f : from + 0.25f;
            var to = Math.Min(corner, amount);
            var corners = batch.Add(texture, style);
            Put(ref corners[0], new(0.5f, 0.5f), place);
            Put(ref corners[1], OnSquare(from), place);
            Put(ref corners[2], OnSquare(to), place);
            corners[3] = corners[0];
            from = to;
        }

        void Put(ref SpriteVertex vertex, Vector2 share, in Matrix3x2 m) =>
            Set(ref vertex, m, area.X + area.Width * share.X, area.Y + area.Height * share.Y,
                Along(sprite.Left, sprite.Right, share.X), Along(sprite.Bottom, sprite.Top, share.Y), style);
    }

    private static Vector2 OnSquare(float turn)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
        var reach = 0.5f / Math.Max(Math.Abs(sin), Math.Abs(cos));
        return new(0.5f + sin * reach, 0.5f + cos * reach);
    }

    private static ushort Along(ushort from, ushort to, float share) => (ushort)MathF.Round(from + (to - from) * Math.Clamp(share, 0, 1));
}
