using System.Runtime.InteropServices;

namespace Lumo.Platform.Graphics;

/// <summary>
/// How a sprite is coloured, packed for the graphics card. It travels with every corner, so sprites of different styles
/// go out in one call.
/// </summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
public struct SpriteStyle : IEquatable<SpriteStyle>
{
    private uint tint;
    private sbyte offsetR;
    private sbyte offsetG;
    private sbyte offsetB;
    private sbyte grey;
    private short hue;
    private sbyte saturation;
    private sbyte value;
    private byte page;
    private byte mode;
    private byte inked;
    private byte spare;
    private sbyte lightR;
    private sbyte lightG;
    private sbyte lightB;
    private sbyte glow;

    /// <summary>As the picture is, lit by nothing.</summary>
    public static readonly SpriteStyle Plain = new(Color.White);

    public SpriteStyle(Color tint) => this.tint = Pack(tint);

    /// <summary>The colour that the picture is multiplied with.</summary>
    public Color Tint
    {
        set => tint = Pack(value);
    }

    /// <summary>Whether ink stays ink under the tint, so that a figure keeps its lines and its face in any colour.</summary>
    public bool KeepsInk
    {
        set => inked = (byte)(value ? 1 : 0);
    }

    /// <summary>Red, green and blue added on top, -1 to 1.</summary>
    public Color Offset
    {
        set => (offsetR, offsetG, offsetB) = (Signed(value.R), Signed(value.G), Signed(value.B));
    }

    /// <summary>A turn of the hue in degrees, and changes of saturation and value in percent.</summary>
    public Vector3 HsvOffset
    {
        set => (hue, saturation, this.value) =
            ((short)MathF.Round(value.X % 360 * (32767f / 360)), Signed(value.Y / 100), Signed(value.Z / 100));
    }

    /// <summary>How much of the colour is lost, 0 to 1.</summary>
    public float Grey
    {
        set => grey = Signed(value);
    }

    public LightMode Light
    {
        readonly get => (LightMode)mode;
        set => mode = (byte)value;
    }

    /// <summary>How much the picture covers what is below: 1 as usual, 0 to add its light only.</summary>
    public float Cover
    {
        set => glow = Signed(1 - Math.Clamp(value, 0, 1));
    }

    /// <summary>The page of the texture.</summary>
    public int Page
    {
        set => page = (byte)value;
    }

    /// <summary>The light that falls on it: 1 for daylight, up to 2.</summary>
    internal void SetLight(System.Numerics.Vector4 light)
    {
        var steps = System.Numerics.Vector4.Clamp(light - System.Numerics.Vector4.One, -System.Numerics.Vector4.One, System.Numerics.Vector4.One) * 127;
        (lightR, lightG, lightB) = ((sbyte)steps.X, (sbyte)steps.Y, (sbyte)steps.Z);
    }

    /// <summary>Whether more than tint and light is asked for, which takes the longer shader.</summary>
    public readonly bool HasEffects => inked != 0 || offsetR != 0 || offsetG != 0 || offsetB != 0 || grey != 0 || hue != 0 || saturation != 0 || value != 0;

    public readonly bool Equals(SpriteStyle other) =>
        MemoryMarshal.AsBytes(new ReadOnlySpan<SpriteStyle>(in this)).SequenceEqual(MemoryMarshal.AsBytes(new ReadOnlySpan<SpriteStyle>(in other)));
    public override readonly bool Equals(object? obj) => obj is SpriteStyle other && Equals(other);
    public override readonly int GetHashCode() => HashCode.Combine(tint, hue, offsetR, offsetG, offsetB);

    // Alpha is multiplied in, as in the pictures.
    private static uint Pack(Color c)
    {
        var a = Math.Clamp(c.A, 0, 1);
        return Byte(c.R * a) | Byte(c.G * a) << 8 | Byte(c.B * a) << 16 | Byte(a) << 24;
    }

    private static uint Byte(float f) => (uint)(Math.Clamp(f, 0, 1) * 255 + 0.5f);
    private static sbyte Signed(float f) => (sbyte)MathF.Round(Math.Clamp(f, -1, 1) * 127);
}
