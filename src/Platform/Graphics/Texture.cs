using Silk.NET.OpenGL;

namespace Lumo.Platform.Graphics;

/// <summary>
/// Pictures in the graphics memory: one or more pages of one size. All textures have pages, so that one shader draws them
/// all and sprites of different pages go out in one call.
/// </summary>
public sealed class Texture : IDisposable
{
    private readonly GraphicsDevice device;
    private readonly bool smooth;
    private readonly Func<Picture?>? load;

    internal Texture(GraphicsDevice device, int width, int height, int pages, bool smooth, Func<Picture?>? load = null)
    {
        this.device = device;
        this.smooth = smooth;
        this.load = load;
        Width = width;
        Height = height;
        Pages = pages;
        Make();
        device.Renewed += Make;
    }

    public int Width { get; }
    public int Height { get; }
    public int Pages { get; }
    internal uint Handle { get; private set; }

    public void Upload(Picture picture, int page = 0, int x = 0, int y = 0) =>
        Upload(picture.Pixels, picture.Width, picture.Height, page, x, y);

    /// <summary>Copies rows of pixels to a place on a page; stride is the length of a source row in pixels, 0 for the width.</summary>
    public unsafe void Upload(ReadOnlySpan<byte> pixels, int width, int height, int page, int x, int y, int stride = 0)
    {
        var gl = device.Gl;
        gl.BindTexture(TextureTarget.Texture2DArray, Handle);
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 4);
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, stride);
        fixed (byte* first = pixels)
        {
            gl.TexSubImage3D(TextureTarget.Texture2DArray, 0, x, y, page, (uint)width, (uint)height, 1,
                PixelFormat.Rgba, PixelType.UnsignedByte, first);
        }
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, 0);
    }

    public void Dispose()
    {
        device.Renewed -= Make;
        // A device takes its memory along when it goes first.
        if (Handle != 0 && !device.IsDisposed)
            device.Gl.DeleteTexture(Handle);
        Handle = 0;
    }

    private unsafe void Make()
    {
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
}
