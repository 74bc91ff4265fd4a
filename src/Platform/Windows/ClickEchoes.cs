using SDL;

namespace Lumo.Platform.Windows;

/// <summary>
/// Under X, where a window manager looks at each click before the window does, a very short one arrives twice, on a busy machine some 20
/// milliseconds apart. Nobody lets go of a button and presses it again at the same place so soon.
/// </summary>
internal sealed class ClickEchoes
{
    private const ulong SHORTEST_PAUSE = 30_000_000;

    private SDL_MouseButtonEvent released;
    private SDLButton? echoing;

    /// <summary>Whether the event only repeats the click before it.</summary>
    public bool Hears(in SDL_MouseButtonEvent e)
    {
        if (e.type == SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN)
        {
            var isEcho = released.timestamp > 0 && e.timestamp - released.timestamp < SHORTEST_PAUSE
                && (e.Button, e.x, e.y) == (released.Button, released.x, released.y);
            echoing = isEcho ? e.Button : null;
            return isEcho;
        }
        released = e;
        if (echoing != e.Button)
            return false;
        echoing = null;
        return true;
    }
}
