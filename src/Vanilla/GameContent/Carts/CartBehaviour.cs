namespace Lumo.Vanilla.GameContent.Carts;

/// <summary>The base of each kind of cart.</summary>
public abstract class CartBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name), ICartBehaviour
{
    public virtual void PostTrigger(Entity cart) { }
    public virtual void PostCrush(Entity cart, Entity other) { }
}
