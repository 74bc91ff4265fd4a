namespace Lumo.Models.Components;

/// <summary>Lets fragments fly as fast as something breaks.</summary>
public sealed class FragmentEmitter : ModelComponent
{
    public ParticlePlayer? particles;
    public float emitSpeedMultiplier = 0.1f;

    /// <summary>More at once would hide what breaks.</summary>
    public float most = 16;

    public override void UpdateLogic() => particles?.Emit(MathF.Min((Model?.GetProperty<float>("EmitSpeed") ?? 0) * emitSpeedMultiplier, most));
}
