/*
 * Sends a missile off for a set number of ticks, then moves it above its target and lets it drop.
 * Init starts the timer from the fall time, and Update makes the switch once, guarded by the
 * falling flag. The same fall time sets the height of the drop. The target position must be set
 * before the timer expires.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Flies off, and comes down on its target.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.cannonMissile)]
public class CannonMissile(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public const int VARIANT_NORMAL = 0;
    public const int VARIANT_DANGER = 1;

    public static readonly VanillaEntityPropertyMeta<bool> PROP_FALLING = new("falling");
    public static readonly VanillaEntityPropertyMeta<int> PROP_FALL_TIME = new("fall_time", 30);
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_TIMER = new("timer");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_TARGET_POSITION = new("target_position");

    public override void Init(Entity entity)
    {
        base.Init(entity);
        // The timer copies the fall time here, so a later SetFallTime changes the drop height but
        // not the wait.
        SetTimer(entity, new FrameTimer(GetFallTime(entity)));
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // A missing timer counts as expired, so the missile then drops at once.
        if (IsFalling(entity) || !GetTimer(entity).RunToExpiredOrNull())
            return;
        SetFalling(entity, true);
        var speed = entity.Velocity.Magnitude;
        entity.Velocity = Vector3.Down * speed;
        var target = GetTargetPosition(entity);
        // The height is the distance covered in the fall time at this speed: 30 ticks at speed 10
        // start it 300 above the ground.
        entity.Position = target with { Y = entity.Level.GetGroundY(target) + GetFallTime(entity) * speed };
    }

    public static int GetFallTime(Entity entity) => entity.GetBehaviourField(PROP_FALL_TIME);
    public static void SetFallTime(Entity entity, int value) => entity.SetBehaviourField(PROP_FALL_TIME, value);
    public static FrameTimer? GetTimer(Entity entity) => entity.GetBehaviourField(PROP_TIMER);
    public static void SetTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(PROP_TIMER, timer);
    public static bool IsFalling(Entity entity) => entity.GetBehaviourField(PROP_FALLING);
    public static void SetFalling(Entity entity, bool value) => entity.SetBehaviourField(PROP_FALLING, value);
    public static Vector3 GetTargetPosition(Entity entity) => entity.GetBehaviourField(PROP_TARGET_POSITION);
    public static void SetTargetPosition(Entity entity, Vector3 value) => entity.SetBehaviourField(PROP_TARGET_POSITION, value);
}
