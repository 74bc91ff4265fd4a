/*
 * Emits particles in number and speed fitted to the effect's size, with PROP_EMITTED marking that
 * it was done.
 */
namespace Lumo.Models.Components;

/// <summary>Blows a blast over the whole area of its effect, once.</summary>
public sealed class BlastSizeSetter : EffectSizeModel
{
    public const string PROP_EMITTED = "BlastEmitted";

    public ParticlePlayer? player;
    public float particleCountPerVolume = 5;
    public float additionalParticleCount = 10;
    public float speedPerRadius = 0.5f;

    public override void UpdateLogic()
    {
        if (player is null || !TakeFirst(PROP_EMITTED))
            return;
        var size = Size;
        player.Particles.StartSpeed *= MathF.Max(size.X, size.Z) * speedPerRadius;
        // With the default numbers, a size of 2 by 4 gives 10 + 2 * 4 * 5 = 50 particles, at twice
        // the start speed.
        player.Emit(additionalParticleCount + size.X * size.Z * particleCountPerVolume);
    }
}
