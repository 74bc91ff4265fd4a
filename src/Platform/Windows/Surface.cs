using System.Runtime.InteropServices;
using Lumo.Platform.Graphics;
using SDL;
using static SDL.SDL3;

namespace Lumo.Platform.Windows;

/// <summary>Pictures as the window system takes them.</summary>
internal static unsafe class Surface
{
    /// <summary>A copy, to be destroyed by the caller; null when there is no memory for it.</summary>
    public static SDL_Surface* Create(Picture picture)
    {
        var surface = SDL_CreateSurface(picture.Width, picture.Height, SDL_PIXELFORMAT_RGBA32);
        if (surface is null)
            return null;
        // It wants the colours without the alpha in them.
        var pixels = (byte[])picture.Pixels.Clone();
        for (var i = 0; i < pixels.Length; i += 4)
        {
            for (var c = 0; c < 3 && pixels[i + 3] > 0; c++)
                pixels[i + c] = (byte)Math.Min(255, pixels[i + c] * 255 / pixels[i + 3]);
        }
        for (var y = 0; y < picture.Height; y++)
            Marshal.Copy(pixels, y * picture.Width * 4, surface->pixels + y * surface->pitch, picture.Width * 4);
        return surface;
    }
}
