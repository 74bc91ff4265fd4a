namespace Lumo.Vanilla.Levels;

// Damage to all in a sphere. An explosion may set off others while it still goes through its victims, so each walks a list of its own.
public static partial class VanillaLevelExt
{
    public static DamageOutput[] Explode(
        this LevelEngine level,
        Vector3 center,
        float radius,
        int faction,
        float amount,
        DamageEffectList effects,
        ILevelSourceReference? source,
        Func<IEntityCollider, bool>? filter = null) =>
        level.DamageSphere(center, radius, OverlapParams.Hostile(faction, EntityCollisionHelper.MASK_VULNERABLE), amount, effects, source, filter);

    public static DamageOutput[] Explode(
        this LevelEngine level,
        Vector3 center,
        float radius,
        int faction,
        float amount,
        DamageEffectList effects,
        Entity source,
        Func<IEntityCollider, bool>? filter = null) =>
        level.Explode(center, radius, faction, amount, effects, new EntitySourceReference(source), filter);

    public static DamageOutput[] ExplodeAgainstFriendly(
        this LevelEngine level, Vector3 center, float radius, int faction, float amount, DamageEffectList effects, ILevelSourceReference? source) =>
        level.DamageSphere(center, radius, OverlapParams.Friendly(faction, EntityCollisionHelper.MASK_VULNERABLE), amount, effects, source, null);

    public static DamageOutput[] ExplodeAgainstFriendly(
        this LevelEngine level, Vector3 center, float radius, int faction, float amount, DamageEffectList effects, Entity source) =>
        level.ExplodeAgainstFriendly(center, radius, faction, amount, effects, new EntitySourceReference(source));

    /// <summary>Damages all around the one that was hit already.</summary>
    public static DamageOutput[] SplashDamage(
        this LevelEngine level,
        IEntityCollider? excludeCollider,
        Vector3 center,
        float radius,
        int faction,
        float amount,
        DamageEffectList effects,
        ILevelSourceReference? source) =>
        level.Explode(center, radius, faction, amount, effects, source, collider => collider != excludeCollider);

    public static DamageOutput[] SplashDamage(
        this LevelEngine level,
        IEntityCollider? excludeCollider,
        Vector3 center,
        float radius,
        int faction,
        float amount,
        DamageEffectList effects,
        Entity source) =>
        level.SplashDamage(excludeCollider, center, radius, faction, amount, effects, new EntitySourceReference(source));

    /// <summary>Nothing is left of the enemies that an explosion killed.</summary>
    public static void ClearExplosionCorpses(this IEnumerable<DamageOutput> damageOutputs)
    {
        foreach (var output in damageOutputs)
        {
            if (output.Entity is { Type: EntityTypes.ENEMY, IsDead: true } enemy)
                enemy.Remove();
        }
    }

    private static DamageOutput[] DamageSphere(
        this LevelEngine level,
        Vector3 center,
        float radius,
        OverlapParams param,
        float amount,
        DamageEffectList effects,
        ILevelSourceReference? source,
        Func<IEntityCollider, bool>? filter)
    {
        using var lease = ListPool<IEntityCollider>.Rent(out var colliders);
        using var outputLease = ListPool<DamageOutput>.Rent(out var outputs);
        level.OverlapSphereNonAlloc(center, radius, param, colliders);
        foreach (var collider in colliders)
        {
            if (filter?.Invoke(collider) != false)
                outputs.Add(collider.TakeDamage(amount, effects, source));
        }

        return [.. outputs];
    }
}
