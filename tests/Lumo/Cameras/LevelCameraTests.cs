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
        var rig = new SceneTree().AddRoot("rig");
        var pivot = new SceneObject("pivot", rig);
        var camera = new SceneObject("camera", pivot).Add(new Camera());
        var shown = rig.Add(new LevelCamera { _viewportPivot = pivot, _camera = camera, leftspace = covered, cameraRotation = rotation });

        shown.SetPosition(new(10.2f, 3, -10), new(x, y));

        var seen = camera.WorldToViewportPoint(new(10.2f, 3, 0));
        Assert.Equal((x, y), (seen.X, seen.Y), static (a, b) => MathF.Abs(a.Item1 - b.Item1) < 0.001f && MathF.Abs(a.Item2 - b.Item2) < 0.001f);
    }
}
