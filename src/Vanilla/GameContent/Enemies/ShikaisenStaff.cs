/*
 * Runs a staff that stands pinned to one spot and gives a revive buff to enemies that die within
 * its range. UpdateLogic lets it fall while in the air and calls Stand once it is down, which
 * holds it in place every update. The revival does not start from the staff: the constructor
 * registers one trigger for enemy deaths, and PostEnemyDeath then looks for a staff near the body.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Stands fast, and who dies near it gets up again.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.shikaisenStaff)]
public class ShikaisenStaff : EnemyBehaviour
{
    public static readonly VanillaEntityPropertyMeta<bool> PROP_STICK_ON_GROUND = new("stick_on_ground");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_TARGET_POSITION = new("TargetPosition");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_VELOCITY_DAMPEN = new("velocity_dampen");

    /// <summary>
    /// Slack for the height comparison, so that a tiny offset from the ground does not count as
    /// being in the air.
    /// </summary>
    private const float AIR_MARGIN = 0.01f;
    private const float FIRE_DAMAGE_FACTOR = 10;

    public ShikaisenStaff(string nsp, string name) : base(nsp, name)
    {
        // Copies the entity's own dampening field over the engine's value: zero while falling, one
        // while standing.
        AddModifier(new Vector3Modifier(EngineEntityProps.VELOCITY_DAMPEN, NumberOperator.Set, PROP_VELOCITY_DAMPEN, 0));
        AddTrigger(LevelCallbacks.POST_ENTITY_DEATH, static (param, _) => PostEnemyDeath(param.entity, param.deathInfo), 0, filter: EntityTypes.ENEMY);
    }

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetTargetPosition(entity, entity.Position);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        var inAir = entity.Position.Y > entity.GetRealGroundLimitY() + AIR_MARGIN;
        if (inAir)
        {
            SetStickOnGround(entity, false);
            SetVelocityDampen(entity, Vector3.Zero);
        }
        else
        {
            Stand(entity);
        }

        // Repeated each update, so a lane change begun by something else cannot carry the staff
        // off.
        entity.StopChangingLane();
        entity.SetModelProperty("InAir", inAir);
        entity.SetAnimationFloat("Range", entity.GetRange());
    }

    public override void PreTakeDamage(DamageInput input, CallbackResult result)
    {
        base.PreTakeDamage(input, result);
        // The incoming amount is replaced, not scaled: with 100 max health any fire hit becomes
        // 1000.
        if (input.HasEffect(VanillaDamageEffects.FIRE))
            input.SetAmount(input.Entity.GetMaxHealth() * FIRE_DAMAGE_FACTOR);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        entity.Remove();
    }

    private static void Stand(Entity entity)
    {
        // The landing spot is recorded once, on the first update on the ground. Later updates
        // return the staff to it, which undoes any push; leaving the ground clears the flag, so
        // the next landing records a new spot.
        if (!IsStickOnGround(entity))
        {
            SetStickOnGround(entity, true);
            SetTargetPosition(entity, entity.Position);
        }

        var target = GetTargetPosition(entity);
        entity.Position = target with { Y = entity.Level.GetGroundY(target) };
        entity.Velocity = Vector3.Zero;
        SetVelocityDampen(entity, Vector3.One);
    }

    private static void PostEnemyDeath(Entity entity, DeathInfo deathInfo)
    {
        // Bodies that will be removed, have drowned or have fallen off leave nothing to raise.
        if (entity.WillRemoveOnDeath(deathInfo)
            || deathInfo.HasEffect(VanillaDamageEffects.DROWN)
            || deathInfo.HasEffect(VanillaDamageEffects.FALL_OFF))
            return;
        // Most battles have no staff, and enemies die all the time: no search by a closure.
        foreach (var staff in entity.Level.EnumerateEntities(EntityTypes.ENEMY))
        {
            // A staff that is itself dead does not count; one exactly at its range does.
            if (!staff.IsEntityOf(VanillaEnemyID.shikaisenStaff)
                || !staff.ExistsAndAlive()
                || Vector3.Distance(staff.Position, entity.Position) > staff.GetRange())
                continue;
            var buff = entity.NewBuff<ShikaisenReviveBuff>();
            ShikaisenReviveBuff.SetSource(buff, new EntityID(staff));
            entity.AddBuff(buff);
            // The first staff found is enough, so overlapping ranges do not add a second buff.
            return;
        }
    }

    public static bool IsStickOnGround(Entity entity) => entity.GetBehaviourField(PROP_STICK_ON_GROUND);
    public static void SetStickOnGround(Entity entity, bool value) => entity.SetBehaviourField(PROP_STICK_ON_GROUND, value);
    public static Vector3 GetTargetPosition(Entity entity) => entity.GetBehaviourField(PROP_TARGET_POSITION);
    public static void SetTargetPosition(Entity entity, Vector3 value) => entity.SetBehaviourField(PROP_TARGET_POSITION, value);
    public static Vector3 GetVelocityDampen(Entity entity) => entity.GetBehaviourField(PROP_VELOCITY_DAMPEN);
    public static void SetVelocityDampen(Entity entity, Vector3 value) => entity.SetBehaviourField(PROP_VELOCITY_DAMPEN, value);
}
