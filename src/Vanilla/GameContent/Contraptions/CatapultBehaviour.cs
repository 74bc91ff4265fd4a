namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>Waits, picks somebody, winds up, and lobs the shot to where they will be when it lands.</summary>
public abstract class CatapultBehaviour : AIEntityBehaviour
{
    public const int CATAPULT_STATE_IDLE = 0;
    public const int CATAPULT_STATE_ATTACK = 1;
    public const int CATAPULT_STATE_THROWN = 2;
    public const int ANIMATION_THROW_STATE_IDLE = 0;
    public const int ANIMATION_THROW_STATE_ATTACK = 1;
    public const float PROJECTILE_FLY_TIME_SECONDS = 1;
    public const string PROP_REGION = "catapult";

    [EntityPropertyRegistry(PROP_REGION)]
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_TIMER = new("state_timer");
    [EntityPropertyRegistry(PROP_REGION)]
    public static readonly VanillaEntityPropertyMeta<int> PROP_CATAPULT_STATE = new("catapult_state");
    [EntityPropertyRegistry(PROP_REGION)]
    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_THROW_TARGET = new("throw_target");

    private const float THROW_TIME_SECONDS = 0.25f;
    private const float RESTORE_TIME_SECONDS = 0.75f;
    private const float OBSTACLE_PRIORITY = 100000;
    private const float LANE_REACH = 20;

    protected readonly Detector detector;

    protected CatapultBehaviour(string nsp, string name) : base(nsp, name) => detector = GetDetector();

    protected virtual int AttackIntervalMin { get; } = 50;
    protected virtual int AttackIntervalMax { get; } = 60;

    public void CatapultUpdate(Entity entity)
    {
        if (GetStateTimer(entity) is not { } timer)
            SetStateTimer(entity, timer = new FrameTimer(GetStateTime(entity)));
        if (!timer.RunToExpired(entity.GetAttackSpeed()))
            return;
        switch (GetCatapultState(entity))
        {
            case CATAPULT_STATE_IDLE:
                Aim(entity, timer);
                break;
            case CATAPULT_STATE_ATTACK:
                SetCatapultState(entity, CATAPULT_STATE_THROWN);
                timer.ResetTime(GetRestoreTime(entity));
                OnAttackTimeout(entity);
                break;
            case CATAPULT_STATE_THROWN:
                SetCatapultState(entity, CATAPULT_STATE_IDLE);
                timer.ResetTime(GetAttackInterval(entity));
                OnThrownTimeout(entity);
                break;
        }
    }

    public void UpdateAnimation(Entity entity)
    {
        entity.SetAnimationInt("ThrowState", GetAnimationThrowState(entity));
        entity.SetAnimationFloat("AttackSpeed", entity.IsAIFrozen() ? 0 : entity.GetAttackSpeed());
    }

    protected virtual void OnIdleTimeout(Entity entity) { }
    protected virtual void OnAttackTimeout(Entity entity) => ThrowProjectile(entity);
    protected virtual void OnThrownTimeout(Entity entity) { }

    protected virtual Entity? ThrowProjectile(Entity entity)
    {
        var param = entity.GetShootParams();
        PreModifyShootParameters(entity, ref param);
        var aim = GetThrowTarget(entity)?.GetEntity(entity.Level) is { } target && target.ExistsAndAlive()
            ? GetAim(entity, target)
            : GetLaneEnd(entity);
        var gravity = entity.Level.Content.GetEntityDefinition(param.projectileID)?.GetGravity() ?? 1;
        param.velocity = VanillaProjectileExt.GetLobVelocityByTime(param.position, aim, Ticks.FromSeconds(PROJECTILE_FLY_TIME_SECONDS), gravity);
        PostModifyShootParameters(entity, ref param);
        return entity.ShootProjectile(param);
    }

    /// <summary>The lowest is thrown at.</summary>
    protected virtual float GetTargetPriority(Entity target, Entity entity)
    {
        var distance = (target.GetCenter().X - entity.GetCenter().X) * entity.GetFacingX();
        return target.Type == EntityTypes.OBSTACLE ? distance + OBSTACLE_PRIORITY : distance;
    }

