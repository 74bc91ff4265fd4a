using Lumo.Platform.Fonts;
using Lumo.Platform.Graphics;

namespace Lumo.Platform.Rendering;

/// <summary>What a renderer draws with, and the view that it is drawn for.</summary>
public sealed class RenderContext(GraphicsDevice device)
{
    public GraphicsDevice Device { get; } = device;
    public SpriteBatch Batch { get; } = new(device);
    public GlyphPages Glyphs { get; } = new(device);

    public CameraView View { get; internal set; }
}
