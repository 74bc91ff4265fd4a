using Lumo.Platform.Fonts;
using Lumo.Platform.Graphics;

namespace Lumo.Platform.Rendering;

/// <summary>What a renderer draws with, and the view that it is drawn for.</summary>
public sealed class RenderContext(GraphicsDevice device)
{
    private Rect? clip;

    public GraphicsDevice Device { get; } = device;
    public SpriteBatch Batch { get; } = new(device);
    public GlyphPages Glyphs { get; } = new(device);

    public CameraView View { get; internal set; }

    /// <summary>Keeps what is drawn next to an upright part of the scene.</summary>
    internal void SetClip(Rect? area)
    {
        if (area == clip)
            return;
        clip = area;
        Batch.SetScissor(area is { } seen ? OnSurface(seen) : null);
    }

    // Whichever way up the camera stands.
    private Rect OnSurface(in Rect area)
    {
        var surface = Device.Viewport;
        Vector2 a = View.WorldToViewport(area.Position), b = View.WorldToViewport(area.Position + area.Size),
            c = View.WorldToViewport(area.Position + new Vector2(area.Width, 0)), d = View.WorldToViewport(area.Position + new Vector2(0, area.Height));
        Vector2 low = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), high = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        return Rect.FromMinMax(surface.X + low.X * surface.Width, surface.Y + low.Y * surface.Height,
            surface.X + high.X * surface.Width, surface.Y + high.Y * surface.Height);
    }
}
