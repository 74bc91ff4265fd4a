using Lumo.Platform.Graphics;
using Lumo.Platform.Input;
using SDL;
using static SDL.SDL3;

namespace Lumo.Platform.Windows;

/// <summary>The game's window: its size, its screen, and what the player does in it. It belongs to the thread that made it.</summary>
public sealed unsafe partial class GameWindow : IDisposable
{
    private readonly InputState input;
    private readonly SdlGraphicsContext context;
    private readonly SessionWatch? session;
    private SDL_Window* window;

    public GameWindow(string title, WindowPlace place, InputState input)
    {
        this.input = input;
        // Fingers come as touches; they need not be a mouse too, nor the mouse a finger.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0"u8);
        // The click that brings the window back counts, too: its player finds the game paused, and wants to go on.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        // Chinese input methods show what is being composed in the field itself.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        SystemSigns.Complete();
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new DisplayException($"The game needs a screen, but none can be used: {SDL_GetError()}.");
        SdlGraphicsContext.PrepareWindow();
        window = Open(title, place);
        if (window is null)
        {
            var reason = SDL_GetError();
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
            throw new DisplayException($"No window can be opened: {reason}.");
        }
        try
        {
            context = new(window);
        }
        catch (GraphicsException e)
        {
            Destroy();
            // Nobody knows the player's language yet.
            throw new DisplayException(
                $"显卡驱动不支持 OpenGL 3.3，请更新驱动。\nLumo needs OpenGL 3.3. A newer driver for the graphics card may have it.\n({e.Message})");
        }
        if (OperatingSystem.IsWindows())
            session = new(SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0), () => SessionEnds?.Invoke());
        SDL_SetWindowMinimumSize(window, 640, 360);
        if (place.Mode is { } mode)
            DisplayMode = mode;
        VerticalSync = true;
    }

    /// <summary>The system is about to end the game without closing its window. Only Windows does that.</summary>
    public event Action? SessionEnds;

    /// <summary>What is drawn on.</summary>
    public IGraphicsContext Context => context;

    /// <summary>Width and height in pixels, as many as the screen really has.</summary>
    public Vector2Int Size => context.Size;

    /// <summary>Nothing of it is seen, so nothing need be drawn.</summary>
    public bool IsHidden => (SDL_GetWindowFlags(window) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN)) != 0;

    /// <inheritdoc cref="SdlGraphicsContext.VerticalSync"/>
    public bool VerticalSync
    {
        get => context.VerticalSync;
        set => context.VerticalSync = value;
    }

    /// <summary>Shows in its title bar and among the open windows: one picture in several sizes, the usual one first.</summary>
    public void SetIcon(params IReadOnlyList<Picture> sizes)
    {
        var icon = Surface.Create(sizes[0]);
        foreach (var size in sizes.Skip(1))
        {
            var other = Surface.Create(size);
            SDL_AddSurfaceAlternateImage(icon, other);
            SDL_DestroySurface(other);
        }
        if (!SDL_SetWindowIcon(window, icon))
            Log.LogWarning($"The window has no icon: {SDL_GetError()}");
        SDL_DestroySurface(icon);
    }

    /// <summary>As if the player closed it. May be called from any thread.</summary>
    public static void Close()
    {
        SDL_Event quit = new() { type = (uint)SDL_EventType.SDL_EVENT_QUIT };
        SDL_PushEvent(&quit);
    }

    public void Dispose()
    {
        if (window is null)
            return;
        cursor.Dispose();
        context.Dispose();
        Destroy();
    }

    private void Destroy()
    {
        SDL_DestroyWindow(window);
        GC.KeepAlive(session);
        window = null;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
