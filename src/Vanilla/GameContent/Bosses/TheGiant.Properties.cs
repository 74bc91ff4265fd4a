/*
 * Keeps what the giant must remember between updates, as behaviour fields on the boss entity under
 * one id. The states and the state machine are reached statically and shared, so a value that
 * belongs to one boss goes here and not into a field of a state. Phase, flip and attack flag steer
 * the choice of states, while the lists and the grid index serve the shapes made of blocks.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class TheGiant
{
    public static readonly VanillaEntityPropertyMeta<int> PROP_PHASE = new("Phase");
    public static readonly VanillaEntityPropertyMeta<List<EntityID>> PROP_ZOMBIE_BLOCKS = new("ZombieBlocks");
    public static readonly VanillaEntityPropertyMeta<List<EntityID>> PROP_SNAKE_TAILS = new("SnakeTails");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_FLIP_X = new("FlipX");
    /// <summary>
    /// Two independent bits, LEFT_FLAG and RIGHT_FLAG, so the value runs from 0 to 3.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<int> PROP_ATTACK_FLAG = new("AttackFlag");
    public static readonly VanillaEntityPropertyMeta<int> PROP_TARGET_GRID_INDEX = new("TargetGridIndex");
    public static readonly VanillaEntityPropertyMeta<float> PROP_MALLEABLE = new("Malleable");

    private static readonly NamespaceID id = VanillaBossID.theGiant;

    public static int GetPhase(Entity boss) => boss.GetBehaviourField(id, PROP_PHASE);
    public static void SetPhase(Entity boss, int value) => boss.SetBehaviourField(id, PROP_PHASE, value);
    public static List<EntityID>? GetZombieBlocks(Entity boss) => boss.GetBehaviourField(id, PROP_ZOMBIE_BLOCKS);
    public static void SetZombieBlocks(Entity boss, List<EntityID>? value) => boss.SetBehaviourField(id, PROP_ZOMBIE_BLOCKS, value);
    /// <summary>
    /// Null until the first tail is added. AddSnakeTail adds to the returned list without setting
    /// it again, so this has to hand out the stored list and not a copy.
    /// </summary>
    public static List<EntityID>? GetSnakeTails(Entity boss) => boss.GetBehaviourField(id, PROP_SNAKE_TAILS);
    public static void SetSnakeTails(Entity boss, List<EntityID>? value) => boss.SetBehaviourField(id, PROP_SNAKE_TAILS, value);
    public static bool IsFlipX(Entity boss) => boss.GetBehaviourField(id, PROP_FLIP_X);
    public static void SetFlipX(Entity boss, bool value) => boss.SetBehaviourField(id, PROP_FLIP_X, value);
    public static int GetAttackFlag(Entity boss) => boss.GetBehaviourField(id, PROP_ATTACK_FLAG);
    public static void SetAttackFlag(Entity boss, int value) => boss.SetBehaviourField(id, PROP_ATTACK_FLAG, value);
    /// <summary>
    /// The grid the snake's head is moving to. Form sets it to the head's own grid before the first
    /// search for food.
    /// </summary>
    public static int GetTargetGridIndex(Entity boss) => boss.GetBehaviourField(id, PROP_TARGET_GRID_INDEX);
    public static void SetTargetGridIndex(Entity boss, int value) => boss.SetBehaviourField(id, PROP_TARGET_GRID_INDEX, value);
    public static float GetMalleable(Entity boss) => boss.GetBehaviourField(id, PROP_MALLEABLE);
    public static void SetMalleable(Entity boss, float value) => boss.SetBehaviourField(id, PROP_MALLEABLE, value);
    public static void ResetMalleable(Entity boss) => SetMalleable(boss, 0);
}
