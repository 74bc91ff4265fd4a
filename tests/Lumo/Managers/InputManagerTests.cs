using Lumo.Platform.Input;

namespace Lumo.Tests.Managers;

public sealed class InputManagerTests : IDisposable
{
    private readonly RunningGame game = new();
    private readonly InputState devices = new();
    private readonly List<string> seen = [];

    public InputManagerTests()
    {
        Input.Devices = devices;
        Input.InitKeys();
        game.Main.Game.AddTrigger(new Trigger<LogicCallbacks.PostPointerActionParams>(
            LogicCallbacks.POST_POINTER_ACTION, (param, _) => seen.Add($"{param.type}.{param.button} {param.phase} {param.delta.X}"), 0));
    }

    private InputManager Input => game.Main.InputManager;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_click_within_a_frame_is_a_press_and_a_release()
    {
        devices.MoveMouse(new(10, 5));
        devices.PressButton(0);
        devices.ReleaseButton(0);
        Assert.Equal(["0.0 Press 10", "0.0 Release 10", "0.1 None 10", "0.2 None 10"], Step());
        Assert.Equal(["0.0 None 0", "0.1 None 0", "0.2 None 0"], Step());
    }

    [Fact]
    public void The_mouse_takes_over_from_a_finger_only_with_a_click_in_the_window()
    {
        devices.PressTouch(4, new(1, 1));
        Assert.Equal(["1.4 Press 0"], Step());
        devices.MoveTouch(4, new(3, 1));
        Assert.Equal(["1.4 Hold 2"], Step());
        devices.ReleaseTouch(4, new(3, 1));
        Assert.Equal(["1.4 Release 0"], Step());

        devices.MoveMouse(new(-5, 1));
        devices.PressButton(0);
        Assert.Empty(Step());
        devices.ReleaseButton(0);
        devices.MoveMouse(new(5, 1));
        Assert.Empty(Step());
        devices.PressButton(0);
        Assert.Contains("0.0 Press 5", Step());
        Assert.Equal(PointerTypes.MOUSE, Input.GetActivePointerType());
    }

    [Fact]
    public void A_finger_that_rests_has_not_moved_when_another_is_lifted()
    {
        devices.PressTouch(0, new(1, 1));
        devices.PressTouch(1, new(9, 1));
        Step();
        devices.ReleaseTouch(0, new(1, 1));
        Assert.Equal(["1.0 Release 0", "1.1 Hold 0"], Step());
        Assert.Equal(["1.1 Hold 0"], Step());
    }

    [Fact]
    public void What_is_touched_knows_where_at_once()
    {
        devices.PressTouch(4, new(7, 1));
        devices.NextFrame();
        Assert.Equal(new Vector2(7, 1), Input.GetPointerScreenPosition(PointerTypes.TOUCH, 0));
    }

    [Fact]
    public void A_held_key_repeats_after_a_while()
    {
        devices.PressKey(KeyCode.UpArrow);
        var answers = Enumerable.Range(0, 6).Select(_ =>
        {
            Step(0.15f);
            return Input.GetKeyDownOrHold(KeyCode.UpArrow);
        });
        Assert.Equal([true, false, false, false, true, true], answers);
    }

    [Fact]
    public void Of_two_keys_the_one_that_is_listed_first_counts()
    {
        devices.PressKey(KeyCode.B);
        devices.PressKey(KeyCode.A);
        Step();
        Assert.Equal(KeyCode.A, Input.GetCurrentPressedKey());
        Step();
        Assert.Equal(KeyCode.None, Input.GetCurrentPressedKey());
        Assert.Equal(["A", "小键盘 Enter", "右Command", "未知"],
            new[] { KeyCode.A, KeyCode.KeypadEnter, KeyCode.RightCommand, (KeyCode)999 }.Select(Input.GetKeyCodeNameKey));
    }

    private string[] Step(float seconds = 0.1f)
    {
        seen.Clear();
        devices.NextFrame();
        game.Tree.Update(seconds);
        return [.. seen];
    }
}
