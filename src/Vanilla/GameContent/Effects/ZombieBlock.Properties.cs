/*
 * Holds the state of one block in behaviour fields on its entity, since the ZombieBlock methods
 * take the entity as an argument and keep none of it. Whoever steers the block sets mode, start,
 * target, jump distance and cooldown through these methods, and ZombieBlock's Update acts on them.
 * Init must have stored the timer before a cooldown can be set.
 */
namespace Lumo.Vanilla.GameContent.Effects;

public partial class ZombieBlock
{
    public static readonly VanillaEntityPropertyMeta<int> PROP_MODE = new("Mode");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_MOVE_COOLDOWN_TIMER = new("MoveCooldownTimer");
    /// <summary>
    /// Must not be negative: Hop uses it and its negation as the bounds of Math.Clamp, which throws
    /// when the minimum is above the maximum.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<float> PROP_JUMP_DISTANCE = new("JumpDistance");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_START_POSITION = new("StartPosition");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_TARGET_POSITION = new("TargetPosition");

    /// <summary>
    /// Measured along all three axes and inclusive: 20 away counts as reached, 21 does not.
    /// </summary>
    public static bool IsReached(Entity entity) => Vector3.Distance(entity.Position, GetTargetPosition(entity)) <= REACHED_DISTANCE;

    public static int GetMode(Entity entity) => entity.GetBehaviourField(PROP_MODE);
    public static void SetMode(Entity entity, int value) => entity.SetBehaviourField(PROP_MODE, value);
    public static FrameTimer? GetMoveCooldownTimer(Entity entity) => entity.GetBehaviourField(PROP_MOVE_COOLDOWN_TIMER);
    public static void SetMoveCooldownTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(PROP_MOVE_COOLDOWN_TIMER, timer);
    /// <summary>
    /// Without a timer this does nothing.
    /// </summary>
    public static void SetMoveCooldown(Entity entity, int ticks) => GetMoveCooldownTimer(entity)?.ResetTime(ticks);
    public static float GetJumpDistance(Entity entity) => entity.GetBehaviourField(PROP_JUMP_DISTANCE);
    public static void SetJumpDistance(Entity entity, float value) => entity.SetBehaviourField(PROP_JUMP_DISTANCE, value);
    public static Vector3 GetStartPosition(Entity entity) => entity.GetBehaviourField(PROP_START_POSITION);
    public static void SetStartPosition(Entity entity, Vector3 value) => entity.SetBehaviourField(PROP_START_POSITION, value);
    /// <summary>
    /// The grid is turned into a world position once, here.
    /// </summary>
    public static void SetStartGrid(Entity entity, int column, int lane) => SetStartPosition(entity, entity.Level.GetEntityGridPosition(column, lane));
    public static Vector3 GetTargetPosition(Entity entity) => entity.GetBehaviourField(PROP_TARGET_POSITION);
    public static void SetTargetPosition(Entity entity, Vector3 value) => entity.SetBehaviourField(PROP_TARGET_POSITION, value);
    public static void SetTargetGrid(Entity entity, int column, int lane) => SetTargetPosition(entity, entity.Level.GetEntityGridPosition(column, lane));
}
