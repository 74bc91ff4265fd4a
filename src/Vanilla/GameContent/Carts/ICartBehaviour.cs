namespace Lumo.Vanilla.GameContent.Carts;

/// <summary>What a kind of cart does on its way.</summary>
public interface ICartBehaviour
{
    void PostTrigger(Entity cart);
    void PostCrush(Entity cart, Entity other);
}
