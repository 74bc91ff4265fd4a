/*
 * Turns collisions into hits. PostCollision keeps the ignored colliders up to date and passes the
 * rest to UnitCollide, which checks CanHit, asks the handlers through PreHit, deals the damage and
 * reports the result. Handlers may change the damage beforehand and the Pierce flag afterwards, so
 * the order of these steps matters.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

// Whom a shot hits, and what comes of it.
public partial class ProjectileCommonBehaviour
{
    /// <summary>
    /// Shared by projectiles without effects of their own, so that they need no new list for each
    /// hit.
    /// </summary>
    private static readonly DamageEffectList plainEffects = new(VanillaDamageEffects.PROJECTILE);

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        var projectile = collision.Entity;
        if (projectile.DontHitEntities())
            return;
        // Once contact ends the collider is forgotten, so the projectile may hit it again on a
        // later touch.
        if (state == EntityCollisionHelper.STATE_EXIT)
        {
            projectile.RemoveIgnoredProjectileCollider(collision.OtherCollider);
            return;
        }

        // A shot begins inside its shooter, whom it must not hit on its way out.
        if (GetStartHitSpawnerProtectTimeout(projectile) > 0 && projectile.SpawnerReference.GetEntity(projectile.Level) == collision.Other)
            projectile.AddIgnoredProjectileCollider(collision.OtherCollider);
        // Also called for a protected shooter, whose collider has just been ignored and is turned
        // away by CanHit.
        UnitCollide(collision);
    }

    public static void UnitCollide(EntityCollision collision)
    {
        var projectile = collision.Entity;
        var other = collision.Other;
        var collider = collision.OtherCollider;
        if (!CanHit(projectile, other, collider))
            return;

        var hit = new ProjectileHitInput(projectile, other, projectile.IsPiercing());
        // Built before PreHit because handlers can change the amount in this same object, which is
        // then dealt below.
        var damage = collider.GetDamageInput(projectile.GetDamage(), GetDamageEffects(projectile), projectile);
        if (!PreHit(projectile, hit, damage))
            return;

        var output = VanillaEntityExt.TakeDamage(damage);
        // Starts with the projectile's own piercing. An ethereal target struck without a shield or
        // armour result lets the shot through as well.
        var result = new ProjectileHitOutput(hit.Projectile, hit.Other, collider, hit.Pierce);
        if (output.ShieldResult is { } shield)
            result.Shield = shield.Armor;
        else if (output.ArmorResult is null && other.IsEthereal())
            result.Pierce = true;

        // Keeps a piercing shot from hurting the same collider again on every report while they
        // overlap.
        projectile.AddIgnoredProjectileCollider(collider);
        projectile.Level.Triggers.RunCallbackFiltered(
            VanillaLevelCallbacks.POST_PROJECTILE_HIT, new VanillaLevelCallbacks.PostProjectileHitParams(result, output), projectile.GetDefinitionID());
        // Read only now, since POST_PROJECTILE_HIT handlers such as the knife's may have set it.
        if (!result.Pierce)
            projectile.Die();
    }

    private static bool CanHit(Entity projectile, Entity other, IEntityCollider collider)
    {
        if (projectile.Removed || other.IsDead || projectile.IsProjectileColliderIgnored(collider) || !projectile.IsHostile(other))
            return false;
        // Ignoring shields means passing through any collider that is neither the main one nor the
        // helmet.
        if (projectile.IgnoreShields() && !collider.IsForMain() && !collider.IsForHelmet())
            return false;
        // Without a locked target any hostile entity will do; with one, everybody else is passed
        // by.
        return projectile.GetLockedTargetID() is not { } target || target.IsEntity(other);
    }

    private static bool PreHit(Entity projectile, ProjectileHitInput hit, DamageInput damage)
    {
        // Starts as true, so a hit nobody objects to goes ahead. The value must be read before the
        // rented result is given back.
        var result = CallbackResult.Rent(true);
        projectile.Level.Triggers.RunCallbackWithResultFiltered(
            VanillaLevelCallbacks.PRE_PROJECTILE_HIT, new VanillaLevelCallbacks.PreProjectileHitParams(hit, damage), result, projectile.GetDefinitionID());
        var hits = result.GetValue<bool>();
        result.GiveBack();
        return hits;
    }

    private static DamageEffectList GetDamageEffects(Entity projectile) =>
        projectile.GetDamageEffects() is { Length: > 0 } effects ? new DamageEffectList([VanillaDamageEffects.PROJECTILE, .. effects]) : plainEffects;
}
