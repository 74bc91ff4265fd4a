using Lumo.Platform.Input;

namespace Lumo.Tests.Managers;

public sealed class CursorManagerTests : IDisposable
{
    private readonly RunningGame game = new();
    private readonly InputState devices = new();

    public CursorManagerTests()
    {
        Cursors.Devices = devices;
        MoveMouse(100, 100);
    }

    private CursorManager Cursors => game.Main.CursorManager;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_most_important_source_that_is_enabled_shapes_the_cursor()
    {
        var (held, hovered, low) = (new Source(5, CursorType.Drag), new Source(3, CursorType.Point), new Source(0, CursorType.Move));
        foreach (var source in new[] { held, low, hovered })
            Cursors.AddCursorSource(source);
        Assert.Equal(CursorType.Drag, Cursors.TargetCursorType);
        held.SetEnabled(false);
        Assert.Equal(CursorType.Point, Cursors.TargetCursorType);

        hovered.IsThere = false;
        game.Tree.Update(0.1f);
        Assert.Equal(CursorType.Move, Cursors.TargetCursorType);
        Assert.Equal((true, false), (Cursors.RemoveCursorSource(low), Cursors.RemoveCursorSource(low)));
        Assert.Equal(CursorType.Arrow, Cursors.TargetCursorType);
    }

    [Fact]
    public void Outside_of_the_window_the_cursor_is_an_arrow()
    {
        Cursors.AddCursorSource(new Source(0, CursorType.Point));
        MoveMouse(-1, 100);
        Assert.Equal(CursorType.Arrow, Cursors.TargetCursorType);
        MoveMouse(50, 50);
        Assert.Equal(CursorType.Point, Cursors.TargetCursorType);
    }

    private void MoveMouse(float x, float y)
    {
        devices.MoveMouse(new(x, y));
        devices.NextFrame();
        game.Tree.Update(0.1f);
    }

    private sealed class Source(int priority, CursorType type) : CursorSource
    {
        public bool IsThere { get; set; } = true;
        public override CursorType CursorType => type;
        public override int Priority => priority;
        public override bool IsValid() => IsThere;
    }
}
