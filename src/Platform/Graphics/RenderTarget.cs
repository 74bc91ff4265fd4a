/*
 * Pairs a texture with a framebuffer and a depth-stencil renderbuffer, so that it can be drawn
 * into and read back through the device. The constructor builds them with Make and hooks Make to
 * the device's Renewed event, which builds them anew. Dispose unhooks it before deleting anything.
 */
using Silk.NET.OpenGL;

namespace Lumo.Platform.Graphics;

/// <summary>A texture that can be drawn on, with a stencil for masks.</summary>
public sealed class RenderTarget : IDisposable
{
    private readonly GraphicsDevice device;
    private uint stencil;

    internal RenderTarget(GraphicsDevice device, int width, int height, bool smooth)
    {
        this.device = device;
        // Make attaches this texture and takes its size for the stencil, so it has to exist first.
        Texture = new(device, width, height, 1, smooth);
        Make();
        device.Renewed += Make;
    }

    public Texture Texture { get; }
    public int Width => Texture.Width;
    public int Height => Texture.Height;
    internal uint Handle { get; private set; }

    /// <summary>Reads back what was drawn.</summary>
    public Picture Read() => device.Read(this);

    public void Dispose()
    {
        // Handle is 0 after the first call, so a second one does nothing.
        if (Handle == 0)
            return;
        device.Renewed -= Make;
        device.Forget(this);
        device.Gl.DeleteFramebuffer(Handle);
        device.Gl.DeleteRenderbuffer(stencil);
        Texture.Dispose();
        Handle = 0;
    }

    private void Make()
    {
        var gl = device.Gl;
        // After a renewal the old numbers belong to the lost context, so they are overwritten
        // without being deleted.
        Handle = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Handle);
        gl.FramebufferTextureLayer(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, Texture.Handle, 0, 0);
        stencil = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, stencil);
        gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.Depth24Stencil8, (uint)Width, (uint)Height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthStencilAttachment,
            RenderbufferTarget.Renderbuffer, stencil);
        // Asked while this framebuffer is still bound; RestoreTarget then runs before the throw,
        // so a failure cannot skip it.
        var status = gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer);
        device.RestoreTarget();
        // A lost card answers nothing, and the target is made again.
        if (status != GLEnum.FramebufferComplete && status != 0)
            throw new GraphicsException($"A {Width} x {Height} target cannot be drawn on: {status}");
    }
}
