namespace Lumo.Models.Components;

/// <summary>Lets fragments fly as fast as something breaks.</summary>
public sealed class FragmentEmitter : ModelComponent
{
    public ParticlePlayer? particles;
    public float emitSpeedMultiplier = 0.1f;

    public override void UpdateLogic() => particles?.Emit((Model?.GetProperty<float>("EmitSpeed") ?? 0) * emitSpeedMultiplier);
}
