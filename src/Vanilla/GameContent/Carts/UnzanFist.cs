namespace Lumo.Vanilla.GameContent.Carts;

/// <summary>A fist of cloud that sends everybody flying.</summary>
[AutoEntityBehaviourDefinition(VanillaCartNames.unzanFist)]
public class UnzanFist(string nsp, string name) : CartBehaviour(nsp, name)
{
    public override void PostCrush(Entity cart, Entity other)
    {
        base.PostCrush(cart, other);
        cart.PlaySound(VanillaSoundID.punch);
        other.Velocity += cart.GetFacingDirection() * 40 + new Vector3(0, 20, 0);
    }
}
