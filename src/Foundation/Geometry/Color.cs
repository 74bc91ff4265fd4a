using System.Globalization;

namespace Lumo.Foundation.Geometry;

/// <summary>A colour of four channels, each 0 to 1, alpha not multiplied in.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);
    public static readonly Color Red = new(1, 0, 0);
    public static readonly Color Green = new(0, 1, 0);
    public static readonly Color Blue = new(0, 0, 1);

    public static Color operator +(Color a, Color b) => new(a.R + b.R, a.G + b.G, a.B + b.B, a.A + b.A);
    public static Color operator -(Color a, Color b) => new(a.R - b.R, a.G - b.G, a.B - b.B, a.A - b.A);
    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
    public static Color operator *(Color a, float b) => new(a.R * b, a.G * b, a.B * b, a.A * b);

    public static Color LerpUnclamped(Color a, Color b, float t) =>
        new(a.R + (b.R - a.R) * t, a.G + (b.G - a.G) * t, a.B + (b.B - a.B) * t, a.A + (b.A - a.A) * t);
    public static Color Lerp(Color a, Color b, float t) => LerpUnclamped(a, b, Math.Clamp(t, 0f, 1f));

    /// <summary>Reads "#" followed by RGB, RGBA, RRGGBB or RRGGBBAA in hexadecimal digits.</summary>
    public static bool TryParse(string? text, out Color color)
    {
        color = default;
        var digits = text.AsSpan().Trim();
        if (digits.Length is not (4 or 5 or 7 or 9) || digits[0] != '#')
            return false;
        digits = digits[1..];
        Span<float> channels = [0, 0, 0, 1];
        var width = digits.Length > 4 ? 2 : 1;
        for (var i = 0; i * width < digits.Length; i++)
        {
            if (!byte.TryParse(digits.Slice(i * width, width), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value))
                return false;
            channels[i] = (width == 1 ? value * 17 : value) / 255f;
        }
        color = new(channels[0], channels[1], channels[2], channels[3]);
        return true;
    }

    /// <summary>
    /// As a saved battle keeps it, in four bytes. A colour that each tick makes of the last one goes on alike after loading only if it is
    /// kept so all the time.
    /// </summary>
    public Color Rounded => (Color32)this;

    public static Color FromHSV(float hue, float saturation, float value)
    {
        return new Color(GetChannel(5), GetChannel(3), GetChannel(1));

        float GetChannel(float offset)
        {
            var step = (offset + hue * 6) % 6;
            return value * (1 - saturation * Math.Clamp(MathF.Min(step, 4 - step), 0, 1));
        }
    }

    /// <summary>Hue, saturation and value, each 0 to 1.</summary>
    public Vector3 ToHSV()
    {
        var max = MathF.Max(R, MathF.Max(G, B));
        var range = max - MathF.Min(R, MathF.Min(G, B));
        if (range <= 0)
            return new Vector3(0, 0, max);
        var hue = max == R ? (G - B) / range : max == G ? 2 + (B - R) / range : 4 + (R - G) / range;
        return new Vector3((hue < 0 ? hue + 6 : hue) / 6, range / max, max);
    }

    public override string ToString() => $"({R}, {G}, {B}, {A})";
}
