namespace Lumo.Platform.Rendering;

/// <summary>
/// What an orthographic camera sees: the scene round a centre, turned, on a part of the surface in pixels from the lower left.
/// </summary>
public readonly record struct CameraView(Vector2 Center, float Rotation, float HalfHeight, Rect Pixels)
{
    public float Aspect => Pixels.Height > 0 ? Pixels.Width / Pixels.Height : 1;

    /// <summary>Width and height of the view in scene units.</summary>
    public Vector2 Size => new(HalfHeight * 2 * Aspect, HalfHeight * 2);

    /// <summary>Pixels for each scene unit.</summary>
    public float Density => Pixels.Height / (HalfHeight * 2);

    /// <summary>From the scene to -1 to 1 across the part of the surface.</summary>
    public Matrix3x2 ToClip =>
        Matrix3x2.CreateTranslation(-Center.X, -Center.Y) * Matrix3x2.CreateRotation(-Rotation * MathF.PI / 180)
        * Matrix3x2.CreateScale(2 / Size.X, 2 / Size.Y);

    /// <summary>The upright rectangle of the scene that holds all that is seen.</summary>
    public Rect Bounds
    {
        get
        {
            var (sin, cos) = MathF.SinCos(Rotation * MathF.PI / 180);
            var size = new Vector2(
                Size.X * Math.Abs(cos) + Size.Y * Math.Abs(sin),
                Size.X * Math.Abs(sin) + Size.Y * Math.Abs(cos));
            return new(Center - size / 2, size);
        }
    }

    /// <summary>From a point of the scene to a share of the view, (0, 0) lower left, (1, 1) upper right.</summary>
    public Vector2 WorldToViewport(Vector2 point)
    {
        var clip = System.Numerics.Vector2.Transform(new(point.X, point.Y), ToClip);
        return new(clip.X / 2 + 0.5f, clip.Y / 2 + 0.5f);
    }

    public Vector2 ViewportToWorld(Vector2 share)
    {
        Matrix3x2.Invert(ToClip, out var back);
        var point = System.Numerics.Vector2.Transform(new(share.X * 2 - 1, share.Y * 2 - 1), back);
        return new(point.X, point.Y);
    }

    public Vector2 WorldToScreen(Vector2 point) => Pixels.Position + Vector2.Scale(WorldToViewport(point), Pixels.Size);

    public Vector2 ScreenToWorld(Vector2 pixel) =>
        ViewportToWorld(new((pixel.X - Pixels.X) / Pixels.Width, (pixel.Y - Pixels.Y) / Pixels.Height));
}
