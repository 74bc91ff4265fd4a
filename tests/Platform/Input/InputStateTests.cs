/*
 * Feeds raw events into an InputState and checks what a game would read from it frame by frame.
 * Events wait until NextFrame, which turns them into the state of one frame: what went down, what
 * is held, what went up and what was typed. Reading before the first NextFrame would therefore not
 * show them.
 */
using Lumo.Platform.Input;

namespace Lumo.Platform.Tests.Input;

public class InputStateTests
{
    /// <summary>
    /// xUnit builds a new instance of the class for each test, so no keys or touches carry over.
    /// </summary>
    private readonly InputState input = new();

    [Fact]
    public void A_click_within_a_frame_is_pressed_and_released()
    {
        input.MoveMouse(new(10, 20));
        input.PressButton(0);
        input.ReleaseButton(0);
        input.PressKey(KeyCode.A);
        input.ReleaseKey(KeyCode.A);
        input.NextFrame();
        Assert.Equal((true, false, true), (input.GetMouseButtonDown(0), input.GetMouseButton(0), input.GetMouseButtonUp(0)));
        Assert.Equal((true, false, true), (input.GetKeyDown(KeyCode.A), input.GetKey(KeyCode.A), input.GetKeyUp(KeyCode.A)));
        input.NextFrame();
        Assert.Equal((false, false), (input.GetMouseButtonDown(0), input.GetKeyUp(KeyCode.A)));
    }

    [Fact]
    public void Every_click_of_a_fast_hand_counts_where_it_was_made()
    {
        // Five clicks arrive before a single frame has passed. Each must get a frame of its own
        // together with its mouse position; if moves were applied at once, every click would be
        // found at 5. Eight frames leave room to notice surplus clicks.
        for (var i = 1; i <= 5; i++)
        {
            input.MoveMouse(new(i, i));
            input.PressButton(0);
            input.ReleaseButton(0);
        }
        var places = new List<float>();
        for (var frame = 0; frame < 8; frame++)
        {
            input.NextFrame();
            if (input.GetMouseButtonDown(0) && input.GetMouseButtonUp(0))
                places.Add(input.MousePosition.X);
        }
        Assert.Equal([1, 2, 3, 4, 5], places);
    }

    [Fact]
    public void A_held_key_stays_down_and_repeats_only_when_typed()
    {
        input.PressKey(KeyCode.LeftArrow);
        input.NextFrame();
        // A repeat counts as typed but not as a new press, so GetKeyDown stays false.
        input.PressKey(KeyCode.LeftArrow, isRepeat: true);
        input.NextFrame();
        Assert.Equal((true, false, true), (input.GetKey(KeyCode.LeftArrow), input.GetKeyDown(KeyCode.LeftArrow), input.GetKeyTyped(KeyCode.LeftArrow)));
        // Losing focus lets go of held keys, since their release may never reach the window. The
        // game sees an ordinary GetKeyUp.
        input.ChangeFocus(false);
        input.NextFrame();
        Assert.Equal((false, true, false), (input.GetKey(KeyCode.LeftArrow), input.GetKeyUp(KeyCode.LeftArrow), input.HasFocus));
    }

    [Fact]
    public void Fingers_go_through_their_phases_however_short_the_tap()
    {
        // Press and release come in the same frame, yet Began and Ended must be seen in separate
        // frames before the touch disappears.
        input.PressTouch(0, new(5, 5));
        input.ReleaseTouch(0, new(6, 6));
        var phases = new List<TouchPhase?>();
        for (var frame = 0; frame < 3; frame++)
        {
            input.NextFrame();
            phases.Add(input.Touches.Count > 0 ? input.Touches[0].Phase : null);
        }
        Assert.Equal([TouchPhase.Began, TouchPhase.Ended, null], phases);
    }

    [Fact]
    public void Text_is_composed_then_typed()
    {
        input.Compose(new("ni", 0, 2));
        input.NextFrame();
        Assert.Equal("ni", input.Composition.Text);
        // Pieces typed within one frame are joined in order and end the composition. The typed
        // text lasts for that frame only.
        input.TypeText("你");
        input.TypeText("好");
        input.NextFrame();
        Assert.Equal(("你好", ""), (input.TypedText, input.Composition.Text));
        input.NextFrame();
        Assert.Equal("", input.TypedText);
    }
}
