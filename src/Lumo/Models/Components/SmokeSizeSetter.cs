namespace Lumo.Models.Components;

/// <summary>Lets smoke rise where something was, once.</summary>
public sealed class SmokeSizeSetter : EffectSizeModel
{
    public const string PROP_EMITTED = "Emitted";

    private const float DENSITY = 100;

    public ParticlePlayer? particles;

    public override void UpdateLogic()
    {
        if (particles is null || !TakeFirst(PROP_EMITTED))
            return;
        var size = Size;
        // Most of it hangs low.
        var height = size.Y / 3;
        particles.Particles.ShapeScale = size with { Y = height };
        particles.Particles.ShapePosition = new Vector3(0, height / 2, 0);
        particles.Emit(size.X * size.Y * size.Z * DENSITY);
    }
}
