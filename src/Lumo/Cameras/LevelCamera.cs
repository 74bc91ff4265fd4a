using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.Cameras;

/// <summary>Shows a point of the scene at a chosen place of the screen, whatever the screen's shape.</summary>
public sealed class LevelCamera : Component
{
    /// <summary>What the view turns about.</summary>
    public SceneObject? _viewportPivot;

    /// <summary>Lies below the pivot.</summary>
    public Camera? _camera;
    public Vector3 cameraPosition;

    /// <summary>Where the point is seen, in shares of the screen from the lower left.</summary>
    public Vector2 cameraAnchor = new(0.5f, 0.5f);
    public Vector3 cameraShakeOffset;

    /// <summary>In degrees.</summary>
    public float cameraRotation;

    /// <summary>Scene units at the left that do not count when the view turns, because something covers them.</summary>
    public float leftspace;

    /// <summary>The same at the top.</summary>
    public float topspace;

    private float wholeSize;

    public Camera? Camera => _camera;
    [NotAuthored]
    public Vector3 CameraPosition { get => cameraPosition; set => Set(ref cameraPosition, value); }
    [NotAuthored]
    public Vector2 CameraAnchor { get => cameraAnchor; set => Set(ref cameraAnchor, value); }
    [NotAuthored]
    public Vector3 ShakeOffset { get => cameraShakeOffset; set => Set(ref cameraShakeOffset, value); }

    public void SetPosition(Vector3 position, Vector2 anchor)
    {
        (cameraPosition, cameraAnchor) = (position, anchor);
        UpdatePosition();
    }

    public void SetSpace(float left, float top = 0)
    {
        topspace = top;
        Set(ref leftspace, left);
    }

    public void SetRotation(float rotation) => Set(ref cameraRotation, rotation);
    public float GetRotation() => cameraRotation;

    public void UpdatePosition()
    {
        if (!_camera.Exists() || _viewportPivot is null)
            return;
        _camera.OrthographicSize = wholeSize;
        var size = CameraHelper.GetViewSize(_camera);
        var offset = new Vector2((0.5f - cameraAnchor.X) * leftspace, topspace / 2);
        var closeness = GetCloseness(size + new Vector2(MathF.Abs(offset.X), offset.Y) * 2, cameraRotation);
        _camera.OrthographicSize *= closeness;
        _viewportPivot.Position = new(
            cameraPosition.X - (cameraAnchor.X - 0.5f) * size.X - offset.X,
            cameraPosition.Y - (cameraAnchor.Y - 0.5f) * size.Y - offset.Y,
            cameraPosition.Z);
        _viewportPivot.Angles = new(0, 0, cameraRotation);
        _camera.Object.LocalPosition = offset * closeness + cameraShakeOffset;
    }

    // A view that turns comes so near that its corners stay within what is seen of the scene before and after.
    private static float GetCloseness(Vector2 size, float rotation)
    {
        var (sin, cos) = MathF.SinCos(rotation * MathF.PI / 180);
        (sin, cos) = (MathF.Abs(sin), MathF.Abs(cos));
        return MathF.Min(size.X / (size.X * cos + size.Y * sin), size.Y / (size.X * sin + size.Y * cos));
    }

    protected override void OnCreate() => wholeSize = _camera?.OrthographicSize ?? 0;
    protected override void OnEnable() => UpdatePosition();
    protected override void OnFrame(float deltaTime) => UpdatePosition();

    private void Set<T>(ref T field, T value)
    {
        field = value;
        UpdatePosition();
    }
}
