namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Flies over everybody; what it does, it does where it lands.</summary>
public abstract class LandingProjectileBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.CollisionMaskHostile = 0;
        entity.CollisionMaskFriendly = 0;
    }
}
