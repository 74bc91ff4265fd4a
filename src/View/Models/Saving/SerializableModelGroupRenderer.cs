namespace Lumo.View.Models.Saving;

/// <summary>Where the animators of a model stand, with its particles and shader values.</summary>
public abstract class SerializableModelGroupRenderer : SerializableModelGroup
{
    public SerializableParticleSystem?[]? particles;
    public SerializableGraphicElement?[]? renderers;
}
