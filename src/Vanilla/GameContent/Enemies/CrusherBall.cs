/*
 * Crushes hostile entities that its main collider touches, carts included, as long as it is alive.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Rolls over everything, the lane's cart included.</summary>
[AutoEntityBehaviourDefinition("crusher_ball")]
public class CrusherBall(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        // Carts have to be in the mask to reach PostCollision.
        entity.CollisionMaskHostile |= EntityCollisionHelper.MASK_CART;
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        var other = collision.Other;
        if (state == EntityCollisionHelper.STATE_EXIT || collision.Entity.IsDead || !collision.Collider.IsForMain() || !collision.Entity.IsHostile(other))
            return;
        if (other.Type == EntityTypes.CART)
        {
            // A cart dies outright, with no damage worked out.
            other.Die(collision.Entity);
            other.PlaySound(VanillaSoundID.smash);
        }
        else if (other.IsVulnerableEntity())
        {
            // Goes by the collider touched, not by the entity, so the part that was hit is known
            // to Crush.
            HellChariot.Crush(collision.Entity, collision.OtherCollider);
        }
    }
}
