using static SDL.SDL3;

namespace Lumo.Platform.Windows;

/// <summary>The text that was last copied, here or in another program.</summary>
public static class Clipboard
{
    public static string Text
    {
        get => SDL_GetClipboardText() ?? "";
        set
        {
            if (!SDL_SetClipboardText(value))
                Log.LogWarning($"The text cannot be copied: {SDL_GetError()}");
        }
    }
}
