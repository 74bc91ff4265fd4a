namespace Lumo.View.Models.Saving;

/// <summary>The same with particles and shader values.</summary>
public abstract class SerializableModelGroupRenderer : SerializableModelGroup
{
    public SerializableParticleSystem?[]? particles;
    public SerializableGraphicElement?[]? renderers;
}
