using Lumo.Platform.Input;
using SDL;

namespace Lumo.Platform.Windows;

/// <summary>The system's keys by the game's numbers.</summary>
internal static class KeyTable
{
    private static readonly Dictionary<SDL_Keycode, KeyCode> table = Fill();

    /// <summary>A key with a sign that the game has no name for, such as ö or ^, counts as the one that lies there on an American keyboard.</summary>
    public static KeyCode Find(SDL_Keycode key, SDL_Scancode place)
    {
        if (!table.TryGetValue(key, out var found))
            found = BySign((int)key);
        return found == KeyCode.None && SDL3.SDL_GetScancodeName(place) is [var sign] ? BySign(char.ToLowerInvariant(sign)) : found;
    }

    private static KeyCode BySign(int sign) => sign is > 0 and < 128 && Enum.IsDefined((KeyCode)sign) ? (KeyCode)sign : KeyCode.None;

    private static Dictionary<SDL_Keycode, KeyCode> Fill()
    {
        var isMac = OperatingSystem.IsMacOS();
        var keys = new Dictionary<SDL_Keycode, KeyCode>
        {
            [SDL_Keycode.SDLK_CLEAR] = KeyCode.Clear, [SDL_Keycode.SDLK_PAUSE] = KeyCode.Pause, [SDL_Keycode.SDLK_DELETE] = KeyCode.Delete,
            [SDL_Keycode.SDLK_KP_0] = KeyCode.Keypad0, [SDL_Keycode.SDLK_KP_PERIOD] = KeyCode.KeypadPeriod,
            [SDL_Keycode.SDLK_KP_DIVIDE] = KeyCode.KeypadDivide, [SDL_Keycode.SDLK_KP_MULTIPLY] = KeyCode.KeypadMultiply,
            [SDL_Keycode.SDLK_KP_MINUS] = KeyCode.KeypadMinus, [SDL_Keycode.SDLK_KP_PLUS] = KeyCode.KeypadPlus,
            [SDL_Keycode.SDLK_KP_ENTER] = KeyCode.KeypadEnter, [SDL_Keycode.SDLK_KP_EQUALS] = KeyCode.KeypadEquals,
            [SDL_Keycode.SDLK_UP] = KeyCode.UpArrow, [SDL_Keycode.SDLK_DOWN] = KeyCode.DownArrow,
            [SDL_Keycode.SDLK_RIGHT] = KeyCode.RightArrow, [SDL_Keycode.SDLK_LEFT] = KeyCode.LeftArrow,
            [SDL_Keycode.SDLK_INSERT] = KeyCode.Insert, [SDL_Keycode.SDLK_HOME] = KeyCode.Home, [SDL_Keycode.SDLK_END] = KeyCode.End,
            [SDL_Keycode.SDLK_PAGEUP] = KeyCode.PageUp, [SDL_Keycode.SDLK_PAGEDOWN] = KeyCode.PageDown,
            [SDL_Keycode.SDLK_NUMLOCKCLEAR] = KeyCode.Numlock, [SDL_Keycode.SDLK_CAPSLOCK] = KeyCode.CapsLock,
            [SDL_Keycode.SDLK_SCROLLLOCK] = KeyCode.ScrollLock,
            [SDL_Keycode.SDLK_RSHIFT] = KeyCode.RightShift, [SDL_Keycode.SDLK_LSHIFT] = KeyCode.LeftShift,
            [SDL_Keycode.SDLK_RCTRL] = KeyCode.RightControl, [SDL_Keycode.SDLK_LCTRL] = KeyCode.LeftControl,
            [SDL_Keycode.SDLK_RALT] = KeyCode.RightAlt, [SDL_Keycode.SDLK_LALT] = KeyCode.LeftAlt,
            [SDL_Keycode.SDLK_RGUI] = isMac ? KeyCode.RightCommand : KeyCode.RightWindows,
            [SDL_Keycode.SDLK_LGUI] = isMac ? KeyCode.LeftCommand : KeyCode.LeftWindows,
            [SDL_Keycode.SDLK_MODE] = KeyCode.AltGr, [SDL_Keycode.SDLK_PRINTSCREEN] = KeyCode.Print,
            [SDL_Keycode.SDLK_APPLICATION] = KeyCode.Menu, [SDL_Keycode.SDLK_MENU] = KeyCode.Menu,
        };
        for (var i = 0u; i < 9; i++)
            keys[SDL_Keycode.SDLK_KP_1 + i] = KeyCode.Keypad1 + (int)i;
        for (var i = 0u; i < 12; i++)
            keys[SDL_Keycode.SDLK_F1 + i] = KeyCode.F1 + (int)i;
        for (var i = 0u; i < 3; i++)
            keys[SDL_Keycode.SDLK_F13 + i] = KeyCode.F13 + (int)i;
        return keys;
    }
}
