using Lumo.Platform.Input;
using SDL;
using static SDL.SDL3;

namespace Lumo.Platform.Windows;

public sealed unsafe partial class GameWindow
{
    private readonly List<SDL_FingerID> fingers = [];
    private readonly CursorPicture cursor = new();
    private readonly ClickEchoes echoes = new();
    private SDL_MouseButtonFlags swallowed;
    private Rect? textArea;

    /// <summary>Sound cards came or went; tells whether there is any now.</summary>
    public event Action<bool>? SoundCardsChanged;

    /// <summary>Hands on what happened since the last time, and shows the cursor and text area that the game wishes.</summary>
    public void Pump()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
            Feed(e);
        cursor.Show(input.Cursor, Density);
        if (input.TextArea != textArea)
            SetTextArea(input.TextArea);
    }

    private void Feed(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                input.PressKey(KeyTable.Find(e.key.key, e.key.scancode), e.key.repeat);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP when KeyTable.Find(e.key.key, e.key.scancode) is var key and not KeyCode.None:
                input.ReleaseKey(key);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                input.MoveMouse(FromWindow(e.motion.x, e.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when echoes.Hears(e.button):
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN:
                input.MoveMouse(FromWindow(e.button.x, e.button.y));
                input.PressButton(ButtonOf(e.button.Button));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                input.MoveMouse(FromWindow(e.button.x, e.button.y));
                var button = (SDL_MouseButtonFlags)(1u << (int)e.button.Button - 1);
                if ((swallowed & button) != 0)
                    input.PressButton(ButtonOf(e.button.Button));
                swallowed &= ~button;
                input.ReleaseButton(ButtonOf(e.button.Button));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                // Whoever has the system turn it round wants that here, too.
                input.TurnWheel(new(e.wheel.x, e.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                input.PressTouch(NumberOf(e.tfinger.fingerID), FromShare(e.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                input.MoveTouch(NumberOf(e.tfinger.fingerID), FromShare(e.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP or SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                var finger = NumberOf(e.tfinger.fingerID);
                input.ReleaseTouch(finger, FromShare(e.tfinger), e.Type == SDL_EventType.SDL_EVENT_FINGER_CANCELED);
                fingers[finger] = default;
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                input.TypeText(e.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                input.Compose(new(e.edit.GetText() ?? "", Math.Max(0, e.edit.start), Math.Max(0, e.edit.length)));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                input.ChangeFocus(true);
                // What was pressed here and let go of elsewhere still counts as pressed, and its next press is not told.
                float x, y;
                swallowed = SDL_GetMouseState(&x, &y) & ~SDL_GetGlobalMouseState(&x, &y);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                input.ChangeFocus(false);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_ADDED or SDL_EventType.SDL_EVENT_MOUSE_REMOVED:
                input.HasMouse = SDL_HasMouse();
                break;
            case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED or SDL_EventType.SDL_EVENT_AUDIO_DEVICE_REMOVED when !e.adevice.recording:
                var cards = 0;
                SDL_free(SDL_GetAudioPlaybackDevices(&cards));
                SoundCardsChanged?.Invoke(cards > 0);
                break;
            case SDL_EventType.SDL_EVENT_QUIT:
                input.Quit();
                break;
        }
    }

    private void SetTextArea(Rect? area)
    {
        textArea = area;
        if (area is not { } r)
        {
            SDL_StopTextInput(window);
            return;
        }
        var density = Density;
        var place = new SDL_Rect
        {
            x = (int)(r.X / density), y = (int)((Size.Y - r.YMax) / density), w = (int)(r.Width / density), h = (int)(r.Height / density),
        };
        SDL_SetTextInputArea(window, &place, 0);
        if (!SDL_TextInputActive(window))
            SDL_StartTextInput(window);
    }

    /// <summary>From the system's units, the first row at the top, to pixels from the lower left.</summary>
    private Vector2 FromWindow(float x, float y) => new(x * Density, Size.Y - y * Density);

    private Vector2 FromShare(in SDL_TouchFingerEvent finger) => new(finger.x * Size.X, (1 - finger.y) * Size.Y);

    private static int ButtonOf(SDLButton button) => (int)button switch { 2 => 2, 3 => 1, var other => other - 1 };

    /// <summary>The system numbers fingers as it likes; the game counts them from 0.</summary>
    private int NumberOf(SDL_FingerID finger)
    {
        var number = fingers.IndexOf(finger);
        if (number >= 0)
            return number;
        number = fingers.IndexOf(default);
        if (number < 0)
        {
            number = fingers.Count;
            fingers.Add(default);
        }
        fingers[number] = finger;
        return number;
    }
}
