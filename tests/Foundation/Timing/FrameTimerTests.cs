namespace Lumo.Foundation.Tests.Timing;

public class FrameTimerTests
{
    [Theory]
    [InlineData(1.5f, 45)]
    [InlineData(0.1f, 3)]
    [InlineData(0.05f, 1)]
    [InlineData(-0.05f, -2)]
    public void Seconds_round_down_to_ticks(float seconds, int ticks) => Assert.Equal(ticks, Ticks.FromSeconds(seconds));

    [Fact]
    public void Smoothing_goes_the_same_part_of_the_way()
    {
        Assert.Equal(5, Ticks.SmoothDamp(0, 10, 0.5f));
        Assert.Equal(7.5f, Ticks.SmoothDamp(0, 10, 0.5f, 60));
        Assert.Equal(new Vector2(5, -5), Ticks.SmoothDamp(Vector2.Zero, new Vector2(10, -10), 0.5f));
    }

    [Theory]
    [InlineData(30, 1f, 30)]
    [InlineData(3, 1.5f, 2)]
    [InlineData(10, 0.5f, 20)]
    [InlineData(1, 0.1f, 11)]
    public void Expires_after_its_time(int time, float speed, int runs)
    {
        var timer = new FrameTimer(time);
        for (var i = 1; i < runs; i++)
            Assert.False(timer.RunToExpired(speed));
        Assert.True(timer.RunToExpired(speed));
        Assert.True(timer.PassedFrame(0));

        var frame = timer.Frame;
        timer.Run(speed);
        Assert.Equal(frame, timer.Frame);
        Assert.False(timer.PassedFrame(0));
    }

    [Fact]
    public void The_time_left_only_ever_shrinks()
    {
        var timer = new FrameTimer(10);
        timer.Run(0.5f);
        Assert.Equal((10, 1024), (timer.Frame, timer.FrameFraction));
        Assert.Equal(0.95f, timer.GetTimeoutPercentage());
        timer.Run(0.5f);
        Assert.Equal((9, 0), (timer.Frame, timer.FrameFraction));
        Assert.Equal(0.9f, timer.GetTimeoutPercentage());
    }

    [Fact]
    public void Set_seconds_keeps_the_fraction_and_the_length()
    {
        var timer = new FrameTimer(90);
        timer.SetSeconds(1.25f); // 37.5 ticks
        Assert.Equal((90, 38, 1024), (timer.MaxFrame, timer.Frame, timer.FrameFraction));
        Assert.Equal(37.5f / 90, timer.GetTimeoutPercentage());
    }

    [Fact]
    public void Counts_intervals_left_behind_and_marks_reached()
    {
        var timer = new FrameTimer(61);
        timer.Run();
        Assert.Equal((0, true, true), (timer.PassedIntervalCount(30), timer.PassedFrame(60), timer.PassedFrameFromMax(1)));
        timer.Run();
        Assert.Equal((1, false), (timer.PassedIntervalCount(30), timer.PassedFrame(60)));
        Assert.Equal(0, timer.PassedIntervalCount(0));
    }

    [Theory]
    [InlineData(61, 1f, 30f)]
    [InlineData(60, 0.1f, 7f)]
    [InlineData(60, 0.37f, 2.5f)]
    [InlineData(100, 2.6f, 0.75f)]
    [InlineData(5, 8f, 30f)]
    public void Each_mark_is_passed_once_at_any_speed(int time, float speed, float interval)
    {
        var timer = new FrameTimer(time);
        var passed = new List<float>();
        while (!timer.Expired)
        {
            timer.Run(speed);
            foreach (var mark in timer.IteratePassedFrames(interval))
                passed.Add(mark);
        }
        var expected = new List<float>();
        for (var k = (int)MathF.Ceiling(time / interval) - 1; k >= 0; k--)
            expected.Add(k * interval);
        Assert.Equal(expected, passed);
    }

    [Theory]
    [InlineData(0f)]
    [InlineData(-1f)]
    [InlineData(1e-30f)]
    [InlineData(float.NaN)]
    [InlineData(float.PositiveInfinity)]
    public void Impossible_intervals_yield_nothing(float interval)
    {
        var timer = new FrameTimer(10);
        timer.Run();
        Assert.Empty(timer.IteratePassedFrames(interval));
    }

    [Fact]
    public void Stops_and_starts_again()
    {
        var timer = new FrameTimer();
        Assert.True(timer.Expired);
        timer.ResetTime(20);
        Assert.Equal((20, 20, false), (timer.MaxFrame, timer.Frame, timer.Expired));
        timer.Run(1.5f);
        timer.Stop();
        Assert.Equal((20, 0, 0, 0), (timer.MaxFrame, timer.Frame, timer.FrameFraction, timer.LastFrame));
        Assert.True(((FrameTimer?)null).RunToExpiredOrNull());
        Assert.False(((FrameTimer?)null).RunToExpiredAndNotNull());
    }
}
