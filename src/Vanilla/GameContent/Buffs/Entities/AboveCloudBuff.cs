/*
 * Decides on each update what happens to an entity that sinks below ground height over cloud: it
 * is removed, falls or floats. UpdateInCloud asks for the air interaction, runs the matching
 * handler and writes the outcome into the buff's properties, from which the constructor's
 * modifiers take gravity, friction, ground limit, shadow and harmlessness. PROP_INSIDE_CLOUD
 * remembers the last state, so that entering and leaving are each announced once.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Floats in the cloud, or falls through it.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.aboveCloud)]
public class AboveCloudBuff : BuffDefinition
{
    public const float FLOAT_THRESOLD = 1 / 3f;
    /// <summary>
    /// Lowers the ground limit so that entities can sink at all. It has to reach deeper than
    /// FALL_OFF_Y, or a falling entity would be stopped before the height at which it dies.
    /// </summary>
    public const float MIN_GROUND_LIMIT_OFFSET = -1000;
    public const float FALL_OFF_Y = -600;

    public static readonly VanillaBuffPropertyMeta<float> PROP_FRICTION_MULTI = new("friction_multi");
    public static readonly VanillaBuffPropertyMeta<float> PROP_GROUND_LIMIT_OFFSET = new("ground_limit_offset");
    public static readonly VanillaBuffPropertyMeta<float> PROP_SHADOW_ALPHA = new("shadow_alpha");
    public static readonly VanillaBuffPropertyMeta<float> PROP_GRAVITY_ADDITION = new("GravityAddition");
    public static readonly VanillaBuffPropertyMeta<bool> PROP_FALLING = new("falling");
    public static readonly VanillaBuffPropertyMeta<bool> PROP_INSIDE_CLOUD = new("inside_cloud");

    private const float INSIDE_FRICTION = 0.2f;
    private const float OUTSIDE_SHADOW = 0.25f;

    private static readonly DamageEffectList fallEffects = new(
        VanillaDamageEffects.FALL_OFF,
        VanillaDamageEffects.REMOVE_ON_DEATH,
        VanillaDamageEffects.NO_DEATH_EFFECTS,
        VanillaDamageEffects.NO_REVIVAL);

    public AboveCloudBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.AddMultiple, PROP_GRAVITY_ADDITION, Priorities.BUOYANCY));
        AddModifier(new FloatModifier(EngineEntityProps.FRICTION, NumberOperator.Multiply, PROP_FRICTION_MULTI, 0));
        AddModifier(new FloatModifier(EngineEntityProps.GROUND_LIMIT_OFFSET, NumberOperator.Add, PROP_GROUND_LIMIT_OFFSET, 0));
        AddModifier(new FloatModifier(LogicEntityProps.SHADOW_ALPHA, NumberOperator.Multiply, PROP_SHADOW_ALPHA, 0));
        AddModifier(new BooleanModifier(LogicEnemyProps.HARMLESS, PROP_FALLING, 0));
        AddModifier(new BooleanModifier(LogicEntityProps.DEPTH_TEST, true, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        // Set at once, so the entity can already sink before the first update.
        buff.SetProperty(PROP_GROUND_LIMIT_OFFSET, MIN_GROUND_LIMIT_OFFSET);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is { } entity)
            UpdateInCloud(entity, buff);
    }

    public override void PostRemove(Buff buff)
    {
        base.PostRemove(buff);
        // Announces an exit if the entity was still inside when the buff ended, and otherwise does
        // nothing.
        if (buff.GetEntity() is { } entity)
            CheckInteractionCallback(entity, buff, false);
    }

    public static void UpdateInCloud(Entity entity, Buff buff)
    {
        var interaction = entity.GetAirInteraction();
        // An entity without an air interaction never counts as inside, however low it is.
        var inside = interaction != AirInteraction.NONE && entity.Position.Y < entity.GetGroundY();
        var gravity = 0f;
        var falling = false;
        if (inside)
        {
            if (interaction == AirInteraction.REMOVE)
            {
                // Read before RemoveInteraction, which may kill the entity, so only one that was
                // dead beforehand counts as falling.
                falling = entity.IsDead;
                RemoveInteraction(entity);
            }
            else if (interaction == AirInteraction.FALL_OFF || entity.IsDead)
            {
                // A dead body falls here even if it would float when alive.
                falling = true;
                FallInteraction(entity);
            }
            else if (interaction == AirInteraction.FLOAT)
            {
                FloatInteraction(entity, out gravity);
            }
        }

        buff.SetProperty(PROP_FRICTION_MULTI, inside ? INSIDE_FRICTION : 1);
        buff.SetProperty(PROP_GRAVITY_ADDITION, gravity);
        // Without an air interaction the offset is 0 and the ground holds as usual.
        buff.SetProperty(PROP_GROUND_LIMIT_OFFSET, interaction == AirInteraction.NONE ? 0 : MIN_GROUND_LIMIT_OFFSET);
        buff.SetProperty(PROP_SHADOW_ALPHA, inside ? 0 : OUTSIDE_SHADOW);
        buff.SetProperty(PROP_FALLING, falling);
        // Comes last, so that listeners to the callback find the new values already in the buff.
        CheckInteractionCallback(entity, buff, inside);
    }

    public static void FloatInteraction(Entity entity, out float gravityAddition)
    {
        var height = entity.GetScaledSize().Y;
        // Depth is 1 when a third of the body is below ground height. At height 60 and 10 below,
        // it is 0.5: the gravity addition is -0.5 and the vertical speed is cut to 0.75. A height
        // of zero gives depth 0 instead of a division by zero.
        var depth = height > 0 ? (entity.GetGroundY() - entity.Position.Y) / height / FLOAT_THRESOLD : 0;
        gravityAddition = -depth;
        // The damping stops at one half, while the gravity addition goes on growing with depth, up
        // to -3 when the whole body is under.
        if (depth >= 0)
            entity.Velocity = entity.Velocity with { Y = entity.Velocity.Y * (1 - 0.5f * MathF.Min(depth, 1)) };
    }

    public static void FallInteraction(Entity entity)
    {
        // The death check keeps Die from being called again while the body goes on falling.
        if (entity.Position.Y <= FALL_OFF_Y && !entity.IsDead)
            entity.Die(fallEffects, entity);
    }

    public static void RemoveInteraction(Entity entity)
    {
        entity.PlayAirSplashEffect();
        entity.PlayAirSplashSound();
        // A vulnerable entity dies first, so that its loss counts as a death. That may already
        // take it out of the level, hence the Exists check before Remove.
        if (entity.IsVulnerableEntity() && !entity.IsDead)
            entity.RemoveDie(entity);
        if (entity.Exists())
            entity.Remove();
        TriggerAirInteraction(entity, AirInteraction.ACTION_REMOVE);
    }

    public static void CheckInteractionCallback(Entity entity, Buff buff, bool inside)
    {
        // Lets only a change of state through; otherwise the splash and the callback would repeat
        // on every update.
        if (buff.GetProperty(PROP_INSIDE_CLOUD) == inside)
            return;
        buff.SetProperty(PROP_INSIDE_CLOUD, inside);
        entity.PlayAirSplashSound();
        TriggerAirInteraction(entity, inside ? AirInteraction.ACTION_ENTER : AirInteraction.ACTION_EXIT);
    }

    /// <summary>
    /// The action is passed both as a parameter and as the filter, so a listener can register for
    /// one kind of interaction only.
    /// </summary>
    public static void TriggerAirInteraction(Entity entity, int action) => entity.Level.Triggers.RunCallbackFiltered(
        VanillaLevelCallbacks.POST_AIR_INTERACTION, new VanillaLevelCallbacks.WaterInteractionParams(entity, action), CallbackFilter.Of(action));
}
