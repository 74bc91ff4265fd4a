using Lumo.Platform.Input;
using SDL;
using static SDL.SDL3;

namespace Lumo.Platform.Windows;

/// <summary>Shows the game's own mouse cursor.</summary>
internal sealed unsafe class CursorPicture : IDisposable
{
    private MouseCursor? shown;
    private SDL_Cursor* cursor;
    private float shownDensity;

    /// <param name="density">Pixels for each of the system's units, in which it measures a cursor.</param>
    public void Show(MouseCursor? wanted, float density = 1)
    {
        if (ReferenceEquals(wanted, shown) && density == shownDensity)
            return;
        (shown, shownDensity) = (wanted, density);
        var old = cursor;
        cursor = wanted is null ? null : Make(wanted, density);
        SDL_SetCursor(cursor is null ? SDL_GetDefaultCursor() : cursor);
        if (old is not null)
            SDL_DestroyCursor(old);
    }

    public void Dispose() => Show(null);

    private static SDL_Cursor* Make(MouseCursor wanted, float density)
    {
        var surface = Surface.Create(wanted.Picture);
        if (surface is not null && density > 1)
        {
            var fine = surface;
            surface = SDL_ScaleSurface(fine, Units(fine->w), Units(fine->h), SDL_ScaleMode.SDL_SCALEMODE_LINEAR);
            if (surface is not null)
                SDL_AddSurfaceAlternateImage(surface, fine);
            SDL_DestroySurface(fine);
        }
        var made = surface is null ? null : SDL_CreateColorCursor(surface, (int)(wanted.HotSpot.X / density), (int)(wanted.HotSpot.Y / density));
        SDL_DestroySurface(surface);
        if (made is null)
            Log.LogWarning($"The mouse cursor cannot be drawn: {SDL_GetError()}");
        return made;

        int Units(int pixels) => Math.Max(1, (int)MathF.Round(pixels / density));
    }
}
