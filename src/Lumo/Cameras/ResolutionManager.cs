using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Windows;

namespace Lumo.Cameras;

/// <summary>Watches the size of the window, and changes it as the player wishes.</summary>
public sealed class ResolutionManager : GameComponent, IDisplay
{
    // Rates come as decimals; thousandths keep 59.94 apart from 60.
    private const uint RATE_PARTS = 1000;

    private int lastWidth;
    private int lastHeight;
    private bool? wasFullScreen;

    /// <summary>Tells the new width and height in pixels.</summary>
    public static event Action<int, int>? OnResolutionChanged;

    public DisplayResolution Resolution => Window is { } window ? From(window.DisplayMode) : new(Camera.ScreenSize.X, Camera.ScreenSize.Y, 0, 0);
    public IReadOnlyList<DisplayResolution> SupportedResolutions => GetResolutions();

    private static GameWindow? Window => Main.Program.Window;

    public Vector2Int GetCurrentResolution() => Camera.ScreenSize;
    public DisplayResolution[] GetResolutions() => Window is { } window ? [.. window.DisplayModes.Select(From)] : [Resolution];

    /// <summary>Keeps full screen or window as it is.</summary>
    public void SetResolution(int width, int height) => Window?.DisplayMode = Window.DisplayMode with { Width = width, Height = height };

    public void SetResolution(DisplayResolution resolution) =>
        Window?.DisplayMode = new(resolution.Width, resolution.Height, (float)resolution.RefreshRate);

    protected override void OnCreate()
    {
        IDisplay.Current = this;
        OptionsManager.OnOptionChangedBool += OnOptionChangedBool;
    }

    protected override void OnDestroy() => OptionsManager.OnOptionChangedBool -= OnOptionChangedBool;
    protected override void OnEnable() => UpdateResolution();

    protected override void OnFrame(float deltaTime)
    {
        UpdateResolution();
        // A Mac's green button does that, or a key of the desktop.
        if (wasFullScreen is { } before && Window is { } window && window.IsFullScreen != before)
        {
            Main.OptionsManager.SetFullscreen(window.IsFullScreen);
            Main.OptionsManager.SaveOptions();
        }
    }

    protected override void OnDisable() => (lastWidth, lastHeight) = (0, 0);

    private void UpdateResolution()
    {
        var size = Camera.ScreenSize;
        if (size.X == lastWidth && size.Y == lastHeight)
            return;
        (lastWidth, lastHeight) = (size.X, size.Y);
        OnResolutionChanged?.Invoke(size.X, size.Y);
    }

    private void OnOptionChangedBool(NamespaceID id, bool value)
    {
        if (id != LogicOptionItemID.fullscreen)
            return;
        Window?.IsFullScreen = value;
        wasFullScreen = Window?.IsFullScreen;
    }

    private static DisplayResolution From(DisplayMode mode) => new(mode.Width, mode.Height, (uint)MathF.Round(mode.RefreshRate * RATE_PARTS), RATE_PARTS);
}
