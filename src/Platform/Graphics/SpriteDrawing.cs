using System.Runtime.CompilerServices;

namespace Lumo.Platform.Graphics;

/// <summary>What is drawn with a batch: whole pictures, stretched and partly filled ones, shapes.</summary>
public static partial class SpriteDrawing
{
    /// <summary>Draws a picture with its pivot at the origin of the matrix, whose units are scene units.</summary>
    public static void Draw(this SpriteBatch batch, Sprite sprite, in Matrix3x2 place, SpriteStyle style) =>
        batch.Draw(sprite, place, style, sprite.Bounds);

    /// <summary>Draws a picture stretched over an area of the matrix's own space.</summary>
    [SkipLocalsInit]
    public static void Draw(this SpriteBatch batch, Sprite sprite, in Matrix3x2 place, SpriteStyle style, Rect area)
    {
        if (sprite.Texture is not { } texture)
            return;
        style.Page = sprite.Page;
        if (style.Light is not (LightMode.Unlit or LightMode.Distant) && batch.Light is { HasLamps: true } light)
            Pieces(batch, texture, sprite, place, style, area, light.PieceSize);
        else
            Quad(batch.Add(texture, style), place, area, sprite.Left, sprite.Top, sprite.Right, sprite.Bottom, style);
    }

    /// <summary>Draws a picture with shader values of its own, in a call of its own.</summary>
    public static void DrawSpecial(this SpriteBatch batch, Sprite sprite, in Matrix3x2 place, SpriteStyle style, Rect area, ShaderValues values)
    {
        if (sprite.Texture is not { } texture)
            return;
        style.Page = sprite.Page;
        Quad(batch.AddSpecial(texture, style, values, sprite.Coordinates), place, area, sprite.Left, sprite.Top, sprite.Right, sprite.Bottom, style);
    }

    /// <summary>Cuts a large picture into a grid, so that its corners catch the light of the lamps.</summary>
    private static void Pieces(SpriteBatch batch, Texture texture, Sprite sprite, in Matrix3x2 place, in SpriteStyle style, Rect area, float size)
    {
        var across = Count(area.Width * (Math.Abs(place.M11) + Math.Abs(place.M12)) / size);
        var up = Count(area.Height * (Math.Abs(place.M21) + Math.Abs(place.M22)) / size);
        for (var row = 0; row < up; row++)
        {
            for (var column = 0; column < across; column++)
            {
                float left = (float)column / across, right = (column + 1f) / across, low = (float)row / up, high = (row + 1f) / up;
                Quad(batch.Add(texture, style), place,
                    area.X + area.Width * left, area.Y + area.Height * low, area.X + area.Width * right, area.Y + area.Height * high,
                    Along(sprite.Left, sprite.Right, left), Along(sprite.Bottom, sprite.Top, high),
                    Along(sprite.Left, sprite.Right, right), Along(sprite.Bottom, sprite.Top, low), style);
            }
        }

        static int Count(float pieces) => Math.Clamp((int)MathF.Ceiling(pieces), 1, 48);
    }

    internal static void Quad(Span<SpriteVertex> corners, in Matrix3x2 place, Rect area, ushort left, ushort top, ushort right, ushort bottom,
        in SpriteStyle style) => Quad(corners, place, area.X, area.Y, area.XMax, area.YMax, left, top, right, bottom, style);

    /// <summary>Pieces that share an edge are given the same numbers for it, and get the same corners, to the last bit: else some cards leave a gap.</summary>
    private static void Quad(Span<SpriteVertex> corners, in Matrix3x2 place, float xMin, float yMin, float xMax, float yMax,
        ushort left, ushort top, ushort right, ushort bottom, in SpriteStyle style)
    {
        Set(ref corners[3], place, xMin, yMax, left, top, style);
        Set(ref corners[2], place, xMax, yMax, right, top, style);
        Set(ref corners[1], place, xMax, yMin, right, bottom, style);
        Set(ref corners[0], place, xMin, yMin, left, bottom, style);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static void Set(ref SpriteVertex corner, in Matrix3x2 place, float x, float y, ushort u, ushort v, in SpriteStyle style) =>
        Set(ref corner, x * place.M11 + y * place.M21 + place.M31, x * place.M12 + y * place.M22 + place.M32, u, v, style);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static void Set(ref SpriteVertex corner, float x, float y, ushort u, ushort v, in SpriteStyle style)
    {
        corner.X = x;
        corner.Y = y;
        corner.U = u;
        corner.V = v;
        corner.Style = style;
    }
}
