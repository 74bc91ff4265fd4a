/*
 * Waits for an airborne cloud to touch the ground, then bounces what is near, explodes and removes
 * itself. PostUpdate polls for the landing, BounceAll gathers the colliders, and Bounce treats
 * projectiles and enemies differently.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Jumps up, and sends everybody flying when it lands.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.elasticCloudEvocation)]
public class ElasticCloudEvocationBuff : BuffDefinition
{
    private const float RADIUS = 200;
    private const float PUSH = 10;
    private const float LIFT = 20;

    public ElasticCloudEvocationBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        // Triple gravity shortens the fall, and so the wait for the landing.
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Multiply, 3, 0));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // The cloud must already be off the ground when this first runs, or it counts as landed at
        // once.
        if (buff.GetEntity() is not { IsOnGround: true } cloud)
            return;
        BounceAll(cloud);
        Explosion.Spawn(cloud, cloud.Position, RADIUS);
        cloud.PlaySound(VanillaSoundID.explosion);
        cloud.DestroyConflictGridEntities();
        buff.Remove();
    }

    private static void BounceAll(Entity cloud)
    {
        using var lease = ListPool<IEntityCollider>.Rent(out var colliders);
        cloud.Level.OverlapSphereNonAlloc(
            cloud.Position,
            RADIUS,
            new OverlapParams
            {
                faction = cloud.GetFaction(),
                hostileMask = EntityCollisionHelper.MASK_VULNERABLE | EntityCollisionHelper.MASK_PROJECTILE,
            },
            colliders);
        foreach (var collider in colliders)
        {
            // An entity may own several colliders. Taking the main one keeps it from being pushed
            // more than once.
            if (collider.IsMainCollider())
                Bounce(cloud, collider.Entity);
        }
    }

    private static void Bounce(Entity cloud, Entity target)
    {
        if (target.Type == EntityTypes.PROJECTILE)
        {
            target.Velocity = target.GetFacingDirection() * target.Velocity.Magnitude;
            target.SetFaction(cloud.GetFaction());
        }
        else if (target.Type == EntityTypes.ENEMY)
        {
            // Before scaling, the push is 10 along the cloud's facing and 20 upwards. A knockback
            // multiplier of 0.5 makes that 5 and 10, added to the velocity the enemy already has.
            var push = cloud.GetFacingDirection() * PUSH + new Vector3(0, LIFT, 0);
            target.Velocity += push * target.GetStrongKnockbackMultiplier();
            target.ApplyStrongImpact();
        }
    }
}
