using Lumo.Cameras;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Tests.Cameras;

public class LevelCameraTests
{
    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(1, 0.5f, 0, 0)]
    [InlineData(1, 0.5f, 2.2f, 0)]
    [InlineData(0.5f, 0.5f, 2.2f, 90)]
    public void A_point_is_seen_at_its_place_of_the_screen(float x, float y, float covered, float rotation)
    {
        var (shown, camera) = MakeCamera();
        shown.SetSpace(covered);
        shown.SetRotation(rotation);

        shown.SetPosition(new(10.2f, 3, -10), new(x, y));

        var seen = camera.View.WorldToViewport(new(10.2f, 3));
        Assert.Equal((x, y), (seen.X, seen.Y), static (a, b) => MathF.Abs(a.Item1 - b.Item1) < 0.001f && MathF.Abs(a.Item2 - b.Item2) < 0.001f);
    }

    [Theory]
    [InlineData(0.9f)]
    [InlineData(0)]
    public void Upside_down_the_lowest_edge_lies_below_what_covers_the_top(float covered)
    {
        var (shown, camera) = MakeCamera();
        shown.SetSpace(0, covered);
        shown.SetPosition(new(10, 3, -10), new(1, 0.5f));
        var before = camera.WorldToScreenPoint(new(5, 0, 0));

        shown.SetRotation(180);

        var after = camera.WorldToScreenPoint(new(5, 0, 0));
        Assert.Equal(0, before.Y, 0.1f);
        Assert.Equal(Camera.ScreenSize.Y * (1 - covered / 6), after.Y, 0.1f);
    }

    private static (LevelCamera Shown, Camera Camera) MakeCamera()
    {
        var rig = new SceneTree().AddRoot("rig");
        var pivot = new SceneObject("pivot", rig);
        var camera = new SceneObject("camera", pivot).Add(new Camera());
        return (rig.Add(new LevelCamera { _viewportPivot = pivot, _camera = camera }), camera);
    }
}
