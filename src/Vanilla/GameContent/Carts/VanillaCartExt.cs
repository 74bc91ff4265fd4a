namespace Lumo.Vanilla.GameContent.Carts;

/// <summary>The last defence of each lane.</summary>
public static class VanillaCartExt
{
    internal const float CART_SPEED = 10;

    public static bool IsCartTriggered(this Entity entity) => entity.State == VanillaCartStates.TRIGGERED;

    public static void TriggerCart(this Entity entity)
    {
        entity.State = VanillaCartStates.TRIGGERED;
        entity.Velocity = new Vector3(CART_SPEED, 0, 0);
        entity.PlaySoundIfNotNull(entity.GetCartTriggerSound());
        entity.SetCanUpdateBeforeGameStart(false);
        foreach (var behaviour in entity.Definition.GetBehaviours<ICartBehaviour>())
            behaviour.PostTrigger(entity);
    }

    /// <summary>The player holds the pointer on a waiting cart for another tick.</summary>
    public static void ChargeUpCartTrigger(this Entity entity) => CartCommonBehaviour.ChargeUpTrigger(entity);

    public static bool CanCartCrush(this Entity? cart, Entity target)
    {
        if (cart is null || target.Type == EntityTypes.BOSS || !target.IsVulnerableEntity() || target.GetFaction() == cart.GetFaction()
            || !target.ExistsAndAlive() || target.GetLane() != cart.GetLane())
            return false;
        var bounds = cart.GetBounds();
        return MathF.Abs(target.Position.X - bounds.Center.X) <= bounds.Extents.X;
    }
}
