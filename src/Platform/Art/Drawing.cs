using System.Xml.Linq;
using Lumo.Platform.Documents;
using Lumo.Platform.Graphics;
using SkiaSharp;

namespace Lumo.Platform.Art;

/// <summary>Turns drawings into pixels. Any thread may do it.</summary>
public static class Drawing
{
    /// <summary>
    /// The pictures of a drawing, more than one where it holds frames ("g" elements of the class "frame") or names the moods
    /// that its eyes take, or what wears it down: then the whole one comes first. Scale is in pixels for each unit of the drawing,
    /// of which a scene unit has 100. The pictures reach to whole pixels of the scale grid, if there is one, so that they cover
    /// what those of that scale do.
    /// </summary>
    public static IReadOnlyList<DrawnPicture> Render(ArtSource source, string name, float scale, float? grid = null) =>
    [
        .. Sketch(source, name, scale, grid ?? scale).Select(sketch =>
        {
            using (sketch)
                return new DrawnPicture(sketch.Name, sketch.Index, sketch.Ink(), sketch.Joint, sketch.Border);
        }),
    ];

    /// <summary>As <see cref="Render"/>, before anything is inked.</summary>
    internal static IReadOnlyList<Sketch> Sketch(ArtSource source, string name, float scale, float grid)
    {
        var root = source.Read(name) ?? throw new DocumentException(source.FileOf(name), "no such drawing");
        var frames = root.Elements().Where(e => e.Attribute("class")?.Value == "frame").ToList();
        var moods = root.Attribute("moods")?.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (moods?.FirstOrDefault(m => !source.Style.KnowsMood(m)) is { } unknown)
            throw new DocumentException(root, $"no mood '{unknown}'");
        if (frames.Count > 0)
            return [.. frames.Select((frame, i) => Sketch(source, name, i, root, [frame], null, scale, grid))];
        if (moods is not null)
            return [.. moods.Select((mood, i) => Sketch(source, name, i, root, root.Elements(), mood, scale, grid))];
        var whole = Sketch(source, name, 0, root, root.Elements(), null, scale, grid);
        if (root.Attribute("wear")?.Value is not { } wear)
            return [whole];
        var marks = source.Read(wear) ?? throw new DocumentException(root, $"no drawing '{wear}'");
        return [whole, .. marks.Elements().Select((stage, i) => Sketch(source, name, i + 1, root, root.Elements(), null, scale, grid, (marks, stage)))];
    }

    private static Sketch Sketch(ArtSource source, string name, int index, XElement root, IEnumerable<XElement> content, string? mood, float scale, float grid,
        (XElement Root, XElement Stage)? wear = null)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(DrawingPainter.Everything);
        var painter = new DrawingPainter(canvas, source.Style, source) { Mood = mood };
        painter.Paint(name, root, content);
        if (wear is var (marks, stage))
            painter.Wear(Box(marks.Attribute("viewBox") ?? throw new DocumentException(marks, "'viewBox' is missing")), stage);

        var box = root.Attribute("box") is { } fixedBox ? Box(fixedBox) : painter.Bounds;
        // Whole pixels round the joint, so that every part meets its neighbours in the same way.
        int left = Before(box.Left), top = Before(box.Top);
        var size = new Vector2Int(Math.Max(1, Behind(box.Right) - left), Math.Max(1, Behind(box.Bottom) - top));
        var border = root.Attribute("slice") is { } slice ? Slice(slice) : Vector4.Zero;
        return new(name, index, size, new(-left, -top), border, scale, recorder.EndRecording());

        // What lies on a pixel's edge but for rounding stays there.
        int Before(float edge) => MathF.Floor(edge * grid) is var whole && grid == scale ? (int)whole : (int)MathF.Floor(whole / grid * scale + 0.01f);
        int Behind(float edge) => MathF.Ceiling(edge * grid) is var whole && grid == scale ? (int)whole : (int)MathF.Ceiling(whole / grid * scale - 0.01f);
    }

    private static SKRect Box(XAttribute text) => Four(text) is var n ? SKRect.Create(n[0], n[1], n[2], n[3]) : default;
    private static Vector4 Slice(XAttribute text) => Four(text) is var n ? new(n[0], n[1], n[2], n[3]) : default;

    private static float[] Four(XAttribute text)
    {
        try
        {
            return Measures.Read(text.Value, 4);
        }
        catch (FormatException e)
        {
            throw new DocumentException(text, e.Message);
        }
    }
}
