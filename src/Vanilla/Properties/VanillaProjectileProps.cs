namespace Lumo.Vanilla.Properties;

/// <summary>What the base content knows of shots.</summary>
[PropertyRegistryRegion("entity")]
public static class VanillaProjectileProps
{
    /// <summary>The projectile rolls along the ground.</summary>
    public static readonly PropertyMeta<bool> ROLLS = new("rolls");
    /// <summary>The projectile dies when it touches the ground.</summary>
    public static readonly PropertyMeta<bool> KILL_ON_GROUND = new("killOnGround");
    /// <summary>The projectile is turned each tick to point along its velocity.</summary>
    public static readonly PropertyMeta<bool> POINT_TO_DIRECTION = new("pointToDirection");
    /// <summary>The projectile is not removed when it leaves the lawn.</summary>
    public static readonly PropertyMeta<bool> NO_DESTROY_OUTSIDE_LAWN = new("noDestroyOutsideLawn");
    /// <summary>The projectile goes on after a hit.</summary>
    public static readonly PropertyMeta<bool> PIERCING = new("piercing");
    /// <summary>The projectile does not hit colliders other than the main body and the helmet (shields are passed).</summary>
    public static readonly PropertyMeta<bool> IGNORE_SHIELDS = new("ignore_shields");
    /// <summary>Damage effects added to the projectile's hit, after <see cref="VanillaDamageEffects.PROJECTILE"/>.</summary>
    public static readonly PropertyMeta<NamespaceID[]> DAMAGE_EFFECTS = new("damageEffects");
    /// <summary>The projectile's collisions never hit entities.</summary>
    public static readonly PropertyMeta<bool> NO_HIT_ENTITIES = new("noHitEntities");
    /// <summary>Colliders the projectile must not hit (again).</summary>
    public static readonly PropertyMeta<List<EntityColliderReference>> IGNORED_COLLIDERS = new("ignoredColliders");

    public static bool Rolls(this Entity entity) => entity.GetProperty(ROLLS);

    public static bool KillOnGround(this Entity entity) => entity.GetProperty(KILL_ON_GROUND);

    public static bool PointsTowardDirection(this Entity entity) => entity.GetProperty(POINT_TO_DIRECTION);

    public static bool IsPiercing(this Entity entity) => entity.GetProperty(PIERCING);
    public static void SetPiercing(this Entity entity, bool value) => entity.SetProperty(PIERCING, value);

    public static bool IgnoreShields(this Entity entity) => entity.GetProperty(IGNORE_SHIELDS);
    public static void SetIgnoreShields(this Entity entity, bool value) => entity.SetProperty(IGNORE_SHIELDS, value);

    public static NamespaceID[]? GetDamageEffects(this Entity entity) => entity.GetProperty(DAMAGE_EFFECTS);

    public static bool DontHitEntities(this Entity entity) => entity.GetProperty(NO_HIT_ENTITIES);

    public static bool WillDestroyOutsideLawn(this Entity entity) => !entity.GetProperty(NO_DESTROY_OUTSIDE_LAWN);

    /// <summary>The shot passes this collider from now on.</summary>
    public static void AddIgnoredProjectileCollider(this Entity entity, IEntityCollider collider)
    {
        var ignored = entity.GetProperty(IGNORED_COLLIDERS);
        if (ignored is null)
        {
            ignored = [];
            entity.SetProperty(IGNORED_COLLIDERS, ignored);
        }

        var reference = collider.ToReference();
        if (!ignored.Contains(reference))
            ignored.Add(reference);
    }

    public static void RemoveIgnoredProjectileCollider(this Entity entity, IEntityCollider collider) =>
        entity.GetProperty(IGNORED_COLLIDERS)?.Remove(collider.ToReference());
    public static bool IsProjectileColliderIgnored(this Entity entity, IEntityCollider collider) =>
        entity.GetProperty(IGNORED_COLLIDERS)?.Contains(collider.ToReference()) == true;
    public static void ClearIgnoredProjectileColliders(this Entity entity) => entity.GetProperty(IGNORED_COLLIDERS)?.Clear();
}
