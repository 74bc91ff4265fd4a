/*
 * Makes an eye's gaze wander by easing its direction toward a target that is picked anew at random
 * whenever a cooldown runs out. Target, direction and cooldown are stored on the entity, so one
 * behaviour object can drive many eyes. Update handles the cooldown first, then eases, so a new
 * target already pulls the gaze on the tick it is chosen.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Looks around.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.nightmareWatchingEye)]
public class NightmareWatchingEye(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<Vector2> PROP_EYE_DIRECTION = new("EyeDirection");
    public static readonly VanillaEntityPropertyMeta<Vector2> PROP_EYE_TARGET = new("EyeTarget");
    public static readonly VanillaEntityPropertyMeta<int> PROP_EYE_MOVE_COOLDOWN = new("EyeMoveCooldown");

    private const int FIRST_COOLDOWN = 90;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        // The first random target comes on the ninetieth Update; until then the eye eases toward
        // whatever target it already holds.
        SetEyeMoveCooldown(entity, FIRST_COOLDOWN);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var cooldown = GetEyeMoveCooldown(entity) - 1;
        if (cooldown <= 0)
        {
            cooldown = entity.RNG.Next(60, 150);
            var distance = entity.RNG.NextFloat();
            SetEyeTarget(entity, Vector2.Right.RotateClockwise(entity.RNG.NextFloat() * 360) * distance);
        }
        SetEyeMoveCooldown(entity, cooldown);
        // Halves the remaining gap each tick: from (0, 0) toward (1, 0) the gaze goes to 0.5,
        // 0.75, then 0.875.
        var direction = GetEyeTarget(entity) * 0.5f + GetEyeDirection(entity) * 0.5f;
        SetEyeDirection(entity, direction);
        // A negative timeout keeps the eye open; zero or more closes it.
        entity.SetAnimationBool("Open", entity.Timeout < 0);
        entity.SetModelProperty("EyeDirection", direction);
    }

    public static Vector2 GetEyeDirection(Entity entity) => entity.GetBehaviourField(PROP_EYE_DIRECTION);
    public static void SetEyeDirection(Entity entity, Vector2 value) => entity.SetBehaviourField(PROP_EYE_DIRECTION, value);
    public static Vector2 GetEyeTarget(Entity entity) => entity.GetBehaviourField(PROP_EYE_TARGET);
    public static void SetEyeTarget(Entity entity, Vector2 value) => entity.SetBehaviourField(PROP_EYE_TARGET, value);
    public static int GetEyeMoveCooldown(Entity entity) => entity.GetBehaviourField(PROP_EYE_MOVE_COOLDOWN);
    public static void SetEyeMoveCooldown(Entity entity, int value) => entity.SetBehaviourField(PROP_EYE_MOVE_COOLDOWN, value);
}
