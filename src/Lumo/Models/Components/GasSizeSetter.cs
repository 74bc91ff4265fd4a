/*
 * Fits three particle players to the effect's size on each logic tick, then starts or stops them
 * by the Stopped property. Gas and its light get a shape and a rate, while smoke only gets a shape
 * as wide as the effect.
 */
namespace Lumo.Models.Components;

/// <summary>Fills the room of a cloud of gas, until it stops.</summary>
public sealed class GasSizeSetter : EffectSizeModel
{
    public const string PROP_STOPPED = "Stopped";

    public ParticlePlayer? gasLight;
    public ParticlePlayer? gas;
    public ParticlePlayer? smoke;
    public float ratePerVolume = 20;

    public override void UpdateLogic()
    {
        var size = Size;
        // What is deep is drawn high.
        var height = size.Y + size.Z / 2;
        Fill(gas, size, height);
        Fill(gasLight, size, height);
        if (smoke is not null)
            smoke.Particles.ShapeScale = new Vector3(size.X, 1, 0.1f);
        var stopped = Model?.GetProperty<bool>(PROP_STOPPED) ?? false;
        Emit(gasLight, !stopped);
        Emit(gas, !stopped);
        Emit(smoke, !stopped);
    }

    private void Fill(ParticlePlayer? player, Vector3 size, float height)
    {
        if (player is null)
            return;
        // The rate follows the drawn area: a size of (2, 1, 2) has height 2 and gives 2 * 2 * 20 =
        // 80.
        player.OverrideRateOverTime(size.X * height * ratePerVolume);
        player.Particles.ShapePosition = new Vector3(0, size.Y / 2, 1);
        player.Particles.ShapeScale = new Vector3(size.X, height, 1);
    }

    private static void Emit(ParticlePlayer? player, bool emits)
    {
        // Acts only on a change, so a running player isn't told to play again on each tick.
        if (player is null || player.Particles.IsEmitting == emits)
            return;
        if (emits)
            player.Particles.Play();
        else
            player.Particles.Stop();
    }
}
