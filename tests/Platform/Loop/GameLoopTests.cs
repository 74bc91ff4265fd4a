/*
 * Drives a GameLoop by hand through Step, without a window, and watches it through a Counter
 * component in the scene. A step takes in the waiting input, runs the scene's frame and as many
 * fixed steps as the scaled time has earned. Quitting is asked for through the input and can be
 * refused.
 */
using Lumo.Platform.Input;
using Lumo.Platform.Loop;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Tests.Loop;

public class GameLoopTests
{
    private readonly GameLoop loop = new(new SceneTree(), new InputState());

    [Fact]
    public void Scenes_see_the_input_of_their_frame()
    {
        var counter = loop.Tree.AddRoot("scene").Add(new Counter(loop.Input));
        loop.Input.PressButton(0);
        loop.Input.ReleaseButton(0);
        loop.Step(0.01f);
        loop.Step(0.01f);
        Assert.Equal(1, counter.Clicks);
    }

    /// <summary>
    /// Each row plays one second of real time. At 20 frames some frames must run two fixed steps to
    /// reach 30. One step fewer is accepted because the summed frame times are rounded.
    /// </summary>
    [Theory]
    [InlineData(100, 1, 30)]
    [InlineData(20, 1, 30)]
    [InlineData(60, 0.5f, 15)]
    [InlineData(60, 0, 0)]
    public void Fixed_steps_keep_their_pace_at_any_frame_rate(int frames, float scale, int steps)
    {
        var counter = loop.Tree.AddRoot("scene").Add(new Counter(loop.Input));
        loop.Tree.TimeScale = scale;
        for (var i = 0; i < frames; i++)
            loop.Step(1f / frames);
        Assert.InRange(counter.Steps, steps - 1, steps);
        Assert.Equal(scale, counter.Time, 3);
        // RunTime ignores the time scale, unlike the time that components receive.
        Assert.Equal(1, loop.Tree.RunTime, 3);
    }

    [Fact]
    public void The_game_may_keep_the_player_from_leaving()
    {
        var asked = 0;
        // Refuses the first request and grants the second. A refusal uses the request up: the
        // second step does not ask again.
        loop.Quitting = () => ++asked > 1;
        loop.Input.Quit();
        loop.Step(0.01f);
        loop.Step(0.01f);
        Assert.Equal((1, false), (asked, loop.IsOver));
        loop.Input.Quit();
        loop.Step(0.01f);
        Assert.Equal((2, true), (asked, loop.IsOver));
    }

    private sealed class Counter(InputState input) : Component
    {
        public int Clicks { get; private set; }
        public int Steps { get; private set; }
        public float Time { get; private set; }

        protected override void OnFixedStep() => Steps++;

        protected override void OnFrame(float deltaTime)
        {
            Time += deltaTime;
            // Counts frames in which the button went down, so a click seen in two frames would
            // show up as 2.
            Clicks += input.GetMouseButtonDown(0) ? 1 : 0;
        }
    }
}
