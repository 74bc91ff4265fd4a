using Lumo.Platform.Scenes;

namespace Lumo.Managers;

/// <summary>Counts the frames, and shows their number to players who want to see it.</summary>
public sealed class PerformanceManager : GameComponent
{
    public const string FPS_TEMPLATE = "FPS: {0}";

    private float fpsTimer;
    private float frameCount;
    private float currentFPS;

    /// <summary>How often they are counted, in seconds.</summary>
    public float FpsCheckInterval { get; set; } = 1;

    public void UpdateFPSMode(int mode)
    {
        var scene = Main.Scene;
        scene.SetFPSEnabled(mode != FPSModes.DISABLED);
        if (mode == FPSModes.DISABLED)
            return;
        var (x, y) = mode switch
        {
            FPSModes.TOP_LEFT => (0, 1),
            FPSModes.TOP_RIGHT => (1, 1),
            FPSModes.BOTTOM_LEFT => (0, 0),
            _ => (1, 0),
        };
        scene.SetFPSCorner(x, y);
    }

    /// <summary>Called by a running level with each frame.</summary>
    public void UpdatePerformanceMonitor()
    {
    }

    protected override void OnCreate() => OptionsManager.OnOptionChangedInt += OnOptionChangedIntCallback;
    protected override void OnDestroy() => OptionsManager.OnOptionChangedInt -= OnOptionChangedIntCallback;

    protected override void OnFrame(float deltaTime)
    {
        frameCount++;
        fpsTimer += deltaTime;
        if (fpsTimer < FpsCheckInterval)
            return;
        currentFPS = frameCount / FpsCheckInterval;
        (fpsTimer, frameCount) = (0, 0);
        if (Main.HasScene)
            Main.Scene.SetFPS(Main.LanguageManager.GetText(FPS_TEMPLATE, currentFPS));
    }

    private void OnOptionChangedIntCallback(NamespaceID id, int value)
    {
        if (id == LogicOptionItemID.fpsMode && Main.HasScene)
            UpdateFPSMode(value);
    }
}
