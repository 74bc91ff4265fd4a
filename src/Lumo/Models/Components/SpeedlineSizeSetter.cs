namespace Lumo.Models.Components;

/// <summary>Draws lines of speed behind something as large as the effect.</summary>
public sealed class SpeedlineSizeSetter : EffectSizeModel
{
    public ParticlePlayer? player;
    public float particleCountPerVolume = 16;
    public float additionalParticleCount;

    public override void UpdateLogic()
    {
        if (player is null)
            return;
        var size = Size;
        float width = MathF.Abs(size.X), height = MathF.Abs(size.Y), depth = MathF.Abs(size.Z);
        var system = player.Particles;
        system.RateOverTime = height * depth * particleCountPerVolume + additionalParticleCount;
        system.ShapePosition = new Vector3(0, height / 2, 0);
        system.ShapeRotation = new Vector3(0, size.X < 0 ? -90 : 90, 0);
        system.ShapeScale = new Vector3(1, depth + height, width);
    }
}