    protected virtual void GetLimitTargetPositionX(Entity entity, out float min, out float max)
    {
        var x = entity.Position.X;
        var end = x + entity.GetRange() * entity.GetFacingX();
        (min, max) = (MathF.Min(x, end), MathF.Max(x, end));
    }

    protected virtual void GetLimitTargetPositionZ(Entity entity, out float min, out float max) =>
        (min, max) = (entity.Position.Z - LANE_REACH, entity.Position.Z + LANE_REACH);

    protected virtual void PreModifyShootParameters(Entity entity, ref ShootParams param) { }
    protected virtual void PostModifyShootParameters(Entity entity, ref ShootParams param) { }

    protected virtual int GetAnimationThrowState(Entity entity) =>
        GetCatapultState(entity) is CATAPULT_STATE_ATTACK or CATAPULT_STATE_THROWN ? ANIMATION_THROW_STATE_ATTACK : ANIMATION_THROW_STATE_IDLE;

    protected virtual int GetAttackInterval(Entity entity) =>
        entity.Level.IsIZombie() ? AttackIntervalMax : entity.RNG.Next(AttackIntervalMin, AttackIntervalMax);

    protected virtual int GetThrowTime(Entity entity) => Ticks.FromSeconds(THROW_TIME_SECONDS);
    protected virtual int GetRestoreTime(Entity entity) => Ticks.FromSeconds(RESTORE_TIME_SECONDS);
    protected virtual Detector GetDetector() => new CatapultDetector();

    /// <summary>The top of the target where it will be when the shot lands.</summary>
    internal static Vector3 PredictTop(Entity target)
    {
        var bounds = target.GetBounds();
        return bounds.Center + new Vector3(0, bounds.Extents.Y, 0) + target.Velocity * Ticks.FromSeconds(PROJECTILE_FLY_TIME_SECONDS);
    }

    private int GetStateTime(Entity entity) => GetCatapultState(entity) switch
    {
        CATAPULT_STATE_ATTACK => GetThrowTime(entity),
        CATAPULT_STATE_THROWN => GetRestoreTime(entity),
        _ => GetAttackInterval(entity),
    };

    private void Aim(Entity entity, FrameTimer timer)
    {
        if (detector.DetectEntityWithTheLeast(entity, target => GetTargetPriority(target, entity)) is not { } found)
        {
            timer.ResetTime(GetAttackInterval(entity));
            return;
        }
        SetCatapultState(entity, CATAPULT_STATE_ATTACK);
        SetThrowTarget(entity, new EntityID(found));
        timer.ResetTime(GetThrowTime(entity));
        OnIdleTimeout(entity);
    }

    private Vector3 GetAim(Entity entity, Entity target)
    {
        GetLimitTargetPositionX(entity, out var minX, out var maxX);
        GetLimitTargetPositionZ(entity, out var minZ, out var maxZ);
        var top = PredictTop(target);
        return new Vector3(Math.Clamp(top.X, minX, maxX), top.Y, Math.Clamp(top.Z, minZ, maxZ));
    }

    private static Vector3 GetLaneEnd(Entity entity)
    {
        var level = entity.Level;
        var x = level.GetEntityColumnX(level.GetMaxColumnCount() - 1);
        var z = level.GetEntityLaneZ(entity.GetLane());
        return new Vector3(x, level.GetGroundY(x, z), z);
    }

    public static FrameTimer? GetStateTimer(Entity entity) => entity.GetProperty(PROP_STATE_TIMER);
    public static void SetStateTimer(Entity entity, FrameTimer? value) => entity.SetProperty(PROP_STATE_TIMER, value);
    public static int GetCatapultState(Entity entity) => entity.GetProperty(PROP_CATAPULT_STATE);
    public static void SetCatapultState(Entity entity, int value) => entity.SetProperty(PROP_CATAPULT_STATE, value);
    public static EntityID? GetThrowTarget(Entity entity) => entity.GetProperty(PROP_THROW_TARGET);
    public static void SetThrowTarget(Entity entity, EntityID? value) => entity.SetProperty(PROP_THROW_TARGET, value);
}
