using System.Diagnostics.CodeAnalysis;
using Silk.NET.OpenGL;

namespace Lumo.Platform.Graphics;

/// <summary>
/// OpenGL as the game uses it: makes textures and targets, and remembers the state that drawing depends on. It belongs to
/// the thread of its context.
/// </summary>
public sealed partial class GraphicsDevice : IDisposable
{
    private const ulong ONE_SECOND = 1_000_000_000;

    // Frames after which a picture that nobody draws gives its memory back: about a minute.
    private const int PATIENCE = 3600;
    private const int TIDYING_RATE = 60;

    private readonly IGraphicsContext context;
    private readonly Texture ownWhite;
    private RenderTarget? target;
    private nint fence;

    public GraphicsDevice(IGraphicsContext context)
    {
        this.context = context;
        context.MakeCurrent();
        Begin();
        ownWhite = CreateTexture(new Picture(1, 1, [255, 255, 255, 255]));
        White = ResetWhite();
    }

    public string Name { get; private set; }
    public string Vendor { get; private set; }
    public string Version { get; private set; }
    public int MaxTextureSize { get; private set; }

    /// <summary>Plain white, for shapes of one colour. It moves to the art's pages, so that shapes and pictures go out together.</summary>
    public Sprite White { get; internal set; }

    internal GL Gl { get; private set; }
    internal bool IsDisposed { get; private set; }

    /// <summary>Frames that were shown so far.</summary>
    internal long Frame { get; private set; }

    /// <summary>Now and then, between two frames: whatever was last drawn before the given one is hardly needed.</summary>
    internal event Action<long>? Tidying;

    /// <summary>The size in pixels of what is being drawn on: the target, or the window.</summary>
    public Vector2Int Size => target is null ? context.Size : new(target.Width, target.Height);

    public Texture CreateTexture(int width, int height, int pages = 1, bool smooth = true) => new(this, width, height, pages, smooth);

    /// <summary>A texture for one picture, which it keeps.</summary>
    public Texture CreateTexture(Picture picture, bool smooth = true) => new(this, picture.Width, picture.Height, 1, smooth, () => picture);

    /// <summary>
    /// One that gets its picture when it is first drawn, again when it was not seen for long, and after the card was lost; null leaves it empty.
    /// </summary>
    public Texture CreateTexture(Vector2Int size, Func<Picture?> load) => new(this, size.X, size.Y, 1, smooth: true, load);

    public RenderTarget CreateTarget(int width, int height, bool smooth = true) => new(this, width, height, smooth);

    /// <summary>The part of the surface that is drawn on, in pixels from its lower left.</summary>
    public Rect Viewport { get; private set; }

    /// <summary>What is drawn on; null for the window.</summary>
    public RenderTarget? Target
    {
        get => target;
        set
        {
            target = value;
            RestoreTarget();
        }
    }

    /// <summary>Limits drawing to a part of the surface, in pixels from its lower left; null for all of it.</summary>
    public void SetViewport(Rect? area)
    {
        var size = Size;
        var (x, y, width, height) = area is { } r
            ? ((int)MathF.Round(r.X), (int)MathF.Round(r.Y), (int)MathF.Round(r.XMax) - (int)MathF.Round(r.X), (int)MathF.Round(r.YMax) - (int)MathF.Round(r.Y))
            : (0, 0, size.X, size.Y);
        // Targets keep their top row first, as pictures do.
        Gl.Viewport(x, target is null ? y : size.Y - y - height, (uint)Math.Max(0, width), (uint)Math.Max(0, height));
        Viewport = new(x, y, width, height);
    }

    /// <summary>Cuts off whatever lies outside a part of the surface, in pixels from its lower left; null ends that.</summary>
    public void SetScissor(Rect? area)
    {
        if (area is not { } r)
        {
            Gl.Disable(EnableCap.ScissorTest);
            return;
        }
        int x = (int)MathF.Round(r.X), y = (int)MathF.Round(r.Y), right = (int)MathF.Round(r.XMax), top = (int)MathF.Round(r.YMax);
        Gl.Enable(EnableCap.ScissorTest);
        Gl.Scissor(x, target is null ? y : Size.Y - top, (uint)Math.Max(0, right - x), (uint)Math.Max(0, top - y));
    }

