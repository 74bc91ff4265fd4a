using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Lumo.Platform.Graphics;

/// <summary>A colour for each moment from 0 to 1, between the keys or, where it is stepped, that of the next key.</summary>
public sealed class Gradient
{
    public Gradient(params ReadOnlySpan<(float Time, Color Color)> keys)
    {
        ColorKeys = [.. keys.ToArray().OrderBy(k => k.Time)];
        AlphaKeys = [.. ColorKeys.Select(k => (k.Time, k.Color.A))];
    }

    /// <summary>Colours and opacity with keys of their own.</summary>
    public Gradient(IEnumerable<(float Time, Color Color)> colors, IEnumerable<(float Time, float Alpha)> alphas, bool stepped = false)
    {
        ColorKeys = [.. colors.OrderBy(k => k.Time)];
        AlphaKeys = [.. alphas.OrderBy(k => k.Time)];
        Stepped = stepped;
    }

    public IReadOnlyList<(float Time, Color Color)> ColorKeys { get; }
    public IReadOnlyList<(float Time, float Alpha)> AlphaKeys { get; }
    public bool Stepped { get; }

    /// <summary>Reads keys with their colours, "0 #FFE695 0.5 #F9B934 1 #F9B93400".</summary>
    public static bool TryParse(string text, [MaybeNullWhen(false)] out Gradient gradient)
    {
        gradient = null;
        var parts = text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        var keys = new (float, Color)[parts.Length / 2];
        for (var i = 0; i < keys.Length; i++)
        {
            if (!float.TryParse(parts[i * 2], NumberStyles.Float, CultureInfo.InvariantCulture, out var time)
                || !Color.TryParse(parts[i * 2 + 1], out var color))
                return false;
            keys[i] = (time, color);
        }
        if (parts.Length == 0 || parts.Length % 2 != 0)
            return false;
        gradient = new(keys);
        return true;
    }

    public Color Evaluate(float time)
    {
        var color = Color.White;
        for (var i = 0; i < ColorKeys.Count; i++)
        {
            var (at, next) = ColorKeys[i];
            if (i == 0 || time > ColorKeys[i - 1].Time)
                color = i == 0 || Stepped || time >= at ? next : Color.Lerp(ColorKeys[i - 1].Color, next, Share(time, ColorKeys[i - 1].Time, at));
        }
        var alpha = 1f;
        for (var i = 0; i < AlphaKeys.Count; i++)
        {
            var (at, next) = AlphaKeys[i];
            if (i == 0 || time > AlphaKeys[i - 1].Time)
            {
                alpha = i == 0 || Stepped || time >= at
                    ? next
                    : AlphaKeys[i - 1].Alpha + (next - AlphaKeys[i - 1].Alpha) * Share(time, AlphaKeys[i - 1].Time, at);
            }
        }
        return color with { A = alpha };
    }

    private static float Share(float time, float from, float to) => (time - from) / (to - from);
}
