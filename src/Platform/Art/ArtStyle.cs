using System.Globalization;
using System.Xml.Linq;
using Lumo.Platform.Documents;
using SkiaSharp;

namespace Lumo.Platform.Art;

/// <summary>The one palette and the one recipe that all drawings are inked with, read from "style.xml".</summary>
public sealed class ArtStyle
{
    private readonly Dictionary<string, Tone> tones = [];
    private readonly Dictionary<string, Mood> moods = [];
    private readonly Dictionary<string, EyeKind> eyes = [];

    public ArtStyle(XElement root)
    {
        foreach (var element in root.Elements())
        {
            try
            {
                Read(element);
            }
            catch (Exception e) when (e is FormatException or ArgumentException or KeyNotFoundException)
            {
                throw new DocumentException(element, e.Message);
            }
        }
    }

    public SKColor Ink => Color("ink");

    /// <summary>Width of the outline for small and for large shapes, and how fast it grows between them.</summary>
    public float LineLeast { get; private set; }
    public float LineMost { get; private set; }
    public float LineGrowth { get; private set; }

    /// <summary>Width of lines inside a shape.</summary>
    public float InnerLine { get; private set; }

    /// <summary>Width of a streak of light.</summary>
    public float ShineLine { get; private set; }

    /// <summary>How far the ink is pushed to the lower right, so that the line grows heavy there.</summary>
    public SKPoint Drop { get; private set; }

    /// <summary>How far the lit part is pushed to the upper left, as a share of the shape, and at most.</summary>
    public SKPoint Light { get; private set; }
    public SKPoint LightMost { get; private set; }

    /// <summary>The same share for bars, which are lit from one side only.</summary>
    public float LightOnBars { get; private set; }

    public bool Knows(string colour) => TryTone(colour, out _);
    public bool KnowsMood(string name) => moods.ContainsKey(name);
    public bool KnowsEye(string name) => eyes.ContainsKey(name);
    public Mood MoodOf(string name) => moods[name];
    public EyeKind EyeOf(string name) => eyes[name];

    /// <summary>"red", or one of its sides, "red-shade" and "red-shine".</summary>
    public SKColor Color(string colour) => TryTone(colour, out var tone) ? tone.Base : throw new KeyNotFoundException($"no colour '{colour}'");
    public Tone ToneOf(string colour) => TryTone(colour, out var tone) ? tone : throw new KeyNotFoundException($"no colour '{colour}'");

    /// <summary>"red" for "red", "red-shade" and "red-shine".</summary>
    public static string Stem(string colour) =>
        colour.EndsWith("-shade", StringComparison.Ordinal) || colour.EndsWith("-shine", StringComparison.Ordinal) ? colour[..^6] : colour;

    private bool TryTone(string colour, out Tone tone)
    {
        if (tones.TryGetValue(colour, out tone))
            return true;
        var dash = colour.LastIndexOf('-');
        if (dash < 0 || !tones.TryGetValue(colour[..dash], out var whole))
            return false;
        tone = colour[dash..] switch
        {
            "-shade" => whole with { Base = whole.Shade },
            "-shine" => whole with { Base = whole.Shine },
            _ => default,
        };
        return tone != default;
    }

    private void Read(XElement e)
    {
        switch (e.Name.LocalName)
        {
            case "colour":
                var paint = SKColor.Parse(Text(e, "base"));
                var shade = e.Attribute("shade") is { } s ? SKColor.Parse(s.Value) : paint;
                tones.Add(Text(e, "name"), new(paint, shade, e.Attribute("shine") is { } l ? SKColor.Parse(l.Value) : paint));
                break;
            case "outline":
                (LineLeast, LineMost, LineGrowth) = (Number(e, "least"), Number(e, "most"), Number(e, "growth"));
                (InnerLine, ShineLine) = (Number(e, "inner"), Number(e, "shine"));
                Drop = Point(e, "drop");
                break;
            case "light":
                (Light, LightMost, LightOnBars) = (Point(e, "share"), Point(e, "most"), Number(e, "bar"));
                break;
            case "mood":
                moods.Add(Text(e, "name"),
                    new(Number(e, "lid"), Number(e, "tilt"), Number(e, "size", 1), Number(e, "pupil", 1), Number(e, "low"), Point(e, "look")));
                break;
            case "eye":
                eyes.Add(Text(e, "name"), new(Text(e, "white"), Text(e, "under"), Text(e, "lid"), Number(e, "pupil"), Point(e, "look")));
                break;
            default:
                throw new FormatException("unknown element");
        }
    }

    private static string Text(XElement e, string name) => e.Attribute(name)?.Value ?? throw new FormatException($"'{name}' is missing");

    private static float Number(XElement e, string name, float standard = 0) => Measures.Read(e, name, standard);
    private static SKPoint Point(XElement e, string name) => e.Attribute(name) is { } a ? ParsePoint(a.Value) : default;
    internal static SKPoint ParsePoint(string text) => Measures.Read(text, 2) is var n ? new(n[0], n[1]) : default;
}
