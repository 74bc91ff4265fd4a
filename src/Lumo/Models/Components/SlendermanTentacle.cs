using Lumo.Platform.Animation;

namespace Lumo.Models.Components;

/// <summary>A tentacle that moves at a pace of its own.</summary>
public sealed class SlendermanTentacle : ModelComponent
{
    public Animator? tentacleAnimation;

    public override void Init() => tentacleAnimation?.SetFloat("Speed", Model!.GetRNG().Next(0.8f, 1.25f));
}
