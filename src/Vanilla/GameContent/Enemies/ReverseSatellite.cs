/*
 * Flies an enemy about over the lawn until it is time to go, and makes it crash when it is brought
 * down. Init lifts it with a FlyBuff and starts a timer; UpdateAI sets the left flag when that
 * timer or the battle runs out. The state behaviour turns the flag into STATE_STAY or STATE_LEAVE,
 * and UpdateAI steers by that state. Death takes the FlyBuff away, so the body falls and
 * PostContactGround ends it with Crash.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Hangs about over the lawn for half a minute and turns the picture upside down.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.reverseSatellite)]
public class ReverseSatellite(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public const int STATE_STAY = LogicEnemyStates.WALK;
    public const int STATE_LEAVE = LogicEnemyStates.LEAVE;
    /// <summary>
    /// Counted in runs of UpdateAI, so time in which the AI does not run is not counted.
    /// </summary>
    public const int LEAVE_TIME = 900;

    public static readonly VanillaEntityPropertyMeta<bool> PROP_IS_LEFT = new("is_left");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_LEAVE_TIMER = new("LeaveTimer");

    private const float FLY_HEIGHT = 80;
    private const float TURN = 0.1f;
    private const float PUSH = 0.05f;
    private const float MAX_STAY_SPEED = 3;
    private const float MAX_LEAVE_SPEED = 6;
    /// <summary>
    /// Between the X limits, and within MAX_Z_DISTANCE of the lawn's middle on Z, the satellite
    /// drifts without being turned.
    /// </summary>
    private const float MIN_X = 420;
    private const float MAX_X = 820;
    private const float MAX_Z_DISTANCE = 80;
    private const float LEFT_X = 1020;
    private const float LEFT_Y = 640;
    private const float LEFT_Z = -40;

    private static readonly DamageEffectList crashEffects = new(VanillaDamageEffects.EXPLOSION);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        FlyBuff.AddToEntity(entity, FLY_HEIGHT);
        entity.Level.AddLoopSoundEntity(VanillaSoundID.morseCodeReverse, entity.ID);
        SetLeaveTimer(entity, new FrameTimer(LEAVE_TIME));
        var x = entity.RNG.Next(-1f, 1f);
        var z = entity.RNG.Next(-1f, 1f);
        entity.Velocity = new Vector3(x, 0, z);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        var level = entity.Level;
        // The buff belongs to the level, so several satellites share one instead of stacking their
        // own.
        if (!level.HasBuff<ReverseSatelliteBuff>())
            level.AddBuff<ReverseSatelliteBuff>();
        // Once the flag is set the timer is no longer run, and nothing in this class clears the
        // flag again.
        if (!IsLeft(entity)
            && (GetLeaveTimer(entity).RunToExpiredOrNull()
                || level.WaveState == VanillaLevelStates.STATE_AFTER_FINAL_WAVE
                || level.IsAllEnemiesCleared()))
            SetLeft(entity, true);
        if (entity.State == STATE_LEAVE)
            Leave(entity);
        else if (entity.State == STATE_STAY)
            Stay(entity);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        entity.RemoveBuffs<FlyBuff>();
    }

    public override void PostContactGround(Entity entity, Vector3 velocity)
    {
        base.PostContactGround(entity, velocity);
        // Only a dead or AI-frozen satellite crashes, and only above land; a live one with its AI
        // running may touch the ground unharmed.
        if (!entity.IsDead && !entity.IsAIFrozen() || !entity.IsAboveLand())
            return;
        Crash(entity, entity.GetRange());
        entity.Remove();
    }

    /// <summary>The end of whatever falls out of the sky.</summary>
    internal static void Crash(Entity entity, float radius)
    {
        var damage = entity.Level.GetReverseSatelliteDamageMultiplier() * entity.GetDamage();
        // A multiplier of zero still sets off the blast, with no damage; a negative product skips
        // it, leaving just the visual and the sound.
        if (damage >= 0)
            entity.Explode(entity.GetCenter(), radius, entity.GetFaction(), damage, crashEffects);
        Explosion.Spawn(entity, entity.GetCenter(), entity.GetScaledSize());
        entity.PlaySound(VanillaSoundID.explosion);
    }

    private static void Stay(Entity entity)
    {
        var position = entity.Position;
        var middle = entity.Level.GetLawnCenterZ();
        var velocity = entity.Velocity;
        velocity = velocity with
        {
            X = Steer(velocity.X, position.X, MIN_X, MAX_X),
            Z = Steer(velocity.Z, position.Z, middle - MAX_Z_DISTANCE, middle + MAX_Z_DISTANCE),
        };
        // Lengthens the velocity by PUSH and keeps its direction, so a speed of 2 becomes 2.05.
        entity.Velocity = velocity.Normalized * (velocity.Magnitude + PUSH);
    }

    /// <summary>
    /// Nudges one axis back towards its range by TURN per call, up to MAX_STAY_SPEED. At X 850 with
    /// speed 1 it gives 0.9, then 0.8, until the satellite is flying back; inside the range the
    /// speed is returned unchanged.
    /// </summary>
    private static float Steer(float speed, float place, float min, float max)
    {
        if (place > max)
            return speed > -MAX_STAY_SPEED ? speed - TURN : speed;
        return place < min && speed < MAX_STAY_SPEED ? speed + TURN : speed;
    }

    private static void Leave(Entity entity)
    {
        // Speeds up to the right by TURN per call; from a standstill that takes about 60 calls to
        // reach MAX_LEAVE_SPEED.
        if (entity.Velocity.X < MAX_LEAVE_SPEED)
            entity.Velocity = entity.Velocity with { X = entity.Velocity.X + TURN };
        // Passing any one of the three bounds is enough, since earlier drift can carry it out by
        // another side than the right.
        if (entity.Position.X > LEFT_X || entity.Position.Y > LEFT_Y || entity.Position.Z < LEFT_Z)
            entity.Remove();
    }

    public static bool IsLeft(Entity entity) => entity.GetBehaviourField(PROP_IS_LEFT);
    public static void SetLeft(Entity entity, bool value) => entity.SetBehaviourField(PROP_IS_LEFT, value);
    public static FrameTimer? GetLeaveTimer(Entity entity) => entity.GetBehaviourField(PROP_LEAVE_TIMER);
    public static void SetLeaveTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_LEAVE_TIMER, value);
}

/// <summary>
/// Decides by the flag alone and does not ask the base class, so no other active state can arise.
/// </summary>
[AutoEntityBehaviourDefinition("reverse_satellite/state")]
public class ReverseSatellite_StateBehaviour(string nsp, string name) : EnemyStateBehaviour(nsp, name)
{
    protected override int GetActiveState(Entity enemy) =>
        ReverseSatellite.IsLeft(enemy) ? ReverseSatellite.STATE_LEAVE : ReverseSatellite.STATE_STAY;
}
