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
        var surface = Surface.Create(wanted.Picture);
        var made = surface is null ? null : SDL_CreateColorCursor(surface, wanted.HotSpot.X, wanted.HotSpot.Y);
        SDL_DestroySurface(surface);
        if (made is null)
            Log.LogWarning($"The mouse cursor cannot be drawn: {SDL_GetError()}");
        return made;
    }
}
