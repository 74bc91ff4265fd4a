/*
 * Each tick the paddle applies the displacement queued in its behaviour field, then moves the
 * pearl it holds, deflects others by the distance it has just travelled, and runs the respawn
 * countdown. Target and State together describe the pearl: SpawnPearl and ReturnPearl set both,
 * and FirePearl clears Target as it sets the fired state. HoldPearl acts only on a live Target, so
 * a fired pearl is no longer steered from there. The order in Update matters, because holding and
 * deflecting both read the position after the move.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>The paddle: it follows the pointer, holds a pearl until it is fired, and sends back those that come.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.breakoutBoard)]
public partial class BreakoutBoard : EffectBehaviour
{
    public const int STATE_HOLD = 0;
    public const int STATE_RETURN = 10000;
    public const int STATE_FIRED = 10001;

    public static readonly NamespaceID ID = VanillaEffectID.breakoutBoard;
    public static readonly VanillaEntityPropertyMeta<int> PROP_RESPAWN_COUNTDOWN = new("RespawnCountdown");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_NEXT_DISPLACEMENT = new("NextDisplacement");

    private const int RESPAWN_TIME = 90;
    private const float PEARL_SPEED = 15;
    private static readonly Vector3 holdOffset = new(40, 0, 0);

    public BreakoutBoard(string nsp, string name) : base(nsp, name) => AddTrigger(LogicCallbacks.POST_POINTER_ACTION, PostPointerAction);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        // Without this mask the paddle would not register contact with projectiles of its own
        // side, which its pearls may be.
        entity.CollisionMaskFriendly = EntityCollisionHelper.MASK_PROJECTILE;
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (GetBoardNextDisplacement(entity) is var displacement && displacement != Vector3.Zero)
        {
            entity.Position += displacement;
            // Clearing the queue makes each displacement count once; otherwise the paddle would
            // drift by it on every tick.
            SetBoardNextDisplacement(entity, Vector3.Zero);
        }
        HoldPearl(entity);
        DeflectPearls(entity, entity.Position - entity.PreviousPosition);
        RespawnUpdate(entity);
        entity.SetAnimationBool("Upgraded", IsUpgraded(entity));
    }

    public static Entity? SpawnPearl(Entity board)
    {
        var pearl = board.Spawn(VanillaProjectileID.breakoutPearl, board.Position + holdOffset);
        pearl?.SetParent(board);
        // A failed spawn leaves Target null, so HoldPearl does nothing and the countdown starts
        // again.
        board.Target = pearl;
        board.State = STATE_HOLD;
        return pearl;
    }

    public static void ReturnPearl(Entity board, Entity pearl)
    {
        board.Target = pearl;
        pearl.SetParent(board);
        board.State = STATE_RETURN;
    }

    public static void FirePearl(Entity board)
    {
        if (board.Target is not { Removed: false } pearl)
            return;
        // Target and parent are let go before launch, so HoldPearl cannot overwrite the new
        // velocity on the next tick.
        board.Target = null;
        pearl.SetParent(null);
        pearl.Velocity = Vector3.Right * PEARL_SPEED;
        board.State = STATE_FIRED;
    }

    public static void Upgrade(Entity board)
    {
        if (!IsUpgraded(board))
            board.AddBuff<BreakoutBoardUpgradeBuff>();
    }

    public static bool IsUpgraded(Entity board) => board.HasBuff<BreakoutBoardUpgradeBuff>();

    private static void HoldPearl(Entity board)
    {
        if (board.Target is not { Removed: false } pearl)
            return;
        var hold = board.Position + holdOffset;
        if (board.State == STATE_HOLD)
        {
            pearl.Position = hold;
            pearl.Velocity = Vector3.Zero;
        }
        else if (board.State == STATE_RETURN)
        {
            // Speed is half the remaining gap: a pearl 80 units away gets 40, and one 40 away gets
            // 20, so it slows as it nears the paddle.
            pearl.Velocity = (hold - pearl.Position) * 0.5f;
        }
    }

    private static void RespawnUpdate(Entity board)
    {
        var shown = 0;
        // Any pearl in the level, held or flying, keeps the countdown full, so it only runs once
        // none is left.
        if (board.Target is { Removed: false } || board.Level.EntityExists(VanillaProjectileID.breakoutPearl))
        {
            SetRespawnCountdown(board, RESPAWN_TIME);
        }
        else
        {
            // From 90 the first empty tick shows 89, and the 90th reaches 0 and spawns a pearl. A
            // countdown still at 0 gives -1 and spawns at once, which is why the model value is
            // floored at 0.
            shown = GetRespawnCountdown(board) - 1;
            SetRespawnCountdown(board, shown > 0 ? shown : RESPAWN_TIME);
            if (shown <= 0)
                SpawnPearl(board);
        }
        board.SetModelProperty("Countdown", Math.Max(shown, 0));
    }

    public static int GetRespawnCountdown(Entity entity) => entity.GetBehaviourField(ID, PROP_RESPAWN_COUNTDOWN);
    public static void SetRespawnCountdown(Entity entity, int value) => entity.SetBehaviourField(ID, PROP_RESPAWN_COUNTDOWN, value);
    public static Vector3 GetBoardNextDisplacement(Entity entity) => entity.GetBehaviourField(ID, PROP_NEXT_DISPLACEMENT);
    public static void SetBoardNextDisplacement(Entity entity, Vector3 value) => entity.SetBehaviourField(ID, PROP_NEXT_DISPLACEMENT, value);
}
