namespace Lumo.Platform.Graphics;

/// <summary>A picture that can be drawn: a part of a texture, and the point that lies where it is put.</summary>
public sealed class Sprite
{
    /// <summary>Scene pixels in a scene unit. Pictures may hold more real pixels than that, so that they stay sharp.</summary>
    public const float PIXELS_PER_UNIT = 100;

    /// <summary>
    /// Takes an area of a texture page, in texture pixels from the upper left. The pivot is a share of the area, from its lower
    /// left; density is texture pixels for each scene pixel.
    /// </summary>
    public Sprite(string name, Texture? texture, Rect area, Vector2 pivot, float density = 1, int page = 0, Vector4 border = default)
        : this(name, area, pivot, density, page, border) => Attach(texture);

    internal Sprite(string name, Rect area, Vector2 pivot, float density, int page, Vector4 border)
    {
        Name = name;
        Area = area;
        Page = page;
        Border = border;
        Size = area.Size / density;
        Pivot = Vector2.Scale(pivot, Size);
        Bounds = new(-Pivot / PIXELS_PER_UNIT, Size / PIXELS_PER_UNIT);
    }

    public string Name { get; }

    /// <summary>Null while there is nothing to draw on; everything but drawing works without.</summary>
    public Texture? Texture { get; private set; }

    /// <summary>The picture's place on its texture page, in texture pixels from the upper left.</summary>
    public Rect Area { get; private set; }
    public int Page { get; private set; }

    /// <summary>Width and height in scene pixels.</summary>
    public Vector2 Size { get; }

    /// <summary>The point that lies where the sprite is put, in scene pixels from the lower left.</summary>
    public Vector2 Pivot { get; }

    /// <summary>Margins in scene pixels that keep their size when the sprite is stretched: left, bottom, right, top.</summary>
    public Vector4 Border { get; }

    /// <summary>Where the picture lies round its pivot, in scene units.</summary>
    public Rect Bounds { get; }

    /// <summary>The place on the texture as shares of its size, from the upper left: left, top, right, bottom.</summary>
    public Vector4 Coordinates { get; private set; }

    internal ushort Left { get; private set; }
    internal ushort Top { get; private set; }
    internal ushort Right { get; private set; }
    internal ushort Bottom { get; private set; }

    /// <summary>Shows the same picture from another, finer or coarser one from now on. All sizes in the scene stay.</summary>
    public void TakeFrom(Sprite other)
    {
        var density = other.Area.Width / other.Size.X;
        var (whole, right, down) = (other.Area, other.Pivot.X - Pivot.X, other.Size.Y - other.Pivot.Y - (Size.Y - Pivot.Y));
        float left = Math.Max(whole.X, whole.X + right * density), top = Math.Max(whole.Y, whole.Y + down * density);
        Area = new(left, top, Math.Min(Size.X * density, whole.XMax - left), Math.Min(Size.Y * density, whole.YMax - top));
        Page = other.Page;
        Attach(other.Texture);
    }

    internal void Attach(Texture? texture)
    {
        Texture = texture;
        if (texture is null)
            return;
        Coordinates = new(Area.X / texture.Width, Area.Y / texture.Height, Area.XMax / texture.Width, Area.YMax / texture.Height);
        Left = Part(Coordinates.X);
        Top = Part(Coordinates.Y);
        Right = Part(Coordinates.Z);
        Bottom = Part(Coordinates.W);
    }

    public override string ToString() => Name;

    private static ushort Part(float share) => (ushort)MathF.Round(share * 65535);
}
