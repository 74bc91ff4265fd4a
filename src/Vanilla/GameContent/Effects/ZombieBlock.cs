/*
 * Moves a block of the giant according to its mode. In the fly, transform and jump modes it first
 * gathers at its start position until its cooldown timer has run out, then makes for its target by
 * flight or by hops; as snake food it is just drawn to the start. A flying block stuns hostile
 * entities it runs into, a jumping one damages those it finds while on the ground. It lives no
 * longer than its parent.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>A piece of the giant, which tells it where to go and how.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.zombieBlock)]
public partial class ZombieBlock(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public const float MOVE_SPEED = 20;
    public const int STUN_DURATION = 90;
    public const int MODE_FLY = 0;
    public const int MODE_JUMP = 1;
    public const int MODE_TRANSFORM = 2;
    public const int MODE_SNAKE_FOOD = 3;

    /// <summary>
    /// Share of the gap closed per call: 100 away becomes 70, then 49.
    /// </summary>
    private const float APPROACH = 0.3f;
    private const float REACHED_DISTANCE = 20;
    private const float JUMP_HEIGHT = 80;

    private static readonly DamageEffectList noEffects = new();

    private readonly Detector jumpDetector = new CollisionDetector(true);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetMoveCooldownTimer(entity, new FrameTimer());
        entity.CollisionMaskHostile |= EntityCollisionHelper.MASK_VULNERABLE;
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // Matches a null parent as well as a removed one.
        if (entity.Parent is not { Removed: false })
        {
            entity.Remove();
            return;
        }
        switch (GetMode(entity))
        {
            case MODE_FLY or MODE_TRANSFORM:
                if (WaitAtStart(entity))
                    Fly(entity);
                break;
            case MODE_JUMP:
                // A hop starts from the ground, so a block in flight keeps the velocity it took
                // off with.
                if (WaitAtStart(entity) && entity.IsOnGround)
                    Jump(entity);
                break;
            case MODE_SNAKE_FOOD:
                Approach(entity, GetStartPosition(entity));
                break;
        }
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        var (block, other) = (collision.Entity, collision.Other);
        // Only the first touch counts, so a lasting contact doesn't stun again and again.
        // Transforming blocks move alike but don't stun.
        if (state != EntityCollisionHelper.STATE_ENTER || GetMode(block) != MODE_FLY || !other.IsHostile(block) || !other.CanDeactive())
            return;
        other.Stun(STUN_DURATION);
        other.PlaySound(VanillaSoundID.punch);
    }

    /// <summary>True once it may go.</summary>
    private static bool WaitAtStart(Entity entity)
    {
        if (GetMoveCooldownTimer(entity).RunToExpiredOrNull())
            return true;
        Approach(entity, GetStartPosition(entity));
        return false;
    }

    private static void Approach(Entity entity, Vector3 position) => entity.Position = Vector3.Lerp(entity.Position, position, APPROACH);

    private static void Fly(Entity entity)
    {
        var target = GetTargetPosition(entity);
        if (!IsReached(entity))
        {
            // The target is more than 20 away here, so the vector to normalize is never zero.
            entity.Velocity = (target - entity.Position).Normalized * MOVE_SPEED;
            return;
        }
        // Cleared so that leftover speed doesn't fight the easing below.
        entity.Velocity = Vector3.Zero;
        Approach(entity, target);
    }

    private void Jump(Entity entity)
    {
        if (IsReached(entity))
            entity.Velocity = Vector3.Zero;
        else
            Hop(entity);

        using var lease = ListPool<IEntityCollider>.Rent(out var jumpBuffer);
        jumpDetector.DetectMultiple(entity, jumpBuffer);
        foreach (var collider in jumpBuffer)
        {
            if (collider.Entity.IsHostile(entity))
                collider.TakeDamage(entity.GetDamage(), noEffects, entity);
        }
    }

    private static void Hop(Entity entity)
    {
        var level = entity.Level;
        var rest = GetTargetPosition(entity).X - entity.Position.X;
        // With 200 to go and a jump distance of 80 the step is 80; with -30 to go it is -30, so
        // the step doesn't pass the target before it snaps to a column.
        var step = Math.Clamp(rest, -GetJumpDistance(entity), GetJumpDistance(entity));
        var x = level.GetEntityColumnX(level.GetColumn(entity.Position.X + step));
        var landing = new Vector3(x, level.GetGroundY(x, entity.Position.Z), entity.Position.Z);
        entity.Velocity = VanillaProjectileExt.GetLobVelocity(entity.Position, landing, landing.Y + JUMP_HEIGHT, entity.GetGravity());
    }
}
