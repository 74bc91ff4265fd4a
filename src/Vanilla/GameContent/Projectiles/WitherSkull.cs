/*
 * Drives the wither skull in two separate ways. Init and Update keep the model's tail in step with
 * the movement, while a damage callback inflicts wither on those it hurts.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>On the harder difficulties the living wither where it hits.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.witherSkull)]
public class WitherSkull : EntityBehaviourDefinition
{
    public const int WITHER_TIME = 900;

    public WitherSkull(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.APPLY_DAMAGE_SPECIAL_EFFECTS, ApplyDamageSpecialEffects);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        // Sets the tail at once, so the model has both ends before the first Update.
        UpdateTail(entity);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        UpdateTail(entity);
    }

    private static void UpdateTail(Entity entity)
    {
        entity.SetModelProperty("Source", entity.Position);
        // The tail's second end lies one velocity step ahead of the position.
        entity.SetModelProperty("Dest", entity.Position + entity.Velocity);
    }

    private void ApplyDamageSpecialEffects(VanillaLevelCallbacks.PostTakeDamageParams param, CallbackResult result)
    {
        var entity = param.output.Entity;
        // Only body damage above zero counts, so a hit that armor takes whole does not wither. The
        // source must also be this projectile, as the callback sees other damage too.
        if (param.output.BodyResult is not { Amount: > 0, Source: { } source } || source.DefinitionID != GetID())
            return;
        if (entity.Level.WitherSkullWithersTarget() && !entity.IsUndead())
            entity.InflictWither(WITHER_TIME, source);
    }
}
