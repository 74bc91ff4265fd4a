using System.Runtime.InteropServices;

namespace Lumo.Platform.Graphics;

/// <summary>One corner as the graphics card reads it: 32 bytes.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
public struct SpriteVertex
{
    public float X;
    public float Y;
    public ushort U;
    public ushort V;
    public SpriteStyle Style;

    public const int SIZE = 32;
}
