namespace Lumo.View.Models.Saving;

/// <summary>Where the animators of a model stand, in the order of its group.</summary>
public abstract class SerializableModelGroup
{
    public SerializableAnimator?[]? animators;
}
