/*
 * Runs a large fireball from a growing start to its explosion. One timer serves both waits: its
 * first expiry triggers the fireball and restarts it for a second, and its next expiry explodes
 * it. Touching a hostile boss explodes it at once. Being blown changes its side and course but
 * leaves the countdown alone. Fields feed the scale and friction modifiers, so Update changes
 * those fields and not the properties themselves.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Grows, waits ten seconds, brakes, and goes off. Wind sends it back.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.explosiveLargeFireball)]
public class ExplosiveLargeFireball : EntityBehaviourDefinition, IBeBlownBehaviour
{
    public const float TRIGGER_SECONDS = 10;
    public const float EXPLODE_SECONDS = 1;

    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_SCALE_MULTIPLIER = new("scale_multiplier");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_TRIGGER_TIMER = new("trigger_timer");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_TRIGGERED = new("triggered");
    public static readonly VanillaEntityPropertyMeta<float> PROP_FRICTION_ADDITION = new("friction_addition");

    private const float GROWTH = 0.1f;
    private const float BLOWN_SPEED = 10;
    private const float DRAGON_STUN_SECONDS = 5;

    private static readonly Color explosionTint = new(1, 0.2f, 0, 1);
    private static readonly DamageEffectList blastEffects = new(
        VanillaDamageEffects.FIRE, VanillaDamageEffects.EXPLOSION, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN);

    public ExplosiveLargeFireball(string nsp, string name) : base(nsp, name)
    {
        // One field scales the body, the picture and the shadow together, so they grow at the same
        // rate.
        AddModifier(new Vector3Modifier(EngineEntityProps.SCALE, NumberOperator.Multiply, PROP_SCALE_MULTIPLIER, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, PROP_SCALE_MULTIPLIER, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.SHADOW_SCALE, NumberOperator.Multiply, PROP_SCALE_MULTIPLIER, 0));
        AddModifier(new FloatModifier(EngineEntityProps.FRICTION, NumberOperator.Add, PROP_FRICTION_ADDITION, 0));
    }

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetTriggerTimer(entity, new FrameTimer(Ticks.FromSeconds(TRIGGER_SECONDS)));
        // Adds bosses to the hostile collisions, which PostCollision relies on.
        entity.CollisionMaskHostile |= EntityCollisionHelper.MASK_BOSS;
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // The multiplier starts at zero unless it is set, and is eased towards full size.
        entity.SetBehaviourField(PROP_SCALE_MULTIPLIER, Ticks.SmoothDamp(entity.GetBehaviourField(PROP_SCALE_MULTIPLIER), Vector3.One, GROWTH));
        // Read before the timer runs, so on the update that triggers the fireball the friction
        // below is still 0. It becomes 1 on the next.
        var triggered = entity.GetBehaviourField(PROP_TRIGGERED);
        if (GetTriggerTimer(entity).RunToExpiredAndNotNull())
        {
            if (triggered)
                Explode(entity);
            else
                Trigger(entity);
        }
        entity.SetBehaviourField(PROP_FRICTION_ADDITION, triggered ? 1 : 0);
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        var (fireball, other) = (collision.Entity, collision.Other);
        // Accepts both entering and lasting contact. The existence check keeps a fireball that has
        // already exploded and been removed from going off again.
        if (state != EntityCollisionHelper.STATE_EXIT && other.Type == EntityTypes.BOSS && other.IsHostile(fireball) && fireball.Exists())
            Explode(fireball);
    }

    public void BeBlown(Entity entity, Entity source)
    {
        // The faction is read again on exploding, so a fireball blown back strikes for the side of
        // whoever blew it.
        entity.SetFaction(source.GetFaction());
        entity.Velocity = source.GetFacingDirection() * BLOWN_SPEED;
    }

    /// <summary>
    /// Can also be called before the timer expires; the restart then cuts the remaining wait to one
    /// second. A second call grants a full second again.
    /// </summary>
    public static void Trigger(Entity entity)
    {
        entity.TriggerAnimation("Trigger");
        entity.PlaySound(VanillaSoundID.fireCharge, 0.5f);
        entity.SetBehaviourField(PROP_TRIGGERED, true);
        GetTriggerTimer(entity)?.ResetTime(Ticks.FromSeconds(EXPLODE_SECONDS));
    }

    public static void Explode(Entity entity)
    {
        var (center, range) = (entity.GetCenter(), entity.GetRange());
        foreach (var output in entity.Explode(center, range, entity.GetFaction(), entity.GetDamage(), blastEffects))
        {
            // A red dragon is stunned only if some part of the damage was above zero, so a hit
            // that was wholly absorbed does not count.
            if (!output.Entity.IsEntityOf(VanillaBossID.redDragon) || !output.GetAllResults().Any(static result => result.Amount > 0))
                continue;
            output.Entity.PlaySound(VanillaSoundID.dragonHit);
            RedDragon.Stun(output.Entity, DRAGON_STUN_SECONDS);
        }
        LightGridFires(entity);
        Explosion.Spawn(entity, center, range)?.SetTint(explosionTint);
        entity.Level.ShakeScreen(20, 0, 30);
        entity.PlaySound(VanillaSoundID.meteorLand);
        // Comes last, because the steps above still read the entity's place, range and faction.
        entity.Remove();
    }

    private static void LightGridFires(Entity entity)
    {
        // Covers the fireball's own cell and its neighbours, nine at most. Cells for which the
        // level gives no grid are skipped.
        for (var column = entity.GetColumn() - 1; column <= entity.GetColumn() + 1; column++)
        {
            for (var lane = entity.GetLane() - 1; lane <= entity.GetLane() + 1; lane++)
            {
                if (entity.Level.GetGrid(column, lane) is { } grid)
                    GridFire.Spawn(grid, entity, entity.GetSpawnParams());
            }
        }
    }

    /// <summary>
    /// Acts on whichever wait is running, and does nothing without a timer. Call it after Init,
    /// which installs a new timer and would discard the change.
    /// </summary>
    public static void SetTriggerTime(Entity entity, float seconds) => GetTriggerTimer(entity)?.ResetTime(Ticks.FromSeconds(seconds));
    public static FrameTimer? GetTriggerTimer(Entity entity) => entity.GetBehaviourField(PROP_TRIGGER_TIMER);
    public static void SetTriggerTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(PROP_TRIGGER_TIMER, timer);
}
