using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Fills the area of an explosion with fire and smoke, once.</summary>
public sealed class ExplosionSizeSetter : EffectSizeModel
{
    public const string PROP_EMITTED = "Emitted";

    private const float STAR_SIZE = 1.6f;

    public ParticlePlayer? explosionParticles;
    public ParticlePlayer? smokeParticles;
    public float explosionParticleCount = 5;
    public float smokeParticleCount = 5;
    public float additionExplosionParticles = 10;
    public float additionSmokeParticles = 10;
    public float smokeSpeedMultiplier = 0.5f;

    /// <summary>Drawn for an explosion that is two cells wide. Small ones are still seen, and large ones leave room for the smoke.</summary>
    public SceneObject? star;

    public override void UpdateLogic()
    {
        if (!TakeFirst(PROP_EMITTED))
            return;
        FitStar();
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

    public override void LoadFromSerializable(SerializableModelData saved) => FitStar();

    private void FitStar() => star?.LocalScale = Vector3.One * Math.Clamp(Size.X / STAR_SIZE, 0.4f, 1.5f);
}
