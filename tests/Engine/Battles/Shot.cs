/*
 * Flies until it leaves the field or touches the ground, or until it enters a walker, which ends
 * it. PreCollision turns contacts away before PostCollision can act on them.
 */
namespace Lumo.Engine.Tests.Battles;

/// <summary>Hurts and chills the first walker that it meets.</summary>
public class Shot() : EntityBehaviourDefinition("test", "flying")
{
    public override void Init(Entity entity) => entity.CollisionMaskHostile = EntityCollisionHelper.MASK_ENEMY;

    public override void Update(Entity entity)
    {
        if (entity.Position.X > 1100 || entity.Position.Y <= 0)
            entity.Remove();
    }

    public override void PreCollision(EntityCollision collision, CallbackResult result)
    {
        // A shot already spent on one walker must not hit a second that it touches in the same
        // tick.
        if (collision.Other.IsDead || collision.Entity.Removed)
            result.SetFinalValue(false);
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        if (state != EntityCollisionHelper.STATE_ENTER)
            return;
        var walker = collision.Other;
        // A further hit restarts the chill, so slowdowns do not pile up.
        if (walker.GetFirstBuff<ChilledBuff>() is { } chilled)
            chilled.GetProperty(BattleProps.TIMER)!.Reset();
        else
            walker.AddBuff<ChilledBuff>();
        Walker.Hurt(walker, 20, collision.Entity);
        collision.Entity.Remove();
    }
}
