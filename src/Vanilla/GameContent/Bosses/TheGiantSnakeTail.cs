/*
 * Makes up the body of a snake as a chain of pieces linked both ways: Parent is the piece in
 * front, and a stored entity ID names the one behind. Damage climbs the chain through Parent, one
 * piece at a time, until it reaches the head. For movement, PassTargetGrids shifts the grid goals
 * one piece back, and MoveTail brings the pieces towards them. A piece whose parent is gone
 * removes itself, so the chain dissolves from the front.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

/// <summary>Follows the piece in front of it. What hurts it hurts the head.</summary>
[AutoEntityBehaviourDefinition(VanillaBossNames.theGiantSnakeTail)]
public class TheGiantSnakeTail(string nsp, string name) : BossBehaviour(nsp, name)
{
    public const float KILL_SNAKE_DISTANCE = 32;
    public const float COLLIDE_SELF_DAMAGE = TheGiant.SNAKE_SELF_EAT_DAMAGE;

    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_CHILD_TAIL = new("ChildTail");
    public static readonly VanillaEntityPropertyMeta<int> PROP_TARGET_GRID_INDEX = new("TargetGridIndex");

    /// <summary>
    /// The link and the goal are stored under this ID on the head too, so GetNext can start from
    /// either.
    /// </summary>
    private static readonly NamespaceID id = VanillaBossID.theGiantSnakeTail;
    private static readonly NamespaceID[] transferDamageExtraEffects = [VanillaDamageEffects.TRANSFERRED, VanillaDamageEffects.NO_DAMAGE_BLINK];
    private static readonly DamageEffectList selfBiteEffects = new(VanillaDamageEffects.MUTE);
    private static readonly DamageEffectList touchEffects = new(VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN, VanillaDamageEffects.MUTE);

    public override void Init(Entity boss)
    {
        base.Init(boss);
        boss.CollisionMaskHostile |= EntityCollisionHelper.MASK_VULNERABLE;
        // Lets it touch its own head, which PostCollision needs for the self-bite.
        boss.CollisionMaskFriendly |= EntityCollisionHelper.MASK_BOSS;
        // Its first goal is the grid it stands on.
        SetTargetGridIndex(boss, boss.GetGridIndex());
    }

    protected override void UpdateLogic(Entity boss)
    {
        base.UpdateLogic(boss);
        if (boss.Parent?.Exists() != true)
            boss.Remove();
    }

    public override void PreTakeDamage(DamageInput input, CallbackResult result)
    {
        base.PreTakeDamage(input, result);
        // Without a parent the hit goes on as usual and hurts this piece.
        if (input.Entity.Parent is not { } parent || !parent.Exists())
            return;
        // Union drops duplicates, so the two extra effects are added once, however many pieces
        // pass the hit on.
        var effects = new DamageEffectList([.. (input.Effects?.GetEffects() ?? []).Union(transferDamageExtraEffects)]);
        parent.TakeDamageSourced(input.Amount, effects, input.Source, input.ShieldTarget);
        input.Entity.DamageBlink();
        // Ends the hit here; otherwise this piece would take it as well as the head.
        result.SetFinalValue(false);
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        var (segment, other) = (collision.Entity, collision.Other);
        if (segment.IsDead || !other.Exists())
            return;
        if (other.IsEntityOf(VanillaBossID.theGiant)
            && TheGiant.IsSnake(other)
            && Vector3.Distance(segment.GetCenter(), other.GetCenter()) < KILL_SNAKE_DISTANCE)
        {
            other.TakeDamage(COLLIDE_SELF_DAMAGE, selfBiteEffects, segment);
            TheGiant.KillSnake(other);
        }
        else if (other.IsHostile(segment))
        {
            collision.OtherCollider.TakeDamage(segment.GetDamage(), touchEffects, segment);
        }
    }

    /// <summary>The last piece.</summary>
    public static Entity FindTail(Entity segment)
    {
        while (GetNext(segment) is { } next)
            segment = next;
        return segment;
    }

    /// <summary>All pieces behind this one take a step, the last first.</summary>
    public static void MoveTail(Entity segment, float speed)
    {
        if (GetNext(segment) is not { } next)
            return;
        MoveTail(next, speed);
        // A negative index means no goal, and the piece stays where it is.
        if (GetTargetGridIndex(next) is >= 0 and var index)
            next.MoveOrthogonally(index, speed);
    }

    /// <summary>Each piece behind this one goes where the one in front of it went.</summary>
    public static void PassTargetGrids(Entity segment, int gridIndex)
    {
        if (GetNext(segment) is not { } next)
            return;
        // Reads the old goal of next before it is overwritten. With goals 5, 4, 3 behind the head
        // and 6 passed in, they become 6, 5, 4.
        PassTargetGrids(next, GetTargetGridIndex(next));
        SetTargetGridIndex(next, gridIndex);
    }

    /// <summary>From the last piece to the head, whichever of them is given.</summary>
    public static void GetFullSnake(Entity segment, List<Entity> results)
    {
        // Contains ends the walk if the parents form a ring, but also at a piece the list held
        // beforehand, so pass an empty list.
        for (var piece = FindTail(segment); piece is not null && !results.Contains(piece); piece = piece.Parent)
            results.Add(piece);
    }

    private static Entity? GetNext(Entity segment) =>
        GetChildTail(segment)?.GetEntity(segment.Level) is { } next && next.Exists() ? next : null;

    public static EntityID? GetChildTail(Entity segment) => segment.GetBehaviourField(id, PROP_CHILD_TAIL);
    public static void SetChildTail(Entity segment, EntityID? value) => segment.SetBehaviourField(id, PROP_CHILD_TAIL, value);
    public static int GetTargetGridIndex(Entity segment) => segment.GetBehaviourField(id, PROP_TARGET_GRID_INDEX);
    public static void SetTargetGridIndex(Entity segment, int value) => segment.SetBehaviourField(id, PROP_TARGET_GRID_INDEX, value);
}
