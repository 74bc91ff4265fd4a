/*
 * Keeps a pearl in play between the right wall and the two lane edges until it slips out on the
 * left. Each update refreshes the timeout and mirrors the velocity at the walls, while a hit turns
 * the pearl away from what it struck. While its parent still exists the pearl counts as held,
 * which silences the walls and vetoes its hits.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Bounces off everything but the left side, where it is lost.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.breakoutPearl)]
public class BreakoutPearl : EntityBehaviourDefinition
{
    public const float MAX_X = 980;
    private const float LOST_X = 180;
    private const int TIMEOUT = 30;

    public BreakoutPearl(string nsp, string name) : base(nsp, name)
    {
        // Runs first, so that a held pearl's hit is refused before other handlers act on it.
        AddTrigger(VanillaLevelCallbacks.PRE_PROJECTILE_HIT, PreProjectileHit, Priorities.FIRST);
        AddTrigger(VanillaLevelCallbacks.POST_PROJECTILE_HIT, PostProjectileHit);
    }

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Timeout = TIMEOUT;
    }

    public override void Update(Entity entity)
    {
        // Tests the right edge of the bounds, so the whole pearl must have passed the line before
        // it is removed.
        if (entity.GetBounds().Max.X < LOST_X)
        {
            entity.Remove();
            return;
        }
        // Refilled on every update, so the timeout does not run out while the pearl is in play.
        entity.Timeout = TIMEOUT;
        BounceOffWalls(entity);
        base.Update(entity);
    }

    private static void BounceOffWalls(Entity entity)
    {
        var (position, velocity) = (entity.Position, entity.Velocity);
        if (position.X > MAX_X)
        {
            // Put back on the wall as well as turned round: at X 990 with speed 8 it becomes 980
            // and -8. Left outside, it could be flipped again on the next update and stick.
            position = position with { X = MAX_X };
            velocity = velocity with { X = -velocity.X };
            PlayTouchSound(entity);
        }
        var z = Math.Clamp(position.Z, entity.Level.GetGridBottomZ(), entity.Level.GetGridTopZ());
        // Clamp returns its input unchanged when that lies in range, so the exact comparison is
        // true only outside the lanes.
        if (z != position.Z)
        {
            position = position with { Z = z };
            velocity = velocity with { Z = -velocity.Z };
            PlayTouchSound(entity);
        }
        entity.Position = position;
        entity.Velocity = velocity;
    }

    // A pearl that lies on its board at the wall would ring without end.
    private static void PlayTouchSound(Entity entity)
    {
        if (!IsHeld(entity))
            entity.PlaySound(VanillaSoundID.pearlTouch);
    }

    private static bool IsHeld(Entity entity) => entity.Parent is { Removed: false };

    private void PreProjectileHit(VanillaLevelCallbacks.PreProjectileHitParams param, CallbackResult result)
    {
        if (param.hit.Projectile.HasBehaviour(this) && IsHeld(param.hit.Projectile))
            result.SetFinalValue(false);
    }

    private void PostProjectileHit(VanillaLevelCallbacks.PostProjectileHitParams param, CallbackResult result)
    {
        var pearl = param.hit.Projectile;
        if (!pearl.HasBehaviour(this))
            return;
        // Height is dropped from the direction but not from the speed, so the pearl leaves flat
        // along the ground with its full former speed.
        var away = (pearl.Position - param.hit.Other.Position) with { Y = 0 };
        pearl.Velocity = away.Normalized * pearl.Velocity.Magnitude;
    }
}
