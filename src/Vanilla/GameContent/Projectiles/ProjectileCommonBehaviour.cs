/*
 * Carries a projectile from launch to removal. Init sets its timeout, hostile mask and spawner
 * protection; Update counts both timers down, turns the projectile along its flight and lets balls
 * roll. Running out of time or landing leads through Die to PostDeath, which removes the entity,
 * while leaving the view calls Remove directly.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>The life of a shot: it flies, hits, lands, or leaves the view.</summary>
[AutoEntityBehaviourDefinition("projectile_common")]
public partial class ProjectileCommonBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<int> FIELD_HIT_SPAWNER_PROTECT_TIMEOUT = new("HitSpawnerProtectTimeout");

    /// <summary>
    /// Number of updates during which PostCollision ignores the colliders of the spawner.
    /// </summary>
    private const int SPAWNER_PROTECT_TIME = 2;
    private const int SLOPE_DIRECTIONS = 8;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Timeout = entity.GetMaxTimeout();
        entity.CollisionMaskHostile = EntityCollisionHelper.MASK_VULNERABLE;
        entity.UpdatePointTowardsDirection();
        SetStartHitSpawnerProtectTimeout(entity, SPAWNER_PROTECT_TIME);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.Timeout--;
        // Tested after the countdown, so a projectile with a timeout of 1 dies in this update and
        // skips the steps below.
        if (entity.Timeout <= 0)
        {
            entity.Die();
            return;
        }

        if (entity.WillDestroyOutsideLawn() && entity.IsProjectileOutsideView())
        {
            entity.Remove();
            return;
        }

        entity.UpdatePointTowardsDirection();
        var protection = GetStartHitSpawnerProtectTimeout(entity);
        // Stops at 0, which PostCollision takes as no protection.
        if (protection > 0)
            SetStartHitSpawnerProtectTimeout(entity, protection - 1);
        RollUpdate(entity);
    }

    public override void PostContactGround(Entity entity, Vector3 velocity)
    {
        base.PostContactGround(entity, velocity);
        if (entity.KillOnGround())
            entity.Die();
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        // The splash is played from the entity, so it comes before the removal.
        if (deathInfo.HasEffect(VanillaDamageEffects.DROWN))
        {
            entity.PlaySplashEffect();
            entity.PlaySplashSound();
        }

        entity.Remove();
    }

    /// <summary>On a slope a ball rolls to the lower side.</summary>
    public static void RollUpdate(Entity entity)
    {
        var gravity = entity.GetGravity();
        // Only a rolling entity that rests on the ground and is pulled down by gravity gets a
        // push.
        if (!entity.Rolls() || gravity <= 0 || !entity.IsOnGround)
            return;
        var ground = entity.GetGroundY();
        var acceleration = Vector2.Zero;
        // Samples the ground one unit away in eight directions, 45 degrees apart. Level ground
        // adds nothing, while on a slope the higher side pushes and the lower side pulls, so
        // opposite samples add up.
        for (var i = 0; i < SLOPE_DIRECTIONS; i++)
        {
            var direction = new Vector2(1, 0).RotateClockwise(360f / SLOPE_DIRECTIONS * i);
            var height = entity.Level.GetGroundY(entity.Position.X + direction.X, entity.Position.Z + direction.Y);
            // Over a distance of 1 the height difference gives the slope angle, and sine times
            // cosine is the level share of gravity along it. A rise of 1 means 45 degrees and
            // pushes away with half of gravity; a drop of 1 pulls just as hard.
            var (sin, cos) = MathF.SinCos(MathF.Atan2(height - ground, 1));
            acceleration -= direction * (gravity * sin * cos);
        }

        // The slope was worked out on the ground plane, so its Y becomes the level's Z.
        entity.Velocity += new Vector3(acceleration.X, 0, acceleration.Y);
    }

    public static int GetStartHitSpawnerProtectTimeout(Entity entity) => entity.GetBehaviourField(FIELD_HIT_SPAWNER_PROTECT_TIMEOUT);

    public static void SetStartHitSpawnerProtectTimeout(Entity entity, int value) =>
        entity.SetBehaviourField(FIELD_HIT_SPAWNER_PROTECT_TIMEOUT, value);
}
