using SDL;
using static SDL.SDL3;

namespace Lumo.Platform.Windows;

/// <summary>The text that was last copied, here or in another program. Without a window it is known to the game alone.</summary>
public static class Clipboard
{
    private static string own = "";

    public static string Text
    {
        get => HasWindow ? SDL_GetClipboardText() ?? "" : own;
        set
        {
            own = value;
            if (HasWindow && !SDL_SetClipboardText(value))
                Log.LogWarning($"The text cannot be copied: {SDL_GetError()}");
        }
    }

    private static bool HasWindow => (SDL_WasInit(SDL_InitFlags.SDL_INIT_VIDEO) & SDL_InitFlags.SDL_INIT_VIDEO) != 0;
}
