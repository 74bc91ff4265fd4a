namespace Lumo.Vanilla.GameContent.Carts;

/// <summary>What carts carry besides the properties of all entities.</summary>
[PropertyRegistryRegion("entity")]
public static class VanillaCartProps
{
    public static readonly PropertyMeta<NamespaceID> CART_TRIGGER_SOUND = new("cartTriggerSound");
    public static readonly PropertyMeta<FrameTimer> TURN_TO_MONEY_TIMER = new("turnToMoneyTimer");

    public static NamespaceID? GetCartTriggerSound(this Entity entity) => entity.GetProperty(CART_TRIGGER_SOUND);
    public static void SetCartTriggerSound(this Entity entity, NamespaceID? value) => entity.SetProperty(CART_TRIGGER_SOUND, value);
    public static FrameTimer? GetTurnToMoneyTimer(this Entity cart) => cart.GetProperty(TURN_TO_MONEY_TIMER);
    public static void SetTurnToMoneyTimer(this Entity cart, FrameTimer? value) => cart.SetProperty(TURN_TO_MONEY_TIMER, value);
}
