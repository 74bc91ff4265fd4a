using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Lumo.Platform.Windows;

/// <summary>Tells the player something while there is no game to tell it.</summary>
public static unsafe class MessageWindow
{
    /// <summary>Waits until it is read. Does nothing where nobody could read it.</summary>
    public static void Show(string title, string text)
    {
        try
        {
            if (SDL_GetHint(SDL_HINT_VIDEO_DRIVER) is not ("offscreen" or "dummy"))
                SDL_ShowSimpleMessageBox(SDL.SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, text, null);
        }
        // Whoever starts the program out of the archive has nothing but the program.
        catch (DllNotFoundException)
        {
            if (OperatingSystem.IsWindows())
                _ = MessageBoxW(0, text, title, 0x10);
        }
    }

    [DllImport("user32", CharSet = CharSet.Unicode)]
    private static extern int MessageBoxW(nint owner, string text, string title, uint kind);
}
