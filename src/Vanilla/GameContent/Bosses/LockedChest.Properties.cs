namespace Lumo.Vanilla.GameContent.Bosses;

public partial class LockedChest
{
    public const int EMOTE_NONE = 0;
    public const int EMOTE_QUESTION = 1;
    public const int EMOTE_WARNING = 2;
    public const int EMOTE_EMERALD = 3;
    public const int MUSHROOM_ANIMATION_STATE_NONE = 0;
    public const int MUSHROOM_ANIMATION_STATE_HOLD = 1;
    public const int MUSHROOM_ANIMATION_STATE_EAT = 2;

    public static readonly VanillaEntityPropertyMeta<int> PROP_PHASE = new("phase");
    public static readonly VanillaEntityPropertyMeta<int> PROP_REVIVED_TIMES = new("revived_times");
    public static readonly VanillaEntityPropertyMeta<int> PROP_COUGH_TYPE = new("cough_type");
    public static readonly VanillaEntityPropertyMeta<int> PROP_USED_COUGH_TYPES = new("used_cough_types");
    public static readonly VanillaEntityPropertyMeta<int> PROP_NEXT_JUMP_STATE = new("next_jump_state");
    public static readonly VanillaEntityPropertyMeta<int> PROP_REMAINED_ULTIMATE_SMASH_TIMES = new("remained_ultimate_smash_times");
    public static readonly VanillaEntityPropertyMeta<int> PROP_NEXT_JOKE = new("next_joke");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_FLIP_X = new("flip_x");
    public static readonly VanillaEntityPropertyMeta<float> PROP_GRAVITY_MULTIPLIER = new("gravity_multiplier", 1f);
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_SCALE_MULTIPLIER = new("scale_multiplier", Vector3.One);
    public static readonly VanillaEntityPropertyMeta<bool> PROP_HAVE_BEEN_PRICKED = new("have_been_pricked");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_NEXT_JUMP_TARGET = new("next_jump_target");
    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_SMASH_TARGET_ID = new("smash_target_id");
    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_STATE_TARGET_ID = new("state_target_id");

    private static readonly NamespaceID id = VanillaBossID.lockedChest;

    public static int GetPhase(Entity chest) => chest.GetBehaviourField(id, PROP_PHASE);
    public static void SetPhase(Entity chest, int value) => chest.SetBehaviourField(id, PROP_PHASE, value);
    public static int GetRevivedTimes(Entity chest) => chest.GetBehaviourField(id, PROP_REVIVED_TIMES);
    public static void SetRevivedTimes(Entity chest, int value) => chest.SetBehaviourField(id, PROP_REVIVED_TIMES, value);
    public static int GetCoughType(Entity chest) => chest.GetBehaviourField(id, PROP_COUGH_TYPE);
    public static void SetCoughType(Entity chest, int value) => chest.SetBehaviourField(id, PROP_COUGH_TYPE, value);
    public static int GetUsedCoughType(Entity chest) => chest.GetBehaviourField(id, PROP_USED_COUGH_TYPES);
    public static void SetUsedCoughType(Entity chest, int value) => chest.SetBehaviourField(id, PROP_USED_COUGH_TYPES, value);
    public static int GetNextJumpState(Entity chest) => chest.GetBehaviourField(id, PROP_NEXT_JUMP_STATE);
    public static void SetNextJumpState(Entity chest, int value) => chest.SetBehaviourField(id, PROP_NEXT_JUMP_STATE, value);
    public static int GetRemainedUltimateSmashTimes(Entity chest) => chest.GetBehaviourField(id, PROP_REMAINED_ULTIMATE_SMASH_TIMES);
    public static void SetRemainedUltimateSmashTimes(Entity chest, int value) => chest.SetBehaviourField(id, PROP_REMAINED_ULTIMATE_SMASH_TIMES, value);
    public static int GetNextJoke(Entity chest) => chest.GetBehaviourField(id, PROP_NEXT_JOKE);
    public static void SetNextJoke(Entity chest, int value) => chest.SetBehaviourField(id, PROP_NEXT_JOKE, value);
    public static bool IsFlipX(Entity chest) => chest.GetBehaviourField(id, PROP_FLIP_X);
    public static void SetFlipX(Entity chest, bool value) => chest.SetBehaviourField(id, PROP_FLIP_X, value);
    public static void SetGravityMultiplier(Entity chest, float value) => chest.SetBehaviourField(id, PROP_GRAVITY_MULTIPLIER, value);
    public static Vector3 GetScaleMultiplier(Entity chest) => chest.GetBehaviourField(id, PROP_SCALE_MULTIPLIER);
    public static void SetScaleMultiplier(Entity chest, Vector3 value) => chest.SetBehaviourField(id, PROP_SCALE_MULTIPLIER, value);
    public static bool HaveBeenPricked(Entity chest) => chest.GetBehaviourField(id, PROP_HAVE_BEEN_PRICKED);
    public static void SetHaveBeenPricked(Entity chest, bool value) => chest.SetBehaviourField(id, PROP_HAVE_BEEN_PRICKED, value);
    public static Vector3 GetNextJumpTarget(Entity chest) => chest.GetBehaviourField(id, PROP_NEXT_JUMP_TARGET);
    public static void SetNextJumpTarget(Entity chest, Vector3 value) => chest.SetBehaviourField(id, PROP_NEXT_JUMP_TARGET, value);
    public static EntityID? GetSmashTargetID(Entity chest) => chest.GetBehaviourField(id, PROP_SMASH_TARGET_ID);
    public static void SetSmashTargetID(Entity chest, EntityID? value) => chest.SetBehaviourField(id, PROP_SMASH_TARGET_ID, value);
    public static EntityID? GetStateTargetID(Entity chest) => chest.GetBehaviourField(id, PROP_STATE_TARGET_ID);
    public static void SetStateTargetID(Entity chest, EntityID? value) => chest.SetBehaviourField(id, PROP_STATE_TARGET_ID, value);

    public static void SetShake(Entity chest, bool value) => chest.SetAnimationBool("Shake", value);
    public static void SetEmote(Entity chest, int value) => chest.SetAnimationInt("Emote", value);
    public static void SetHasCamera(Entity chest, bool value) => chest.SetAnimationBool("HasCamera", value);
    public static void SetMushroomState(Entity chest, int value) => chest.SetAnimationInt("MushroomState", value);

    // What the current state holds on to, as long as it lives.
    private static Entity? GetStateTarget(Entity chest) =>
        GetStateTargetID(chest)?.GetEntity(chest.Level) is { } target && target.ExistsAndAlive() ? target : null;
}
