namespace Lumo.Vanilla.GameContent.Carts;

/// <summary>Shoots once before it rolls.</summary>
[AutoEntityBehaviourDefinition(VanillaCartNames.ballista)]
public class Ballista(string nsp, string name) : CartBehaviour(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<float> PROP_STRING_BLEND = new("StringBlend");

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var loaded = !entity.IsCartTriggered();
        var blend = (loaded ? 0.2f : 0) + entity.GetBehaviourField(PROP_STRING_BLEND) * 0.8f;
        entity.SetBehaviourField(PROP_STRING_BLEND, blend);
        entity.SetAnimationBool("Loaded", loaded);
        entity.SetAnimationFloat("StringBlend", blend);
    }

    public override void PostTrigger(Entity cart)
    {
        base.PostTrigger(cart);
        cart.ShootProjectile();
    }
}
