/*
 * Keeps the dragon's changing data on the entity itself, as behaviour fields filed under the boss
 * id, so that the static methods and states of this class need no fields of their own for it. Each
 * accessor pairs one property key with that id, and the states talk to each other through these
 * values. A state that changes rotation, gravity or the fire in the mouth has to put it back in
 * its OnExit, because the value outlives the state.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class RedDragon
{
    public static readonly VanillaEntityPropertyMeta<bool> PROP_FIRE_IN_MOUTH = new("fire_in_mouth");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_INVINCIBLE = new("invincible");
    public static readonly VanillaEntityPropertyMeta<int> PROP_PHASE = new("phase");
    public static readonly VanillaEntityPropertyMeta<int> PROP_EATEN_FLAGS = new("eaten_flags");
    /// <summary>
    /// The explicit default lets a reader tell "no state chosen" from a real state number.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<int> PROP_JUMP_FINISH_STATE = new("jump_finish_state", NO_STATE);
    /// <summary>
    /// In degrees; GetNeckDirection converts it to radians, so don't store radians here.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<float> PROP_HEAD_ROTATION = new("head_rotation");
    /// <summary>
    /// In degrees. The states here use 0 and half a turn, and the tail swipe wraps its result below
    /// 360.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<float> PROP_ROTATION = new("rotation");
    /// <summary>
    /// Defaults to 1, not 0, since it is a factor. The flying states hold it at 0 so that velocity
    /// alone decides their height.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<float> PROP_GRAVITY_MULTIPLIER = new("gravity_multiplier", 1f);
    public static readonly VanillaEntityPropertyMeta<float> PROP_GROUND_LIMIT_OFFSET = new("ground_limit_offset");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_JUMP_TARGET = new("jump_target");
    /// <summary>
    /// White is the neutral value for a multiplied colour, so an untouched dragon keeps its own
    /// colours.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<Color> PROP_TINT_MULTIPLIER = new("tint_multiplier", Color.White);
    public static readonly VanillaEntityPropertyMeta<List<NamespaceID>> PROP_EATEN_ENTITIES = new("eaten_entities");

    /// <summary>
    /// A constant, so the property above can use it although it is declared later; a static
    /// readonly field in this place would still be 0 at that moment.
    /// </summary>
    private const int NO_STATE = -1;

    /// <summary>
    /// Readers and writers must use this same id, or a value written under one would not be found
    /// under the other.
    /// </summary>
    private static readonly NamespaceID id = VanillaBossID.redDragon;

    public static bool GetFireInMouth(Entity entity) => entity.GetBehaviourField(id, PROP_FIRE_IN_MOUTH);
    public static void SetFireInMouth(Entity entity, bool value) => entity.SetBehaviourField(id, PROP_FIRE_IN_MOUTH, value);
    public static bool GetInvincible(Entity entity) => entity.GetBehaviourField(id, PROP_INVINCIBLE);
    public static void SetInvincible(Entity entity, bool value) => entity.SetBehaviourField(id, PROP_INVINCIBLE, value);
    public static int GetPhase(Entity entity) => entity.GetBehaviourField(id, PROP_PHASE);
    public static void SetPhase(Entity entity, int value) => entity.SetBehaviourField(id, PROP_PHASE, value);
    public static int GetEatenFlags(Entity entity) => entity.GetBehaviourField(id, PROP_EATEN_FLAGS);
    public static void SetEatenFlags(Entity entity, int value) => entity.SetBehaviourField(id, PROP_EATEN_FLAGS, value);
    public static int GetJumpFinishState(Entity entity) => entity.GetBehaviourField(id, PROP_JUMP_FINISH_STATE);
    public static void SetJumpFinishState(Entity entity, int value) => entity.SetBehaviourField(id, PROP_JUMP_FINISH_STATE, value);
    public static float GetHeadRotation(Entity entity) => entity.GetBehaviourField(id, PROP_HEAD_ROTATION);
    public static void SetHeadRotation(Entity entity, float value) => entity.SetBehaviourField(id, PROP_HEAD_ROTATION, value);
    public static float GetRotation(Entity entity) => entity.GetBehaviourField(id, PROP_ROTATION);
    public static void SetRotation(Entity entity, float value) => entity.SetBehaviourField(id, PROP_ROTATION, value);
    public static void SetGravityMultiplier(Entity entity, float value) => entity.SetBehaviourField(id, PROP_GRAVITY_MULTIPLIER, value);
    public static void SetGroundLimitOffset(Entity entity, float value) => entity.SetBehaviourField(id, PROP_GROUND_LIMIT_OFFSET, value);
    public static Vector3 GetJumpTarget(Entity entity) => entity.GetBehaviourField(id, PROP_JUMP_TARGET);
    public static void SetJumpTarget(Entity entity, Vector3 value) => entity.SetBehaviourField(id, PROP_JUMP_TARGET, value);
    public static void SetTintMultiplier(Entity entity, Color value) => entity.SetBehaviourField(id, PROP_TINT_MULTIPLIER, value);
    /// <summary>
    /// Can be null, as no default list is given to the property; check before reading or adding.
    /// </summary>
    public static List<NamespaceID>? GetEatenEntities(Entity entity) => entity.GetBehaviourField(id, PROP_EATEN_ENTITIES);
    public static void SetEatenEntities(Entity entity, List<NamespaceID>? value) => entity.SetBehaviourField(id, PROP_EATEN_ENTITIES, value);
}
