/*
 * Emits particles on the parent at a speed that callers build up through AddEmitSpeed. Update
 * hands the sum to the model and then clears it, so healing must be added anew before each update
 * to keep them coming. While the parent exists the timeout is held at its maximum; afterwards the
 * effect stays in place and runs out.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Rises from who is being healed: the more, the faster.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.healParticles)]
public class HealParticles(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<float> PROP_EMIT_SPEED = new("EmitSpeed");

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (entity.Parent?.Exists() == true)
        {
            entity.Timeout = entity.GetMaxTimeout();
            entity.Position = entity.Parent.Position;
        }

        entity.SetModelProperty("EmitSpeed", GetEmitSpeed(entity));
        entity.SetModelProperty("Size", entity.GetScaledSize());
        SetEmitSpeed(entity, 0);
    }

    public static void AddEmitSpeed(Entity entity, float value) => SetEmitSpeed(entity, GetEmitSpeed(entity) + value);
    public static float GetEmitSpeed(Entity entity) => entity.GetBehaviourField(PROP_EMIT_SPEED);
    public static void SetEmitSpeed(Entity entity, float value) => entity.SetBehaviourField(PROP_EMIT_SPEED, value);
}
