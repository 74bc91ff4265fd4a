namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>Carts that were never needed are worth money, one after another from below.</summary>
[ModGlobalCallbacks]
public class CartToMoneyGlobalCallbacks : VanillaGlobalCallbacks
{
    private const int FIRST_TIME = 30;
    private const int TIME_PER_LANE = 15;

    public override void Apply(Mod mod) => mod.AddTrigger(LevelCallbacks.POST_LEVEL_CLEAR, PostLevelClearCallback);

    private void PostLevelClearCallback(LevelCallbackParams param, CallbackResult result)
    {
        var level = param.level;
        var lanes = level.GetMaxLaneCount();
        foreach (var cart in level.GetEntities(EntityTypes.CART))
        {
            if (cart.IsCartTriggered())
                continue;
            cart.SetTurnToMoneyTimer(new FrameTimer((lanes - cart.GetLane()) * TIME_PER_LANE + FIRST_TIME));
            // The player need not stay to see it.
            level.AddDelayedMoney(cart, CartCommonBehaviour.GetMoney(level));
        }
    }
}
