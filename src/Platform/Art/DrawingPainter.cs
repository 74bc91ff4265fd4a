/*
 * Walks through the elements of a drawing and inks them on a canvas, while it gathers the area
 * they cover. Paint takes a whole drawing and Children its elements; One sets transform and
 * opacity, Content tells groups from shapes, and Marked picks the way of painting by the first
 * word of the class. Forms, groups and other drawings lead back into Children or Paint. Canvas,
 * bounds, swaps, enamel and depth are shared by all these steps, so whoever changes one for its
 * content must put it back, above all because translucent content runs twice.
 */
using System.Globalization;
using System.Xml.Linq;
using Lumo.Platform.Documents;
using SkiaSharp;

namespace Lumo.Platform.Art;

/// <summary>
/// Inks a drawing. The drawing says what each shape is ("form red", "line", "eye angry"), the style says how that looks.
/// </summary>
internal sealed partial class DrawingPainter(SKCanvas canvas, ArtStyle style, ArtSource source)
{
    /// <summary>Reaches beyond every drawing.</summary>
    public static readonly SKRect Everything = new(-4096, -4096, 4096, 4096);

    /// <summary>
    /// Counts the outermost drawing too, so the ninth inside each other is refused. This ends
    /// drawings that use themselves.
    /// </summary>
    private const int DEEPEST_USE = 8;
    /// <summary>
    /// Room to the right of and below the measured place of a layer, in the units of the canvas
    /// before any transform.
    /// </summary>
    private const float MARGIN = 40;

    /// <summary>
    /// The innermost is on top and is asked first.
    /// </summary>
    private readonly Stack<Dictionary<string, string>> swaps = [];
    /// <summary>
    /// The name of the colour of the form being painted. Fills, glows and shines within take theirs
    /// from it when they name none; outside all forms it is ink.
    /// </summary>
    private string enamel = "ink";
    private int depth;

    /// <summary>All that was painted, outlines included.</summary>
    public SKRect Bounds { get; private set; }

    /// <summary>The mood that all eyes take, whatever the drawing says.</summary>
    public string? Mood { get; init; }

    public void Paint(string name, XElement root, IEnumerable<XElement> elements)
    {
        if (++depth > DEEPEST_USE)
            throw Wrong(root, $"too many drawings inside each other, '{name}' the last");
        swaps.Push(Swaps(root));
        // The copied drawing comes first, so that this one's elements lie over it, and its colours
        // go through the swaps of this one as well.
        if (root.Attribute("copy") is { } copy)
            PaintOther(copy.Value, root);
        Children(elements);
        swaps.Pop();
        depth--;
    }

    private void PaintOther(string name, XElement at)
    {
        var other = source.Read(name) ?? throw Wrong(at, $"no drawing '{name}'");
        Paint(name, other, other.Elements());
    }

    private void Children(IEnumerable<XElement> elements)
    {
        // The list is walked here and again by eyes looking for their neighbours, so a lazy
        // sequence is read into memory once.
        var list = elements as IReadOnlyList<XElement> ?? [.. elements];
        foreach (var element in list)
        {
            try
            {
                One(element, list);
            }
            catch (Exception e) when (e is FormatException or KeyNotFoundException)
            {
                throw Wrong(element, e.Message);
            }
        }
    }

    private void One(XElement e, IReadOnlyList<XElement> siblings)
    {
        var opacity = Number(e, "opacity", 1);
        // Restoring to this count undoes the transform, the shift of a "use" and the layer,
        // whether or not BeginLayer made one.
        var saved = canvas.Save();
        if (e.Attribute("transform") is { } transform)
            canvas.Concat(Transform(transform.Value));
        // Content runs once to be measured and once to be drawn. Nesting multiplies this: what
        // lies inside three translucent groups is painted eight times.
        if (opacity < 1)
            BeginLayer(opacity, Measure(() => Content(e, siblings)));
        Content(e, siblings);
        canvas.RestoreToCount(saved);
    }

