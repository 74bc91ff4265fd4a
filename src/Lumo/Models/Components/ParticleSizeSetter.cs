namespace Lumo.Models.Components;

/// <summary>Keeps particles within the size of their effect.</summary>
public sealed class ParticleSizeSetter : EffectSizeModel
{
    public ParticlePlayer? particles;

    public override void UpdateLogic()
    {
        if (particles is null)
            return;
        var size = Size;
        particles.Particles.ShapeScale = size;
        particles.Particles.ShapePosition = new Vector3(0, size.Y / 2, 0);
    }
}
