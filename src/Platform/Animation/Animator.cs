using Lumo.Platform.Scenes;

namespace Lumo.Platform.Animation;

/// <summary>
/// Moves the objects below its own by a controller's states. It runs by itself while enabled; disabled, it moves when its owner calls
/// <see cref="Update"/>. When its object has slept, it starts anew.
/// </summary>
public sealed partial class Animator : Component
{
    private AnimatorController? controller;
    private int seenSleeps;

    public AnimatorController? Controller
    {
        get => controller;
        set
        {
            if (controller == value)
                return;
            Release();
            controller = value;
            Reset();
            if (IsActiveAndEnabled)
                Pose();
        }
    }

    /// <summary>How fast it moves when time passes.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Lets it begin somewhere in its first states, so that a crowd does not move in step.</summary>
    public bool Scatter { get; set; }

    /// <summary>Lets time pass and shows what comes of it. A time of 0 only shows what was set since.</summary>
    public void Update(float deltaTime)
    {
        if (controller is null || !Object.IsActive)
            return;
        Awaken();
        for (var i = 0; i < layers.Length; i++)
            Step(ref layers[i], controller.Layers[i], deltaTime * Speed);
        ForgetTriggers();
        Pose();
        Tell();
    }

    protected override void OnCreate()
    {
        if (controller is null)
            return;
        Bind();
        ScatterStates();
    }

    // What comes into view now must not wait for the next frame to look right.
    protected override void OnEnable() => Pose();

    protected override void OnAnimate(float deltaTime) => Update(deltaTime);

    private void Awaken()
    {
        if (Object is null || Object.Sleeps == seenSleeps)
            return;
        seenSleeps = Object.Sleeps;
        Reset();
        ScatterStates();
    }

    private void Reset()
    {
        ResetParameters();
        layers = new Playing[controller?.Layers.Length ?? 0];
        for (var i = 0; i < layers.Length; i++)
            layers[i] = new() { Weight = controller!.Layers[i].Weight, Next = -1 };
        told.Clear();
    }

    private void ScatterStates()
    {
        if (!Scatter || controller is null)
            return;
        var share = controller.NextShare();
        for (var i = 0; i < layers.Length; i++)
            layers[i].CurrentTime = controller.Layers[i].States[0].Clips[0].Clip.Loops ? share : 0;
    }
}
