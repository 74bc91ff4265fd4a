using Lumo.Platform.Animation;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.View.Widgets;

namespace Lumo.View.Scenes;

/// <summary>The light that swallows the player on the way to elsewhere.</summary>
public sealed class PortalController : Component
{
    private const float BLINDING = 0.85f;

    public Animator animator = null!;
    public Image raycastBlocker = null!;
    public FloatFader fader = null!;

    public event Action<float>? OnFadeFinished;

    /// <param name="target">0 for nothing, 1 for all of it.</param>
    public void StartFade(float target, float duration) => fader.StartFade(target, duration);

    public void SetAlpha(float alpha)
    {
        fader.Value = alpha;
        // A key leads here when this frame's animations are over, and what the light shall cover would be seen.
        animator.Pose();
    }

    protected override void OnCreate()
    {
        fader.OnValueChanged += value => animator.SetFloat("Blend", value);
        fader.OnFadeFinished += value => OnFadeFinished?.Invoke(value);
    }

    protected override void OnFrame(float deltaTime) =>
        raycastBlocker.IsTarget = fader.EndValue > fader.StartValue || fader.Value > BLINDING;
}
