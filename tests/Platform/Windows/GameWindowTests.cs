using Lumo.Platform.Input;
using Lumo.Platform.Tests.Graphics;
using Lumo.Platform.Tests.Sounds;
using Lumo.Platform.Windows;
using SDL;
using static SDL.SDL3;

namespace Lumo.Platform.Tests.Windows;

// The system tells every window of a sound card that a test opens.
[Collection(nameof(AudioOutputTests))]
public unsafe class GameWindowTests
{
    [Fact]
    public void What_happens_in_the_window_reaches_the_game()
    {
        var input = new InputState();
        Screen.InWindow(input, window =>
        {
            Push(new() { button = new() { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, button = 3, x = 100, y = 50 } });
            Push(new() { button = new() { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, button = 3, x = 100, y = 50 } });
            Push(new() { key = new() { type = SDL_EventType.SDL_EVENT_KEY_DOWN, key = SDL_Keycode.SDLK_F12 } });
            Push(new() { key = new() { type = SDL_EventType.SDL_EVENT_KEY_DOWN, key = SDL_Keycode.SDLK_Z } });
            Push(new() { tfinger = new() { type = SDL_EventType.SDL_EVENT_FINGER_DOWN, fingerID = (SDL_FingerID)77, x = 0.25f, y = 1 } });
            Push(new() { wheel = new() { type = SDL_EventType.SDL_EVENT_MOUSE_WHEEL, y = -1, direction = SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED } });
            window.Pump();
            input.NextFrame();
        });
        // The right button is the game's second, and places count from the lower left.
        Assert.True(input.GetMouseButtonDown(1) && input.GetMouseButtonUp(1));
        Assert.Equal(new Vector2(100, 550), input.MousePosition);
        Assert.True(input.GetKey((KeyCode)293) && input.GetKey((KeyCode)'z'));
        Assert.Equal([new Touch(0, new(200, 0), TouchPhase.Began)], input.Touches);
        // With "natural" scrolling the system has turned it round already.
        Assert.Equal(new Vector2(0, -1), input.Wheel);
    }

    /// <summary>German and French keyboards have ö and a dead ^ where others have ; and `.</summary>
    [Fact]
    public void A_sign_that_the_game_does_not_know_counts_as_what_lies_there_elsewhere()
    {
        var input = new InputState();
        Screen.InWindow(input, window =>
        {
            Push(new() { key = new() { type = SDL_EventType.SDL_EVENT_KEY_DOWN, key = (SDL_Keycode)'ö', scancode = SDL_Scancode.SDL_SCANCODE_SEMICOLON } });
            Push(new() { key = new() { type = SDL_EventType.SDL_EVENT_KEY_DOWN, key = (SDL_Keycode)0x40000035, scancode = SDL_Scancode.SDL_SCANCODE_GRAVE } });
            Push(new() { key = new() { type = SDL_EventType.SDL_EVENT_KEY_DOWN, key = SDL_Keycode.SDLK_A, scancode = SDL_Scancode.SDL_SCANCODE_Q } });
            window.Pump();
            input.NextFrame();
        });
        Assert.True(input.GetKey(KeyCode.Semicolon) && input.GetKey(KeyCode.BackQuote) && input.GetKey(KeyCode.A) && !input.GetKey(KeyCode.Q));
    }

    [Fact]
    public void Of_sound_cards_only_those_that_play_count()
    {
        var told = 0;
        Screen.InWindow(new(), window =>
        {
            window.Pump();
            window.SoundCardsChanged += _ => told++;
            foreach (var isMicrophone in new[] { true, false })
                Push(new() { adevice = new() { type = SDL_EventType.SDL_EVENT_AUDIO_DEVICE_REMOVED, which = (SDL_AudioDeviceID)7, recording = isMicrophone } });
            window.Pump();
        });
        Assert.Equal(1, told);
    }

    /// <summary>Some window managers hand on a short click twice.</summary>
    [Fact]
    public void A_click_that_arrives_twice_counts_once()
    {
        var input = new InputState();
        var clicks = 0;
        Screen.InWindow(input, window =>
        {
            foreach (var time in new[] { 1000, 1001, 1060 })
            {
                foreach (var type in new[] { SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP })
                    Push(new() { button = new() { type = type, button = 1, x = 100, y = 50, timestamp = (ulong)time * 1_000_000 } });
            }
            window.Pump();
            for (var frame = 0; frame < 5; frame++)
            {
                input.NextFrame();
                clicks += input.GetMouseButtonDown(0) ? 1 : 0;
            }
        });
        Assert.Equal(2, clicks);
    }

    private static void Push(SDL_Event e) => Assert.True(SDL_PushEvent(&e));
}
