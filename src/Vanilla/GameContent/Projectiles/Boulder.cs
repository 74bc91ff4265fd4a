/*
 * Handles the hits of a boulder: every enemy struck is pushed along, and a hit that does not
 * pierce also scatters cobbles. The callback is not bound to one entity, so the handler first
 * checks that the projectile carries this behaviour. The shove comes before the pierce test, so
 * the enemy that stops the boulder is pushed too.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Shoves people aside, and bursts into three where it stops.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.boulder)]
public class Boulder : EntityBehaviourDefinition
{
    private const int COBBLES = 3;
    private const float SHOVE_SPEED = 5;
    private const float COBBLE_DAMAGE = 0.5f;

    public Boulder(string nsp, string name) : base(nsp, name) => AddTrigger(VanillaLevelCallbacks.POST_PROJECTILE_HIT, PostProjectileHit);

    private void PostProjectileHit(VanillaLevelCallbacks.PostProjectileHitParams param, CallbackResult result)
    {
        var (boulder, other) = (param.hit.Projectile, param.hit.Other);
        if (!boulder.HasBehaviour(this))
            return;
        if (other.Type == EntityTypes.ENEMY)
        {
            // A boulder with no sideways speed counts as moving right. The push is added to the
            // enemy's own velocity, scaled by its knockback multiplier.
            var direction = boulder.Velocity.X >= 0 ? Vector3.Right : Vector3.Left;
            other.Velocity += direction * (SHOVE_SPEED * other.GetWeakKnockbackMultiplier());
            boulder.PlaySound(VanillaSoundID.bash);
        }
        if (param.hit.Pierce)
            return;
        for (var i = 0; i < COBBLES; i++)
            ShootCobble(boulder);
        boulder.PlaySound(VanillaSoundID.stone);
    }

    private static void ShootCobble(Entity boulder)
    {
        var rng = boulder.RNG;
        // A random turn applied to a random length puts each cobble within 24 units of the
        // boulder, more densely near the middle. Each cobble carries half the boulder's damage, so
        // three that all hit deal 1.5 times as much.
        var angles = new Vector3(rng.Next(0f, 360f), rng.Next(0f, 360f), rng.Next(0f, 360f));
        var distance = rng.Next(0f, 24f);
        var x = rng.Next(-18f, 18f);
        var z = rng.Next(-1.5f, 1.5f);
        var y = rng.Next(0f, 10f);
        boulder.ShootProjectile(new ShootParams
        {
            projectileID = VanillaProjectileID.cobble,
            position = boulder.Position + Rotation.Euler(angles) * Vector3.Right * distance,
            velocity = new Vector3(x, y, z),
            damage = boulder.GetDamage() * COBBLE_DAMAGE,
            faction = boulder.GetFaction(),
            spawnParam = boulder.GetSpawnParams(),
        });
    }
}
