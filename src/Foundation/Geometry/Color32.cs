namespace Lumo.Foundation.Geometry;

/// <summary>A colour of four bytes; it reads as a <see cref="Color"/> with each divided by 255.</summary>
public readonly record struct Color32(byte R, byte G, byte B, byte A = 255)
{
    public static implicit operator Color(Color32 color) => new(color.R / 255f, color.G / 255f, color.B / 255f, color.A / 255f);

    /// <summary>Rounds each channel to the nearest byte; what is no finite number becomes 0.</summary>
    public static explicit operator Color32(Color color) => new(ToByte(color.R), ToByte(color.G), ToByte(color.B), ToByte(color.A));

    private static byte ToByte(float channel) =>
        float.IsFinite(channel) ? (byte)Math.Clamp(MathF.Round(channel * 255), 0, 255) : (byte)0;
}
