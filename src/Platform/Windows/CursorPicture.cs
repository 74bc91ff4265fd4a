using Lumo.Platform.Input;
using SDL;
using static SDL.SDL3;

namespace Lumo.Platform.Windows;

/// <summary>Shows the game's own mouse cursor.</summary>
internal sealed unsafe class CursorPicture : IDisposable
{
    private MouseCursor? shown;
    private SDL_Cursor* cursor;

    public void Show(MouseCursor? wanted)
    {
        if (ReferenceEquals(wanted, shown))
            return;
        shown = wanted;
        var old = cursor;
        cursor = wanted is null ? null : Make(wanted);
        SDL_SetCursor(cursor is null ? SDL_GetDefaultCursor() : cursor);
        if (old is not null)
            SDL_DestroyCursor(old);
    }

    public void Dispose() => Show(null);

    private static SDL_Cursor* Make(MouseCursor wanted)
    {
        var (picture, spot) = wanted;
        // Cursors want their colours without the alpha in them.
        var pixels = (byte[])picture.Pixels.Clone();
        for (var i = 0; i < pixels.Length; i += 4)
        {
            for (var c = 0; c < 3 && pixels[i + 3] > 0; c++)
                pixels[i + c] = (byte)Math.Min(255, pixels[i + c] * 255 / pixels[i + 3]);
        }
        fixed (byte* data = pixels)
        {
            var surface = SDL_CreateSurfaceFrom(picture.Width, picture.Height, SDL_PIXELFORMAT_RGBA32, (nint)data, picture.Width * 4);
            var made = surface is null ? null : SDL_CreateColorCursor(surface, spot.X, spot.Y);
            SDL_DestroySurface(surface);
            if (made is null)
                Log.LogWarning($"The mouse cursor cannot be drawn: {SDL_GetError()}");
            return made;
        }
    }
}
