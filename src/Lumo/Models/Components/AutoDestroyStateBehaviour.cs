using Lumo.Platform.Animation;

namespace Lumo.Models.Components;

/// <summary>Ends an animated object with the state that it leaves.</summary>
public sealed class AutoDestroyStateBehaviour : StateBehaviour
{
    public override void OnExit(Animator animator) => animator.Object.Destroy();
}
