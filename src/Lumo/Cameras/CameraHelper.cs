using Lumo.Platform.Rendering;

namespace Lumo.Cameras;

/// <summary>How much of the scene cameras see, in scene units.</summary>
public static class CameraHelper
{
    public static Vector2 GetViewSize(Camera camera) => new(camera.OrthographicSize * 2 * camera.Aspect, camera.OrthographicSize * 2);

    public static Rect GetViewRect(Camera camera)
    {
        var size = GetViewSize(camera);
        return new(camera.Object.Position.XY - size / 2, size);
    }

    public static float GetAspect(Vector2 resolution) => resolution.X / resolution.Y;
}
