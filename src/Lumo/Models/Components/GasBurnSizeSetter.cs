namespace Lumo.Models.Components;

/// <summary>Lets fire spread through burning gas.</summary>
public sealed class GasBurnSizeSetter : EffectSizeModel
{
    public ParticlePlayer? fires;

    /// <summary>Ticks until it burns everywhere, and until it has burnt out.</summary>
    public int expandTime = 15;
    public int maxTime = 45;
    public float ratePerVolume = 200;

    public override void UpdateLogic()
    {
        if (fires is null)
            return;
        var size = Size;
        var height = size.Y + size.Z / 2;
        var spread = Math.Clamp((float)(maxTime - (Model?.GetProperty<int>("Timeout") ?? 0)) / expandTime, 0, 1);
        fires.OverrideRateOverTime(spread * size.X * height * ratePerVolume);
        fires.Particles.ShapePosition = new Vector3(0, size.Y / 2, 1);
        fires.Particles.ShapeScale = new Vector3(size.X, height, 1) * spread;
    }
}
