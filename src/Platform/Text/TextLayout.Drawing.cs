using Lumo.Platform.Fonts;
using Lumo.Platform.Graphics;

namespace Lumo.Platform.Text;

public sealed partial class TextLayout
{
    /// <summary>
    /// Draws it through a matrix from its box's space. Tint is the colour of what tags leave plain; of it, coloured parts and
    /// pictures take only the alpha. Density is pixels for each unit, and count how many characters are shown yet.
    /// </summary>
    public void Draw(SpriteBatch batch, GlyphPages pages, in Matrix3x2 place, SpriteStyle style, Color tint, float density, int count = int.MaxValue,
        TextOutline? outline = null)
    {
        count = Math.Min(count, characters.Length);
        if (outline is { Width: > 0 } edge)
        {
            style.Tint = edge.Color with { A = edge.Color.A * tint.A };
            DrawCharacters(batch, pages, place, style, null, density, count, edge.Width);
        }
        DrawUnderlines(batch, place, style, tint, density, count);
        DrawCharacters(batch, pages, place, style, tint, density, count, 0);
    }

    /// <summary>Without a tint the style's own colour holds for all.</summary>
    private void DrawCharacters(
        SpriteBatch batch, GlyphPages pages, in Matrix3x2 place, SpriteStyle style, Color? tint, float density, int count, float outline)
    {
        var format = text.Format;
        for (var i = 0; i < count; i++)
        {
            if (!characters[i].IsShown)
                continue;
            ref readonly var piece = ref text.Pieces[i];
            if (tint is { } plain)
                style.Tint = piece.Kind == PieceKind.Sprite ? Color.White with { A = plain.A } : Mix(piece.Style.Color, plain);
            if (piece.Kind == PieceKind.Character)
            {
                var pen = new Vector2(characters[i].Box.X, lines[characters[i].Line].BaseLine);
                pages.Draw(batch, format.Font, piece.Glyph, Size, format.IsBold || piece.Style.IsBold, pen, place, style, density, outline);
            }
            else if (piece.Sprite is { } sprite && outline == 0)
            {
                var box = characters[i].Box;
                batch.Draw(sprite.Sprite, place, style, box with { Width = box.Height * sprite.Aspect });
            }
        }
        DrawDots(batch, pages, place, style, tint, density, count, outline);
    }

    private void DrawDots(SpriteBatch batch, GlyphPages pages, in Matrix3x2 place, SpriteStyle style, Color? tint, float density, int count, float outline)
    {
        var format = text.Format;
        foreach (ref readonly var line in lines.AsSpan(0, ShownLines))
        {
            if (line.Dots is not { } x || count < line.End)
                continue;
            if (tint is { } plain)
                style.Tint = plain;
            pages.Draw(batch, format.Font, format.Font.Find('…'), Size, format.IsBold, new(x, line.BaseLine), place, style, density, outline);
        }
    }

    private void DrawUnderlines(SpriteBatch batch, in Matrix3x2 place, SpriteStyle style, Color tint, float density, int count)
    {
        var thickness = Math.Max(1 / density, Size * 0.06f);
        for (var i = 0; i < count; i++)
        {
            var first = text.Pieces[i].Style;
            if (!first.IsUnderlined || !characters[i].IsShown)
                continue;
            var start = i;
            while (i + 1 < count && characters[i + 1].IsShown && characters[i + 1].Line == characters[start].Line
                && text.Pieces[i + 1].Style is { IsUnderlined: true } next && next.Color == first.Color)
                i++;
            style.Tint = Mix(first.Color, tint);
            float x = characters[start].Box.X, y = lines[characters[start].Line].BaseLine - Size * 0.16f;
            batch.Draw(batch.White, place, style, new(x, y, characters[i].Box.XMax - x, thickness));
        }
    }

    private static Color Mix(TextColor? own, Color tint) => own?.Beside(tint) is { } color ? color with { A = color.A * tint.A } : tint;
}
