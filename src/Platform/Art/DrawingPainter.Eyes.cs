/*
 * Paints an eye from the inside out: all that lies within the globe is drawn under a clip, and the
 * ring goes over its edge last. Eye settles kind, mood and measures first, then leaves lid and
 * cheek to helpers that draw on the same canvas. These make shapes larger than the globe and rely
 * on that clip to trim them.
 */
using System.Xml.Linq;
using SkiaSharp;

namespace Lumo.Platform.Art;

internal sealed partial class DrawingPainter
{
    /// <summary>White, pupil, glint, lid and ring. Brows tilt towards the other eye, so the same mood fits left and right.</summary>
    private void Eye(XElement e, string[] words, IReadOnlyList<XElement> siblings)
    {
        var kind = style.EyeOf(Array.Find(words, style.KnowsEye) ?? "machine");
        var mood = style.MoodOf(Mood ?? Array.Find(words, style.KnowsMood) ?? "calm");
        float x = Number(e, "cx"), y = Number(e, "cy"), r = Number(e, "r") * mood.Size;
        var look = (e.Attribute("look") is { } own ? ArtStyle.ParsePoint(own.Value) : kind.Look) + mood.Look;
        // A mood set for the whole painter beats the drawing's own pupil, lid and tilt; without
        // one, those attributes beat the mood. The pupil is a share of the radius.
        var pupil = r * (Mood is null ? Number(e, "pupil", kind.Pupil * mood.Pupil) : kind.Pupil * mood.Pupil);
        var lid = Mood is null ? Number(e, "lid", mood.Lid) : mood.Lid;
        var tilt = (Mood is null ? Number(e, "tilt", mood.Tilt) : mood.Tilt) * Inward(x, siblings, look.X);
        var ring = Number(e, "stroke-width", Math.Clamp(1.2f + r * 0.08f, 1.6f, 2.2f));
        var skin = Colour([.. words.Skip(1)], kind.Lid);
        var globe = Circle(x, y, r);

        canvas.Save();
        canvas.ClipPath(globe, antialias: true);
        Fill(globe, style.Color(Swapped(kind.Under)));
        Fill(Circle(x - r * 0.1f, y + r * 0.22f, r), style.Color(Swapped(kind.White)));
        // With a look of length 1, a pupil of 5 in a radius of 10 sits 6 from the middle and
        // reaches 11, so the clip trims it.
        float px = x + look.X * (r - pupil * 0.8f), py = y + look.Y * (r - pupil * 0.8f);
        Fill(Circle(px, py, pupil), style.Ink);
        Fill(Circle(px - pupil * 0.35f, py - pupil * 0.4f, pupil * 0.36f), SKColors.White);
        // A lid of 0.5 ends its box at y, half way down. A tilt needs the box even at lid 0, since
        // turning it brings one end into the eye.
        if (lid >= 1)
            Shut(globe, x, y, r, skin, ring);
        else if (lid > 0 || tilt != 0)
            Lid(SKRect.Create(x - 2 * r, y - 3 * r, 4 * r, 2 * r + 2 * r * lid), tilt, x, y, skin, ring);
        if (mood.Low > 0)
            Cheek(x, y + r - 2 * r * mood.Low, r, skin, ring);
        // The clip has to go first, or it would cut off the outer half of the ring.
        canvas.Restore();
        Stroke(globe, style.Ink, ring, null);
    }

    private void Lid(SKRect box, float tilt, float x, float y, SKColor skin, float ring)
    {
        using var path = new SKPathBuilder();
        path.AddRect(box);
        using var shape = path.Detach();
        canvas.Save();
        canvas.RotateDegrees(tilt, x, y);
        Fill(shape, skin);
        Stroke(shape, style.Ink, ring * 0.9f, null);
        canvas.Restore();
    }

    private void Shut(SKPath globe, float x, float y, float r, SKColor skin, float ring)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(x - r * 0.62f, y + r * 0.2f);
        path.QuadTo(x, y + r * 0.75f, x + r * 0.62f, y + r * 0.2f);
        using var lashes = path.Detach();
        Fill(globe, skin);
        Stroke(lashes, style.Ink, ring, null);
    }

    private void Cheek(float x, float y, float r, SKColor skin, float ring)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(x - 2 * r, y + 3 * r);
        path.LineTo(x + 2 * r, y + 3 * r);
        path.LineTo(x + 2 * r, y);
        path.QuadTo(x, y - r * 0.5f, x - 2 * r, y);
        path.Close();
        using var shape = path.Detach();
        Fill(shape, skin);
        Stroke(shape, style.Ink, ring * 0.9f, null);
    }

    /// <summary>
    /// Gives the tilt its sign: eyes at 30 and 70 have the average 50, so they get 1 and -1. A lone
    /// eye goes by its look.
    /// </summary>
    private static int Inward(float x, IReadOnlyList<XElement> siblings, float look)
    {
        var others = siblings.Where(s => s.Attribute("class")?.Value.StartsWith("eye", StringComparison.Ordinal) == true).Select(s => Number(s, "cx")).ToList();
        return others.Count > 1 ? (x <= others.Average() ? 1 : -1) : look < 0 ? -1 : 1;
    }
}
