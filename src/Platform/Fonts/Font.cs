using System.Collections.Concurrent;
using SkiaSharp;

namespace Lumo.Platform.Fonts;

/// <summary>A face, and others that stand in for the characters it lacks, in their order.</summary>
public sealed class Font : IDisposable
{
    // Widths are measured once at this size and scaled.
    private const float MEASURED = 64;

    private const int MOST_OTHERS = 9;

    private static readonly Lock opening = new();

    private readonly SKTypeface[] faces;
    private readonly SKFont[] measures;
    private readonly ConcurrentDictionary<int, Glyph> glyphs = [];
    private readonly ConcurrentDictionary<(Glyph, bool), float> advances = [];
    private readonly FontMetrics metrics;

    // The end of the program takes the font library away, and would crash while another thread opens a file with it. So it waits, and none begins after that.
    static Font() => AppDomain.CurrentDomain.ProcessExit += static (_, _) => opening.Enter();

    /// <summary>Opens font files. Files that are not there are passed over; without any, the system's richest fonts stand in.</summary>
    public Font(string name, params IEnumerable<string> files)
    {
        Name = name;
        lock (opening)
        {
            faces = [.. files.Where(File.Exists).Select(f => SKTypeface.FromFile(f)).OfType<SKTypeface>()];
            if (faces.Length == 0)
                faces = FindOthers();
        }
        if (faces.Length == 0)
            throw new FileNotFoundException($"Font '{name}': none of its files is on this machine: {string.Join(", ", files)}");
        measures = [.. faces.Select(f => Make(f, MEASURED, false))];
        var m = measures[0].Metrics;
        metrics = new(-m.Ascent / MEASURED, m.Descent / MEASURED, (m.Descent - m.Ascent + m.Leading) / MEASURED);
    }

    public string Name { get; }

    public FontMetrics GetMetrics(float size) => new(metrics.Ascent * size, metrics.Descent * size, metrics.LineHeight * size);

    /// <summary>The shape of a character, from the first face that has it; the first face's empty box when none has.</summary>
    public Glyph Find(int codePoint) => glyphs.TryGetValue(codePoint, out var glyph) ? glyph : glyphs.GetOrAdd(codePoint, Search);

    /// <summary>How far the pen moves on after a character.</summary>
    public float GetAdvance(Glyph glyph, float size, bool bold = false)
    {
        if (!advances.TryGetValue((glyph, bold), out var advance))
        {
            using var font = bold ? Make(faces[glyph.Face], MEASURED, true) : null;
            advance = Width(font ?? measures[glyph.Face], glyph.Number) / MEASURED;
            advances[(glyph, bold)] = advance;
        }
        return advance * size;
    }

    /// <summary>The outline of a character in pixels, y down from the base line; null for those without one, such as spaces.</summary>
    internal SKPath? GetPath(Glyph glyph, float size, bool bold)
    {
        using var font = Make(faces[glyph.Face], size, bold);
        var path = font.GetGlyphPath(glyph.Number);
        if (path is { IsEmpty: false })
            return path;
        path?.Dispose();
        return null;
    }

    public void Dispose()
    {
        foreach (var font in measures)
            font.Dispose();
        foreach (var face in faces)
            face.Dispose();
    }

    private static SKTypeface[] FindOthers()
    {
        var system = SKFontManager.Default;
        var faces = system.FontFamilies.Select(family => system.MatchFamily(family)).OfType<SKTypeface>();
        // Of a family's fonts for all of East Asia, that one ends so which writes Chinese as mainland China does.
        return [.. faces.OrderByDescending(face => face.GlyphCount).ThenByDescending(face => face.FamilyName.EndsWith(" SC", StringComparison.Ordinal))
            .ThenBy(face => face.FamilyName, StringComparer.Ordinal).Take(MOST_OTHERS)];
    }

    private Glyph Search(int codePoint)
    {
        for (var i = 0; i < faces.Length; i++)
        {
            // Fonts are not safe to share between threads.
            lock (measures[i])
            {
                if (measures[i].GetGlyph(codePoint) is not 0 and var number)
                    return new((byte)i, number);
            }
        }
        // Narrow spaces, such as French has before "!", are in few fonts.
        return codePoint is 0x202F or (>= 0x2000 and <= 0x200A) ? Find(' ') : new(0, 0);
    }

    private static float Width(SKFont font, ushort glyph)
    {
        lock (font)
            return font.GetGlyphWidths([glyph])[0];
    }

    private static SKFont Make(SKTypeface face, float size, bool bold) =>
        new(face, size) { Hinting = SKFontHinting.None, Subpixel = true, Embolden = bold };
}