    /// <summary>What is drawn next lets through what lies under it. A layer as large as the picture would take longer than all the rest.</summary>
    private void BeginLayer(float opacity, SKRect place)
    {
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)MathF.Round(opacity * 255)) };
        // From the picture's own corner, so that edges fall on the same shares of pixels as without a layer.
        var needed = new SKRect(Everything.Left, Everything.Top, place.Right + MARGIN, place.Bottom + MARGIN);
        // The place is measured in canvas coordinates but SaveLayer takes local ones, so it is
        // mapped back. A matrix without an inverse, such as a scale of 0, flattens the content,
        // and no layer is made.
        if (canvas.TotalMatrix.TryInvert(out var back))
            canvas.SaveLayer(back.MapRect(needed), paint);
    }

    /// <summary>The place that something would take, without drawing it.</summary>
    private SKRect Measure(Action paint)
    {
        var (real, known) = (canvas, Bounds);
        using var recorder = new SKPictureRecorder();
        // The painting methods draw on whatever this field holds, so for now their strokes go into
        // a recording that nobody plays. Clip and matrix are taken over, because Grow reads both.
        // The clip is in device pixels and must be set before the matrix.
        canvas = recorder.BeginRecording(Everything);
        if (real.GetDeviceClipBounds(out var clip))
            canvas.ClipRect(clip);
        canvas.SetMatrix(real.TotalMatrix);
        Bounds = SKRect.Empty;
        paint();
        var place = Bounds;
        (canvas, Bounds) = (real, known);
        return place;
    }

    private void Content(XElement e, IReadOnlyList<XElement> siblings)
    {
        var words = (e.Attribute("class")?.Value ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        switch (e.Name.LocalName)
        {
            case "title" or "desc" or "metadata" or "defs":
                break;
            case "g" when words is ["form", ..]:
                var parts = e.Elements().ToList();
                // The first child lends only its outline; class, stroke-width and light are read
                // from the group. The other children become details within it.
                Form(Shape(parts.Count > 0 ? parts[0] : throw new FormatException("a form needs a shape")), e, words, parts[1..]);
                break;
            case "g":
                Children(e.Elements());
                break;
            case "use":
                canvas.Translate(Number(e, "x"), Number(e, "y"));
                // These lie below the swaps that Paint adds for the other drawing, so its own are
                // applied first and these to the result.
                swaps.Push(Swaps(e));
                PaintOther(e.Attribute("href")?.Value ?? throw new FormatException("'href' is missing"), e);
                swaps.Pop();
                break;
            default:
                Marked(e, words, siblings);
                break;
        }
    }

    private void Marked(XElement e, string[] words, IReadOnlyList<XElement> siblings)
    {
        switch (words is [var kind, ..] ? kind : "")
        {
            case "form":
                Form(Shape(e), e, words, []);
                break;
            case "fill":
                Fill(Shape(e), Colour(words, enamel));
                break;
            case "line":
                Stroke(Shape(e), Colour(words, "ink"), Number(e, "stroke-width", style.InnerLine), e.Attribute("stroke-dasharray")?.Value);
                break;
            case "shine":
                Stroke(Shape(e), Colour(words, ArtStyle.Stem(enamel) + "-shine"), Number(e, "stroke-width", style.ShineLine), null);
                break;
            case "rivet":
                Rivet(Number(e, "cx"), Number(e, "cy"), Number(e, "r", 1.7f), Colour(words, "brass-shine"));
                break;
            case "glow":
                Glow(Shape(e), Colour(words, enamel), Number(e, "core", 0.2f));
                break;
            case "eye":
                Eye(e, words, siblings);
                break;
            case "bite":
                Bite(Shape(e));
                break;
            case "":
                throw new FormatException("a shape needs a class that says what it is");
            default:
                throw new FormatException($"nothing is called '{words[0]}'");
        }
    }

    /// <summary>One silhouette, four times: ink pushed down, shade, light pushed up, line.</summary>
    private void Form(SKPath shape, XElement e, string[] words, IReadOnlyList<XElement> details)
    {
        var outer = enamel;
        enamel = Swapped(ColourWord(words) ?? throw new FormatException("a form needs a colour"));
        var tone = style.ToneOf(enamel);
        var box = shape.TightBounds;
        var least = Math.Min(box.Width, box.Height);
        // The line grows with the shorter side, so a shape of 30 by 10 gets the line of one of 10
        // by 10.
        var width = Number(e, "stroke-width", Math.Clamp(style.LineLeast + least * style.LineGrowth, style.LineLeast, style.LineMost));
        var light = e.Attribute("light") is { } own
            ? ArtStyle.ParsePoint(own.Value)
            : Light(box.Width, box.Height);

        if (!words.Contains("inset"))
        {
            canvas.Save();
            // At a width of 2.4 the ink is pushed by exactly the style's drop, at 4.8 by twice
            // that.
            canvas.Translate(style.Drop.X * width / 2.4f, style.Drop.Y * width / 2.4f);
            using var ink = new SKPaint
            {
                Color = style.Ink,
                IsAntialias = true,
                Style = SKPaintStyle.StrokeAndFill,
                StrokeWidth = width + 0.3f,
                StrokeJoin = SKStrokeJoin.Round,
            };
            canvas.DrawPath(shape, ink);
            // Before the canvas is restored, as Grow needs the pushed matrix. The margin is half
            // of the ink's stroke.
            Grow(box, width / 2 + 0.15f);
            canvas.Restore();
        }
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        Fill(shape, tone.Shade);
        // The base is moved against the clip, so that shade stays visible on the side it leaves.
        // Moving back puts the details where the drawing has them.
        canvas.Translate(light.X, light.Y);
        Fill(shape, tone.Base);
        canvas.Translate(-light.X, -light.Y);
        Children(details);
        canvas.Restore();
        // Outside the clip and after the details, so that the line is whole and covers their cut
        // edges.
        Stroke(shape, style.Ink, width, null);
        enamel = outer;
    }

    /// <summary>
    /// Bars are lit across their short side only: 30 by 10 moves the light just up, 10 by 30 just
    /// left, 20 by 10 both ways.
    /// </summary>
    private SKPoint Light(float width, float height)
    {
        const float BAR = 2.8f;
        if (width > BAR * height)
            return new(0, -Math.Min(height * style.LightOnBars, style.LightMost.Y));
        if (height > BAR * width)
            return new(-Math.Min(width * style.LightOnBars, style.LightMost.X), 0);
        return new(-Math.Min(width * style.Light.X, style.LightMost.X), -Math.Min(height * style.Light.Y, style.LightMost.Y));
    }

    private void Fill(SKPath shape, SKColor colour)
    {
        using var paint = new SKPaint { Color = colour, IsAntialias = true };
        canvas.DrawPath(shape, paint);
        Grow(shape.TightBounds, 0);
    }

    private void Stroke(SKPath shape, SKColor colour, float width, string? dashes)
    {
        using var effect = dashes is null ? null : SKPathEffect.CreateDash(Measures.Read(dashes), 0);
        using var paint = new SKPaint
        {
            Color = colour, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width,
            StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round, PathEffect = effect,
        };
        canvas.DrawPath(shape, paint);
        // Round joins and caps reach no further than half the width, which sharp corners would.
        Grow(shape.TightBounds, width / 2);
    }

    private void Rivet(float x, float y, float radius, SKColor colour)
    {
        Fill(Circle(x, y, radius), style.Ink);
        Fill(Circle(x - 0.4f, y - 0.5f, radius * 0.55f), colour);
    }

    private void Glow(SKPath shape, SKColor colour, float core)
    {
        var box = shape.TightBounds;
        // The gradient is a unit circle stretched to the box. In a box 40 wide, a core of 0.2
        // keeps the full colour up to 4 from the middle, and it is gone at 20.
        using var shader = SKShader.CreateRadialGradient(default, 1, [colour, colour.WithAlpha(0)], [core, 1], SKShaderTileMode.Clamp,
            SKMatrix.CreateTranslation(box.MidX, box.MidY).PreConcat(SKMatrix.CreateScale(box.Width / 2, box.Height / 2)));
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.DrawPath(shape, paint);
        Grow(box, 0);
    }

    private void Grow(SKRect box, float margin)
    {
        box.Inflate(margin, margin);
        // Bounds are kept in canvas coordinates. A turned box becomes the upright one around it,
        // so they may be larger than the ink.
        box = canvas.TotalMatrix.MapRect(box);
        // What a form holds cannot reach beyond it.
        if (canvas.GetDeviceClipBounds(out var clip))
            box = SKRect.Intersect(box, clip);
        if (!box.IsEmpty)
            Bounds = Bounds.IsEmpty ? box : SKRect.Union(Bounds, box);
    }

    private SKColor Colour(string[] words, string standard) => style.Color(Swapped(ColourWord(words) ?? standard));

    private string? ColourWord(string[] words) => Array.Find(words, style.Knows);

    /// <summary>
    /// Each swap works on the result of the one before: "red:ice" inside "ice:iron" gives iron. An
    /// entry for the full name wins; otherwise the part before the last dash is swapped and the
    /// ending kept, so "red-shine" becomes "ice-shine".
    /// </summary>
    private string Swapped(string colour)
    {
        foreach (var swap in swaps)
        {
            var dash = colour.LastIndexOf('-');
            if (swap.TryGetValue(colour, out var other))
                colour = other;
            else if (dash > 0 && swap.TryGetValue(colour[..dash], out other))
                colour = other + colour[dash..];
        }
        return colour;
    }

    /// <summary>"red:ice cream:iron" draws in ice whatever is red.</summary>
    private static Dictionary<string, string> Swaps(XElement e) =>
        (e.Attribute("swap")?.Value ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(s => s.Split(':'))
            .ToDictionary(s => s[0], s => s.Length == 2 ? s[1] : throw new FormatException("'swap' takes pairs like red:ice"));

    private static DocumentException Wrong(XElement at, string problem) => new(at, problem);
    private static float Number(XElement e, string name, float standard = 0) => Measures.Read(e, name, standard);
}