    /// <summary>Fills the surface, and empties the masks.</summary>
    public void Clear(Color color)
    {
        Gl.ClearColor(color.R * color.A, color.G * color.A, color.B * color.A, color.A);
        Gl.StencilMask(0xff);
        Gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.StencilBufferBit);
    }

    /// <summary>
    /// Shows what was drawn; false when the card was lost meanwhile, see <see cref="TryRenew"/>. The card may lag behind by one
    /// frame, so that input never waits in a long queue of them.
    /// </summary>
    public bool Present()
    {
        if (!context.Present() || WasReset)
            return false;
        if (++Frame % TIDYING_RATE == 0)
            Tidying?.Invoke(Frame - PATIENCE);
        var previous = fence;
        fence = Gl.FenceSync(SyncCondition.SyncGpuCommandsComplete, SyncBehaviorFlags.None);
        if (previous != 0)
        {
            Gl.ClientWaitSync(previous, SyncObjectMask.Bit, ONE_SECOND);
            Gl.DeleteSync(previous);
        }
        return true;
    }

    /// <summary>Waits until everything is drawn, for measuring.</summary>
    public void Finish() => Gl.Finish();

    public Picture Read(RenderTarget? from = null)
    {
        var size = from is null ? context.Size : new(from.Width, from.Height);
        var picture = new Picture(size.X, size.Y);
        Gl.BindFramebuffer(FramebufferTarget.Framebuffer, from?.Handle ?? 0);
        Gl.ReadPixels<byte>(0, 0, (uint)size.X, (uint)size.Y, PixelFormat.Rgba, PixelType.UnsignedByte, picture.Pixels);
        RestoreTarget();
        if (from is null)
            FlipRows(picture);
        return picture;
    }

    /// <summary>
    /// Masks: <see cref="StencilMode.Mark"/> marks what is drawn, <see cref="StencilMode.Unmark"/> takes that back, the others draw only
    /// inside or outside of what is marked.
    /// </summary>
    internal StencilMode Stencil
    {
        get;
        set
        {
            field = value;
            var marks = value is StencilMode.Mark or StencilMode.Unmark;
            Gl.ColorMask(!marks, !marks, !marks, !marks);
            if (value == StencilMode.Off)
            {
                Gl.Disable(EnableCap.StencilTest);
                return;
            }
            Gl.Enable(EnableCap.StencilTest);
            Gl.StencilMask(marks ? 0xffu : 0);
            // Masks that overlap count once.
            Gl.StencilFunc(value is StencilMode.Unmark or StencilMode.Inside ? StencilFunction.Equal : StencilFunction.Notequal, 1, 0xff);
            var pass = value switch { StencilMode.Mark => StencilOp.Incr, StencilMode.Unmark => StencilOp.Decr, _ => StencilOp.Keep };
            Gl.StencilOp(StencilOp.Keep, StencilOp.Keep, pass);
        }
    }

    internal Sprite ResetWhite() => White = new("white", ownWhite, new(0, 0, 1, 1), new(0.5f, 0.5f));

    internal void RestoreTarget()
    {
        Gl.BindFramebuffer(FramebufferTarget.Framebuffer, target?.Handle ?? 0);
        SetViewport(null);
    }

    internal void Forget(RenderTarget gone)
    {
        if (target == gone)
            Target = null;
    }

    public void Dispose()
    {
        ownWhite.Dispose();
        Gl.Dispose();
        IsDisposed = true;
    }

    /// <summary>Takes up a context that knows nothing yet.</summary>
    [MemberNotNull(nameof(Gl), nameof(Name), nameof(Vendor), nameof(Version))]
    private void Begin()
    {
        Gl = GL.GetApi(context.GetProcAddress);
        Name = Gl.GetStringS(StringName.Renderer);
        Vendor = Gl.GetStringS(StringName.Vendor);
        Version = Gl.GetStringS(StringName.Version);
        MaxTextureSize = Gl.GetInteger(GetPName.MaxTextureSize);
        tellsResets = Gl.IsExtensionPresent("GL_KHR_robustness");
        Gl.Enable(EnableCap.Blend);
        Gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        fence = 0;
        Stencil = StencilMode.Off;
        Target = null;
    }

    private static void FlipRows(Picture picture)
    {
        var stride = picture.Width * 4;
        var row = new byte[stride];
        for (int top = 0, bottom = picture.Height - 1; top < bottom; top++, bottom--)
        {
            var a = picture.Pixels.AsSpan(top * stride, stride);
            var b = picture.Pixels.AsSpan(bottom * stride, stride);
            a.CopyTo(row);
            b.CopyTo(a);
            row.CopyTo(b);
        }
    }
}
