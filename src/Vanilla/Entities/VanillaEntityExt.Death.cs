/*
 * Ends entities in other ways than by lost health. RemoveDie and DieOrRemove pick the effects or
 * the way out, and two checks weigh a death's effects against the entity's own flags. Spikes,
 * explosions and hellfire are handed to the behaviours of its definition.
 */
namespace Lumo.Vanilla.Entities;

public static partial class VanillaEntityExt
{
    /// <summary>Dies without leaving anything behind.</summary>
    public static void RemoveDie(this Entity entity, ILevelSourceReference? source = null) =>
        entity.Die(new DamageEffectList(VanillaDamageEffects.REMOVE_ON_DEATH, VanillaDamageEffects.NO_DEATH_EFFECTS), source);
    /// <summary>
    /// A null source stays null and is not wrapped in a reference.
    /// </summary>
    public static void RemoveDie(this Entity entity, Entity? source) =>
        entity.RemoveDie(source is null ? null : new EntitySourceReference(source));

    /// <summary>The living die, the dead are taken away.</summary>
    public static void DieOrRemove(this Entity entity, DamageEffectList effects, Entity? source)
    {
        // Called twice, it can kill first and remove the body the second time.
        if (entity.IsDead)
            entity.Remove();
        else
            entity.Die(effects, source);
    }

    /// <summary>
    /// The effects of the death and the entity's own flag can each forbid them.
    /// </summary>
    public static bool ShouldTriggerDeathEffects(this Entity entity, DeathInfo info) =>
        !info.HasEffect(VanillaDamageEffects.NO_DEATH_EFFECTS) && !entity.HasNoDeathEffects();
    public static bool WillRemoveOnDeath(this Entity entity, DeathInfo info) =>
        info.HasEffect(VanillaDamageEffects.REMOVE_ON_DEATH) || entity.IsRemoveOnDeath();

    /// <summary>
    /// Each behaviour that agrees is run, not only the first. Without any, the answer is false.
    /// </summary>
    public static bool TryDestroyBySpikes(this Entity entity, Entity source)
    {
        var destroyed = false;
        foreach (var behaviour in entity.Definition.GetBehaviours<IDestroyBySpikesEntityBehaviour>())
        {
            if (!behaviour.CanBeDestroyedBySpikes(entity, source))
                continue;
            behaviour.DestroyBySpikes(entity, source);
            destroyed = true;
        }

        return destroyed;
    }

    public static void BehaviourExplode(this Entity entity, float range, float damage)
    {
        // All such behaviours are run; an entity without one is left as it is.
        foreach (var behaviour in entity.Definition.GetBehaviours<IExplodeContraptionBehaviour>())
            behaviour.Explode(entity, range, damage);
    }

    /// <summary>
    /// Asks a single behaviour, and does nothing if the target has none.
    /// </summary>
    public static void HellfireIgnite(this Entity target, Entity hellfire, bool cursed) =>
        target.Definition.GetBehaviour<IHellfireIgniteBehaviour>()?.Ignite(target, hellfire, cursed);
}
