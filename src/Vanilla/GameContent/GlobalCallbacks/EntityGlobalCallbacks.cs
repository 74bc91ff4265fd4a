/*
 * Attaches general rules to events in the life of an entity: landing, taking damage, updating,
 * dying and losing armor. Apply registers the handlers, which keep no state between calls and work
 * from the parameters of their event. Damage is served by two callbacks, one for blood and sound,
 * one for fire and ice. A death likewise reaches two handlers: one for effects on entities of any
 * type, one that neutralizes enemies.
 */
namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>Falling hurts, hits sound, fire melts ice, and the dead have their effects.</summary>
[ModGlobalCallbacks]
public class EntityGlobalCallbacks : VanillaGlobalCallbacks
{
    private const float FALL_DAMAGE_FACTOR = 2.5f;
    private const int SLOW_TIME = 300;

    /// <summary>
    /// Fall damage ignores armor and carries its own effect, so that other code can tell it from a
    /// blow.
    /// </summary>
    private static readonly DamageEffectList fallEffects = new(VanillaDamageEffects.IGNORE_ARMOR, VanillaDamageEffects.FALL_DAMAGE);

    public override void Apply(Mod mod)
    {
        mod.AddTrigger(LevelCallbacks.POST_ENTITY_CONTACT_GROUND, PostContactGroundCallback);
        mod.AddTrigger(VanillaLevelCallbacks.POST_ENTITY_TAKE_DAMAGE, PostDamageCallback);
        mod.AddTrigger(VanillaLevelCallbacks.APPLY_DAMAGE_SPECIAL_EFFECTS, ApplyDamageEffectsCallback);
        mod.AddTrigger(LevelCallbacks.POST_ENTITY_UPDATE, HealParticlesUpdateCallback);
        mod.AddTrigger(LevelCallbacks.POST_ENTITY_DEATH, PostEntityDeathCallback);
        mod.AddTrigger(LevelCallbacks.POST_ENTITY_DEATH, PostEnemyDeathCallback, 0, CallbackFilter.Of(EntityTypes.ENEMY));
        mod.AddTrigger(LevelCallbacks.POST_DESTROY_ARMOR, PostArmorDestroyCallback);
    }

    private void PostContactGroundCallback(LevelCallbacks.PostEntityContactGroundParams param, CallbackResult result)
    {
        var entity = param.entity;
        // Upward or level contact does no harm, and neither does landing anywhere but above land.
        if (param.velocity.Y >= 0 || !entity.IsVulnerableEntity() || !entity.IsAboveLand())
            return;
        // Downward velocity is negative, so resistance lifts it towards zero. At -10 with a
        // resistance of 6 the excess is -4, and the damage is 16 * 2.5 = 40; at -6 the excess is 0
        // and nothing happens.
        var excess = param.velocity.Y + entity.GetFallResistance();
        if (excess < 0)
            entity.TakeDamage(excess * excess * FALL_DAMAGE_FACTOR, fallEffects, entity);
    }

    private void PostDamageCallback(VanillaLevelCallbacks.PostTakeDamageParams param, CallbackResult result)
    {
        // Blood needs a slicing hit on the body itself, with a shell that is critical to slices; a
        // hit that leaves no body result draws none. The sound below is played in either case.
        if (param.output.BodyResult is { } body && body.HasEffect(VanillaDamageEffects.SLICE) && body.ShellDefinition?.IsSliceCritical() == true)
            param.output.Entity.EmitBlood();
        param.output.PlayHitSound();
    }

    // Fire wins over ice in the same hit.
    private void ApplyDamageEffectsCallback(VanillaLevelCallbacks.PostTakeDamageParams param, CallbackResult result)
    {
        var output = param.output;
        if (output.Entity.Type != EntityTypes.ENEMY)
            return;
        // Both effects are looked up before either is applied, because fire may sit in one result
        // and ice in the other.
        var fire = FindResult(output, VanillaDamageEffects.FIRE);
        var slow = FindResult(output, VanillaDamageEffects.SLOW);
        if (fire is not null)
            output.Entity.Unfreeze(fire.Source);
        else if (slow is not null)
            output.Entity.InflictSlow(SLOW_TIME, slow.Source);
    }

    /// <summary>
    /// Looks at the armor first, so when both results carry the effect, the source handed on is
    /// that of the armor hit. Null means that neither has it.
    /// </summary>
    private static DamageResult? FindResult(DamageOutput output, NamespaceID effect)
    {
        if (output.ArmorResult?.HasEffect(effect) == true)
            return output.ArmorResult;
        return output.BodyResult?.HasEffect(effect) == true ? output.BodyResult : null;
    }

    private void HealParticlesUpdateCallback(EntityCallbackParams param, CallbackResult result) => param.entity.UpdateHealParticles();

    private void PostEntityDeathCallback(LevelCallbacks.EntityDeathParams param, CallbackResult result)
    {
        var entity = param.entity;
        // The entity itself can veto its effects, which silences both its own behaviours and the
        // callback below.
        if (!entity.ShouldTriggerDeathEffects(param.deathInfo))
            return;
        foreach (var behaviour in entity.Definition.GetBehaviours<IDeathEffectsBehaviour>())
            behaviour.DeathEffects(entity, param.deathInfo);
        // Passes the same parameters on, filtered by entity type, after the entity's own
        // behaviours have run.
        entity.Level.Triggers.RunCallbackFiltered(LogicLevelCallbacks.ENTITY_DEATH_EFFECTS, param, CallbackFilter.Of(entity.Type));
    }

    private void PostEnemyDeathCallback(LevelCallbacks.EntityDeathParams param, CallbackResult result)
    {
        // Either the damage or the enemy can forbid it; one of them is enough.
        if (!param.deathInfo.HasEffect(VanillaDamageEffects.NO_NEUTRALIZE) && !param.entity.NoNeutralizedOnDeath())
            param.entity.Neutralize();
    }

    private void PostArmorDestroyCallback(LevelCallbacks.PostArmorDestroyParams param, CallbackResult result) =>
        param.entity.PlaySoundIfNotNull(param.armor.GetDeathSound());
}
