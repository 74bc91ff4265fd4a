using Lumo.Platform.Animation;

namespace Lumo.Models.Components;

/// <summary>Hides an animated object when it leaves a state.</summary>
public sealed class AutoDisableStateBehaviour : StateBehaviour
{
    public override void OnExit(Animator animator) => animator.Object.Active = false;
}
