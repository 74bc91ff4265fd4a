/*
 * Weakens living enemies that touch the gas, until it starts to disappear.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.weaknessGas)]
public class WeaknessGas(string nsp, string name) : EffectBehaviour(nsp, name)
{
    private const int WEAKNESS_TIME = 150;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        // Added to what the base set, so the other collisions stay.
        entity.CollisionMaskHostile |= GasBehaviour.COLLISION_MASK;
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        var gas = collision.Entity;
        var other = collision.Other;
        // Anything but the exit passes, so the weakness is inflicted again while contact lasts.
        if (state != EntityCollisionHelper.STATE_EXIT && !GasBehaviour.IsDisappearing(gas) && other.Type == EntityTypes.ENEMY && !other.IsDead)
            other.InflictWeakness(WEAKNESS_TIME, new EntitySourceReference(gas));
    }
}
