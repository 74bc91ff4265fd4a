namespace Lumo.Vanilla.GameContent.Carts;

/// <summary>Throws a boulder ahead of itself.</summary>
[AutoEntityBehaviourDefinition(VanillaCartNames.bowlChariot)]
public class BowlChariot(string nsp, string name) : CartBehaviour(nsp, name)
{
    private const float BOULDER_SCALE = 0.6666f;
    private const float BOULDER_DAMAGE = 100;

    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.SetModelProperty("Running", entity.IsCartTriggered());
    }

    public override void PostTrigger(Entity cart)
    {
        base.PostTrigger(cart);
        var scale = Vector3.One * BOULDER_SCALE;
        var param = cart.GetSpawnParams();
        param.SetProperty(VanillaProjectileProps.PIERCING, true);
        param.SetProperty(EngineEntityProps.DISPLAY_SCALE, scale);
        param.SetProperty(EngineEntityProps.SCALE, scale);
        param.SetProperty(VanillaEntityProps.DAMAGE, BOULDER_DAMAGE);
        var boulder = cart.Spawn(VanillaProjectileID.boulder, cart.Position + new Vector3(0, 16, 0), param);
        boulder?.Velocity = new Vector3(VanillaCartExt.CART_SPEED, 0, 0);
    }
}
