using static SDL.SDL3;

namespace Lumo.Platform.Windows;

/// <summary>Tells the player something while there is no game to tell it.</summary>
public static unsafe class MessageWindow
{
    /// <summary>Waits until it is read. Does nothing where nobody could read it.</summary>
    public static void Show(string title, string text)
    {
        if (SDL_GetHint(SDL_HINT_VIDEO_DRIVER) is not ("offscreen" or "dummy"))
            SDL_ShowSimpleMessageBox(SDL.SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, text, null);
    }
}
