namespace Lumo.Models.Components;

/// <summary>Turns its object as an animation says.</summary>
public sealed class AnimationRotator : ModelComponent
{
    /// <summary>In degrees.</summary>
    public Vector3 rotation;

    public override void UpdateFrame(float deltaTime) => Object.LocalAngles = rotation;
}
