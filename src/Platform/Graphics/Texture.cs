using Silk.NET.OpenGL;

namespace Lumo.Platform.Graphics;

/// <summary>
/// Pictures in the graphics memory: one or more pages of one size. All textures have pages, so that one shader draws them
/// all and sprites of different pages go out in one call.
/// </summary>
public sealed class Texture : IDisposable
{
    private const int SMALLER_COPIES = 3;
    private const float SHARPER = -0.5f;

    private readonly GraphicsDevice device;
    private readonly bool smooth;
    private readonly Func<Picture?>? load;
    private long lastDrawn;
    private bool isShownSmall;
    private bool hasSmallerCopies;

    internal Texture(GraphicsDevice device, int width, int height, int pages, bool smooth, Func<Picture?>? load = null)
    {
        this.device = device;
        this.smooth = smooth;
        this.load = load;
        Width = width;
        Height = height;
        Pages = pages;
        IsAway = load is not null;
        if (!IsAway)
            Make();
        device.Renewed += Renew;
        device.Tidying += PutAway;
    }

    public int Width { get; }
    public int Height { get; }
    public int Pages { get; }
    internal uint Handle { get; private set; }

    /// <summary>It takes no memory: nobody has drawn it yet, or not for long.</summary>
    internal bool IsAway { get; private set; }

    /// <summary>Copies a picture to a place on a page, counted from the upper left.</summary>
    public void Upload(Picture picture, int page = 0, int x = 0, int y = 0)
    {
        device.Gl.BindTexture(TextureTarget.Texture2DArray, Handle);
        device.Gl.TexSubImage3D<byte>(TextureTarget.Texture2DArray, 0, x, y, page, (uint)picture.Width, (uint)picture.Height, 1,
            PixelFormat.Rgba, PixelType.UnsignedByte, picture.Pixels);
    }

    /// <summary>Empties all pages: some cards hand out memory as somebody left it. Not while something is drawn.</summary>
    public void Clear()
    {
        var gl = device.Gl;
        var frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        gl.ClearColor(0, 0, 0, 0);
        for (var page = 0; page < Pages; page++)
        {
            gl.FramebufferTextureLayer(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, Handle, 0, page);
            gl.Clear(ClearBufferMask.ColorBufferBit);
        }
        gl.DeleteFramebuffer(frame);
        device.RestoreTarget();
    }

    /// <summary>It is drawn at less than half its size, where thin lines would break. Pages that many pictures share stay as they are.</summary>
    internal void ShowSmall() => isShownSmall = smooth && load is not null;

    /// <summary>Whatever is drawn next shows it.</summary>
    internal void Bind()
    {
        lastDrawn = device.Frame;
        if (IsAway)
            Make();
        device.Gl.BindTexture(TextureTarget.Texture2DArray, Handle);
        if (isShownSmall && !hasSmallerCopies)
            MakeSmallerCopies();
    }

    public void Dispose()
    {
        device.Renewed -= Renew;
        device.Tidying -= PutAway;
        // A device takes its memory along when it goes first.
        if (Handle != 0 && !device.IsDisposed)
            device.Gl.DeleteTexture(Handle);
        Handle = 0;
        IsAway = false;
    }

    private void Renew()
    {
        if (!IsAway)
            Make();
    }

    private void PutAway(long before)
    {
        if (load is null || IsAway || lastDrawn >= before)
            return;
        device.Gl.DeleteTexture(Handle);
        Handle = 0;
        IsAway = true;
    }

    private unsafe void Make()
    {
        IsAway = false;
        hasSmallerCopies = false;
        var gl = device.Gl;
        Handle = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2DArray, Handle);
        gl.TexImage3D(TextureTarget.Texture2DArray, 0, InternalFormat.Rgba8, (uint)Width, (uint)Height, (uint)Pages, 0,
            PixelFormat.Rgba, PixelType.UnsignedByte, null);
        var filter = (int)(smooth ? GLEnum.Linear : GLEnum.Nearest);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureMinFilter, filter);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureMagFilter, filter);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureMaxLevel, 0);
        if (load?.Invoke() is { } picture)
            Upload(picture);
    }

    private void MakeSmallerCopies()
    {
        hasSmallerCopies = true;
        var gl = device.Gl;
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureMaxLevel, SMALLER_COPIES);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureMinFilter, (int)GLEnum.LinearMipmapLinear);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureLodBias, SHARPER);
        gl.GenerateMipmap(TextureTarget.Texture2DArray);
    }
}
