/*
 * Shows a wave on the projectile and pushes the enemies it hits back and upward.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Projectiles;

/// <summary>Throws back whom it hits.</summary>
[AutoBuffDefinition(VanillaBuffNames.Projectile.projectileKnockback)]
public class ProjectileKnockbackBuff : BuffDefinition
{
    public ProjectileKnockbackBuff(string nsp, string name) : base(nsp, name)
    {
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.knockbackWave, VanillaModelID.knockbackWave);
        AddTrigger(VanillaLevelCallbacks.POST_PROJECTILE_HIT, PostProjectileHit);
    }

    private static void PostProjectileHit(VanillaLevelCallbacks.PostProjectileHitParams param, CallbackResult result)
    {
        var (projectile, other) = (param.hit.Projectile, param.hit.Other);
        // The buff is only asked for, not counted, so several on one projectile push no harder.
        if (other.Type != EntityTypes.ENEMY || !projectile.HasBuff<ProjectileKnockbackBuff>())
            return;
        var push = other.GetWeakKnockbackMultiplier();
        // The push follows the flight, and a speed of 0 counts as rightward: with push 2, a shot
        // flying left adds -2 across and 2 up.
        other.Velocity += new Vector3(projectile.Velocity.X >= 0 ? push : -push, push, 0);
    }
}
