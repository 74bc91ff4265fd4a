namespace Lumo.View.Models.Saving;

/// <summary>The animators and particles of an update group.</summary>
public sealed class SerializableModelUpdateGroup
{
    public SerializableAnimator?[]? animators;
    public SerializableParticleSystem?[]? particles;
}
