/*
 * Forwards area damage and artifact pickups to the entity's level, handing the entity itself along
 * so that the level's methods receive it together with the numbers.
 */
namespace Lumo.Vanilla.Entities;

public static partial class VanillaEntityExt
{
    /// <summary>
    /// The faction is the caller's to give and is not read from the entity, so a blast can count
    /// for another side than its source. A null filter is passed on as it is.
    /// </summary>
    public static DamageOutput[] Explode(
        this Entity entity,
        Vector3 center,
        float radius,
        int faction,
        float amount,
        DamageEffectList effects,
        Func<IEntityCollider, bool>? colliderFilter = null) =>
        entity.Level.Explode(center, radius, faction, amount, effects, entity, colliderFilter);

    public static DamageOutput[] ExplodeAgainstFriendly(
        this Entity entity, Vector3 center, float radius, int faction, float amount, DamageEffectList effects) =>
        entity.Level.ExplodeAgainstFriendly(center, radius, faction, amount, effects, entity);

    /// <summary>
    /// The level's version takes the collider to leave out as its first argument.
    /// </summary>
    public static DamageOutput[] SplashDamage(
        this Entity entity,
        IEntityCollider? excludeCollider,
        Vector3 center,
        float radius,
        int faction,
        float amount,
        DamageEffectList effects) =>
        entity.Level.SplashDamage(excludeCollider, center, radius, faction, amount, effects, entity);

    public static Entity? SpawnUnlockArtifactPickup(
        this Entity entity, NamespaceID areaID, NamespaceID unlockID, NamespaceID artifactID, Vector3 position) =>
        entity.Level.SpawnUnlockArtifactPickup(areaID, unlockID, artifactID, position, entity);
}
