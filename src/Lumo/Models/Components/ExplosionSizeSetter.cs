namespace Lumo.Models.Components;

/// <summary>Fills the area of an explosion with fire and smoke, once.</summary>
public sealed class ExplosionSizeSetter : EffectSizeModel
{
    public const string PROP_EMITTED = "Emitted";

    public ParticlePlayer? explosionParticles;
    public ParticlePlayer? smokeParticles;
    public float explosionParticleCount = 5;
    public float smokeParticleCount = 5;
    public float additionExplosionParticles = 10;
    public float additionSmokeParticles = 10;
    public float smokeSpeedMultiplier = 0.5f;

    public override void UpdateLogic()
    {
        if (!TakeFirst(PROP_EMITTED))
            return;
        var size = Size;
        if (explosionParticles is not null)
        {
            explosionParticles.Particles.ShapeScale = size;
            explosionParticles.Emit(additionExplosionParticles + size.X * size.Z * explosionParticleCount);
        }
        if (smokeParticles is not null)
        {
            smokeParticles.Particles.StartSpeed *= MathF.Max(size.X, size.Z) * smokeSpeedMultiplier;
            smokeParticles.Emit(additionSmokeParticles + size.X * size.Z * smokeParticleCount);
        }
    }
}
