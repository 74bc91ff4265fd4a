using Lumo.Platform.Art;
using Lumo.Platform.Graphics;
using SkiaSharp;

namespace Lumo.Platform.Fonts;

/// <summary>
/// Characters as pictures, made when they are first drawn and kept in a texture. Fill and outline are separate white pictures,
/// so that any colour fits.
/// </summary>
public sealed class GlyphPages : IDisposable
{
    private const int PAGE_SIZE = ArtLibrary.PAGE_SIZE;
    private const int MOST_PAGES = 3;
    private const int GAP = 1;
    private const float ALMOST_UPRIGHT = 1e-4f;

    private readonly GraphicsDevice device;
    private readonly Dictionary<Key, Cell> cells = [];
    private Texture texture;
    private SkylinePacker packer = new(PAGE_SIZE);
    private int page;

    public GlyphPages(GraphicsDevice device)
    {
        this.device = device;
        texture = device.CreateTexture(PAGE_SIZE, PAGE_SIZE);
        device.Renewed += Clear;
    }

    /// <summary>Pictures made so far, for measuring.</summary>
    public int Count => cells.Count;

    /// <summary>
    /// Draws a run with the start of its base line at the origin of the matrix. Density is pixels on the surface for each unit of
    /// the matrix's space, so that characters are made at the size they show. Outline is its width in units, 0 for the fill.
    /// </summary>
    public void Draw(SpriteBatch batch, GlyphRun run, in Matrix3x2 place, SpriteStyle style, float density, float outline = 0)
    {
        foreach (var (glyph, x) in run.Glyphs)
            Draw(batch, run.Font, glyph, run.Size, run.Bold, new(x, 0), place, style, density, outline);
    }

    /// <summary>Draws one character with its pen at a place of the matrix's space.</summary>
    public void Draw(SpriteBatch batch, Font font, Glyph glyph, float size, bool bold, Vector2 at, in Matrix3x2 place, SpriteStyle style,
        float density, float outline = 0)
    {
        var key = new Key(font, glyph, Fine(size * density), Fine(outline * density), bold);
        if (!cells.TryGetValue(key, out var cell))
            cells[key] = cell = Make(batch, key);
        if (cell.Width == 0)
            return;
        float left = at.X + cell.X / density, top = at.Y - cell.Y / density;
        // Standing upright, characters keep to whole pixels and so stay sharp.
        var seen = place * batch.ToPixels;
        if (MathF.Abs(seen.M12) + MathF.Abs(seen.M21) < MathF.Abs(seen.M11) * ALMOST_UPRIGHT)
        {
            left = (MathF.Round(left * seen.M11 + seen.M31) - seen.M31) / seen.M11;
            top = (MathF.Round(top * seen.M22 + seen.M32) - seen.M32) / seen.M22;
        }
        float width = cell.Width / density, height = cell.Height / density;
        style.Page = cell.Page;
        SpriteDrawing.Quad(batch.Add(texture, style), place, new(left, top - height, width, height), cell.Left, cell.Top, cell.Right, cell.Bottom, style);
    }

    public void Dispose()
    {
        device.Renewed -= Clear;
        texture.Dispose();
    }

    /// <summary>Makes everything anew as it is needed.</summary>
    private void Clear()
    {
        cells.Clear();
        packer = new(PAGE_SIZE);
        page = 0;
    }

    private Cell Make(SpriteBatch batch, Key key)
    {
        using var path = key.Font.GetPath(key.Glyph, key.Size / 4f, key.Bold);
        if (path is null)
            return default;
        var box = path.TightBounds;
        var margin = key.Outline / 4f + 1;
        int left = (int)MathF.Floor(box.Left - margin), top = (int)MathF.Floor(box.Top - margin);
        int width = (int)MathF.Ceiling(box.Right + margin) - left, height = (int)MathF.Ceiling(box.Bottom + margin) - top;
        // With a gap all round, or what stands or stood beside it would show at its edge.
        if (width + 2 * GAP > PAGE_SIZE || height + 2 * GAP > PAGE_SIZE)
            return default;
        var picture = new Picture(width + 2 * GAP, height + 2 * GAP);
        picture.Paint(canvas =>
        {
            canvas.Translate(GAP - left, GAP - top);
            using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
            if (key.Outline > 0)
                (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.StrokeAndFill, key.Outline / 2f, SKStrokeJoin.Round);
            canvas.DrawPath(path, paint);
        });
        var (x, y) = Find(batch, picture.Width, picture.Height);
        texture.Upload(picture, page, x, y);
        (x, y) = (x + GAP, y + GAP);
        return new(page, left, top, width, height, Share(x), Share(y), Share(x + width), Share(y + height));
    }

    private (int X, int Y) Find(SpriteBatch batch, int width, int height)
    {
        int x, y;
        while (!packer.TryPlace(width, height, out x, out y))
        {
            if (page + 1 < texture.Pages)
            {
                packer = new(PAGE_SIZE);
                page++;
                continue;
            }
            // Full: what is already on its way to the card goes first.
            batch.Flush();
            Clear();
            if (texture.Pages == MOST_PAGES)
                continue;
            var pages = texture.Pages + 1;
            texture.Dispose();
            texture = device.CreateTexture(PAGE_SIZE, PAGE_SIZE, pages);
        }
        return (x, y);
    }

    private static int Fine(float pixels) => (int)MathF.Round(pixels * 4);
    private static ushort Share(int pixel) => (ushort)(pixel * (65535 / PAGE_SIZE));

    /// <summary>Sizes in quarters of a pixel.</summary>
    private readonly record struct Key(Font Font, Glyph Glyph, int Size, int Outline, bool Bold);

    private readonly record struct Cell(int Page, int X, int Y, int Width, int Height, ushort Left, ushort Top, ushort Right, ushort Bottom);
}
