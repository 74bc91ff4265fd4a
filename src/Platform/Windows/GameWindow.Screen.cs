using SDL;
using static SDL.SDL3;

namespace Lumo.Platform.Windows;

public sealed unsafe partial class GameWindow
{
    private const float USUAL_RATE = 60;

    // The height on Windows, where nothing is enlarged.
    private const float TITLE_BAR = 31;

    /// <summary>What it takes to open it the same way again.</summary>
    public WindowPlace Place
    {
        get
        {
            int width, height;
            SDL_GetWindowSize(window, &width, &height);
            var isMaximized = (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) != 0;
            var mode = IsFullScreen ? SDL_GetWindowFullscreenMode(window) : null;
            return new(width, height, isMaximized, IsFullScreen, mode is null ? null : From(*mode));
        }
    }

    public bool IsFullScreen
    {
        get => (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
        set
        {
            if (value == IsFullScreen)
                return;
            if (!SDL_SetWindowFullscreen(window, value))
                Log.LogWarning($"The full screen cannot be switched: {SDL_GetError()}");
            SDL_SyncWindow(window);
        }
    }

    /// <summary>What the window's screen can show, the smallest first.</summary>
    public IReadOnlyList<DisplayMode> DisplayModes
    {
        get
        {
            var count = 0;
            var found = SDL_GetFullscreenDisplayModes(SDL_GetDisplayForWindow(window), &count);
            var modes = new List<DisplayMode>();
            for (var i = 0; found is not null && i < count; i++)
                modes.Add(From(*found[i]));
            SDL_free(found);
            return [.. modes.Distinct().OrderBy(m => m.Width).ThenBy(m => m.Height).ThenBy(m => m.RefreshRate)];
        }
    }

    /// <summary>The window's own size with the pace of its screen. Setting it keeps the full screen, or the window, as it is.</summary>
    public DisplayMode DisplayMode
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return new(Size.X, Size.Y, mode is null ? USUAL_RATE : From(*mode).RefreshRate);
        }
        set
        {
            if (IsFullScreen)
            {
                SDL_DisplayMode closest;
                var display = SDL_GetDisplayForWindow(window);
                if (!SDL_GetClosestFullscreenDisplayMode(display, value.Width, value.Height, value.RefreshRate, true, &closest)
                    || !SDL_SetWindowFullscreenMode(window, &closest))
                    Log.LogWarning($"The screen cannot show {value.Width} x {value.Height}: {SDL_GetError()}");
            }
            else
            {
                var density = Density;
                SDL_SetWindowSize(window, (int)MathF.Round(value.Width / density), (int)MathF.Round(value.Height / density));
            }
            SDL_SyncWindow(window);
        }
    }

    /// <summary>Pixels for each unit that the system counts in.</summary>
    private float Density => SDL_GetWindowPixelDensity(window) is > 0 and var density ? density : 1;

    // A new window may be no larger than the screen, where there is one.
    private static SDL_Window* Open(string title, WindowPlace place)
    {
        SDL_Rect screen = default;
        var display = SDL_GetPrimaryDisplay();
        var hasScreen = SDL_GetCurrentVideoDriver() != "offscreen" && SDL_GetDisplayUsableBounds(display, &screen);
        if (place.Width == 0)
        {
            // A new player's: as large as all else on a fine screen, with some of the screen left.
            var scale = hasScreen ? Math.Max(1, Math.Min(SDL_GetDisplayContentScale(display), 0.8f * Math.Min(screen.w / 1280f, screen.h / 720f))) : 1;
            place = place with { Width = (int)(1280 * scale), Height = (int)(720 * scale) };
        }
        if (hasScreen)
        {
            // It opens in the middle of the screen. Only Windows would leave its title bar above the upper edge, where nobody can reach it.
            var bar = OperatingSystem.IsWindows() ? (int)MathF.Ceiling(TITLE_BAR * SDL_GetDisplayContentScale(display)) : 0;
            place = place with { Width = Math.Min(place.Width, screen.w), Height = Math.Min(place.Height, screen.h - 2 * bar) };
        }
        var flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        if (place.IsMaximized)
            flags |= SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;
        if (place.IsFullScreen)
            flags |= SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;
        var window = SDL_CreateWindow(title, place.Width, place.Height, flags);
        // Some systems change its size only after they have shown it.
        if (window is not null)
            SDL_SyncWindow(window);
        return window;
    }

    // Some screens do not tell how often they show a picture.
    private static DisplayMode From(in SDL_DisplayMode mode) => new(
        (int)MathF.Round(mode.w * mode.pixel_density), (int)MathF.Round(mode.h * mode.pixel_density), mode.refresh_rate > 0 ? mode.refresh_rate : USUAL_RATE);
}
