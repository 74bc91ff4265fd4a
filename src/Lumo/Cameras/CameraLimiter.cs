using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Cameras;

/// <summary>Keeps a camera's picture in shape on screens that are too narrow or too wide; the rest stays black.</summary>
public sealed class CameraLimiter : GameComponent
{
    public Camera? _camera;

    /// <summary>Sees the same scene at the same scale, with what lies behind the bars.</summary>
    public Camera? wholeCamera;

    /// <summary>Least share of width to height; 0 or less for any, as with the others.</summary>
    public float safeAspectMin = -1;
    public float safeAspectMax = -1;
    public float safeAspectMinMobile = 1.7f;
    public float safeAspectMaxMobile = 1.7f;

    private float size;

    public void UpdateCamera() => UpdateCamera(Camera.ScreenSize.X, Camera.ScreenSize.Y);

    public void UpdateCamera(int width, int height)
    {
        if (!_camera.Exists())
            return;
        var (min, max) = Main.UseMobileLayout() ? (safeAspectMinMobile, safeAspectMaxMobile) : (safeAspectMin, safeAspectMax);
        var aspect = (float)width / height;
        var share = Vector2.One;
        if (min > 0 && aspect < min)
            share = new(1, aspect / min);
        else if (max > 0 && aspect > max)
            share = new(max / aspect, 1);
        _camera.Viewport = new((Vector2.One - share) / 2, share);
        wholeCamera?.OrthographicSize = size / share.Y;
    }

    protected override void OnCreate() => size = _camera?.OrthographicSize ?? 0;

    protected override void OnEnable()
    {
        ResolutionManager.OnResolutionChanged += UpdateCamera;
        OptionsManager.OnOptionChangedInt += OnOptionChangedInt;
        UpdateCamera();
    }

    protected override void OnDisable()
    {
        ResolutionManager.OnResolutionChanged -= UpdateCamera;
        OptionsManager.OnOptionChangedInt -= OnOptionChangedInt;
    }

    private void OnOptionChangedInt(NamespaceID id, int value)
    {
        if (id == LogicOptionItemID.screenLayout)
            UpdateCamera();
    }
}
