/*
 * Passes damage and spikes from a collider on to its entity, together with the collider's armor
 * slot. The slot decides where a hit lands: a valid one means only the armor there, otherwise the
 * main armor or the body is hit.
 */
namespace Lumo.Vanilla.Entities;

/// <summary>Hits on a collider are aimed at the armor that it belongs to.</summary>
public static class VanillaColliderExt
{
    public static DamageOutput TakeDamage(this IEntityCollider collider, float amount, DamageEffectList effects, Entity source) =>
        collider.Entity.TakeDamage(amount, effects, source, collider.ArmorSlot);
    public static DamageOutput TakeDamage(
        this IEntityCollider collider, float amount, DamageEffectList effects, ILevelSourceReference? source) =>
        collider.Entity.TakeDamageSourced(amount, effects, source, collider.ArmorSlot);

    /// <summary>The damage of such a hit, for callers that ask first.</summary>
    public static DamageInput GetDamageInput(this IEntityCollider collider, float amount, DamageEffectList effects, Entity source) =>
        new(amount, effects, collider.Entity, new EntitySourceReference(source), collider.ArmorSlot);

    /// <summary>Whether it is the body's.</summary>
    public static bool IsForMain(this IEntityCollider collider) => !NamespaceID.IsValid(collider.ArmorSlot);
    public static bool IsForHelmet(this IEntityCollider collider) => collider.ArmorSlot == LogicArmorSlots.main;
    /// <summary>
    /// Goes by the collider's name and not by its slot, so it asks something else than IsForMain.
    /// </summary>
    public static bool IsMainCollider(this IEntityCollider collider) => collider.Name == EntityCollisionHelper.NAME_MAIN;

    /// <summary>
    /// A body collider asks the entity's behaviours, any other one the armor in its slot. If that
    /// armor is gone, the answer is false.
    /// </summary>
    public static bool TryDestroyBySpikes(this IEntityCollider collider, Entity source)
    {
        if (collider.IsForMain())
            return collider.Entity.TryDestroyBySpikes(source);
        // The slot cannot be null here, because IsForMain has already returned for invalid ones.
        return collider.Entity.GetArmorAtSlot(collider.ArmorSlot!)?.TryDestroyBySpikes(source) == true;
    }
}
