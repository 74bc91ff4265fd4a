using SDL;
using static SDL.SDL3;

namespace Lumo.Platform.Graphics;

/// <summary>OpenGL 3.3 on an SDL window, which may be one that no screen shows.</summary>
public sealed unsafe class SdlGraphicsContext : IGraphicsContext
{
    private readonly bool ownsWindow;
    private SDL_Window* window;
    private SDL_GLContextState* context;
    private bool verticalSync;

    /// <summary>Draws on a window made after <see cref="PrepareWindow"/>, with the OpenGL flag. The window stays its maker's.</summary>
    public SdlGraphicsContext(SDL_Window* window) : this(window, false)
    {
    }

    private SdlGraphicsContext(SDL_Window* window, bool ownsWindow)
    {
        this.window = window;
        this.ownsWindow = ownsWindow;
        try
        {
            Create();
        }
        catch (GraphicsException)
        {
            Dispose();
            throw;
        }
    }

    public Vector2Int Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return new(width, height);
        }
    }

    /// <summary>Frames wait for the screen, so that none is torn.</summary>
    public bool VerticalSync
    {
        get => verticalSync;
        set => verticalSync = SDL_GL_SetSwapInterval(value ? 1 : 0) && value;
    }

    /// <summary>A surface for drawing without any display.</summary>
    public static SdlGraphicsContext CreateOffscreen(int width, int height)
    {
        // Only a hint: a program that has already opened a real display goes on with it, hidden.
        if (SDL_WasInit(SDL_InitFlags.SDL_INIT_VIDEO) == 0)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new GraphicsException($"Nothing can be drawn: {SDL_GetError()}");
        PrepareWindow();
        var window = SDL_CreateWindow("offscreen"u8, width, height, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        if (window is null)
            throw new GraphicsException($"Nothing can be drawn: {SDL_GetError()}");
        return new(window, true);
    }

    /// <summary>Asks for the kind of OpenGL that the game draws with. Call it before the window is made.</summary>
    public static void PrepareWindow()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, (int)SDL_GLContextFlag.SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_RESET_NOTIFICATION, (int)SDL_GLContextResetNotification.SDL_GL_CONTEXT_RESET_LOSE_CONTEXT);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
    }

    public nint GetProcAddress(string name) => SDL_GL_GetProcAddress(name);
    public void MakeCurrent() => SDL_GL_MakeCurrent(window, context);
    public bool Present() => SDL_GL_SwapWindow(window);

    public void Renew()
    {
        Destroy();
        Create();
        VerticalSync = verticalSync;
        // Some drivers give a context for a card that shows nothing any more.
        if (!Present())
            throw new GraphicsException($"Nothing can be shown: {SDL_GetError()}");
    }

    public void Dispose()
    {
        if (window is null)
            return;
        Destroy();
        if (ownsWindow)
        {
            SDL_DestroyWindow(window);
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
        }
        window = null;
    }

    private void Create()
    {
        context = SDL_GL_CreateContext(window);
        if (context is null)
            throw new GraphicsException($"OpenGL 3.3 cannot be used: {SDL_GetError()}");
    }

    private void Destroy()
    {
        if (context is not null)
            SDL_GL_DestroyContext(context);
        context = null;
    }
}
