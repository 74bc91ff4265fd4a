/*
 * Hands out gem carriers in levels with GemStageBehaviour and guides the player to the first gem.
 * An enemy may get GemCarrierBuff when it is initialized. The first pickup worth money unlocks
 * money, is stored in FIRST_GEM and gets an arrow and a first advice. The level update then
 * watches that pickup and, once it is collected or gone, shows the second advice and clears the
 * property.
 */
namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>Some enemies carry gems, and the first gem ever is explained.</summary>
[ModGlobalCallbacks]
public class GemStageGlobalCallbacks : VanillaGlobalCallbacks
{
    public const string CONTEXT_ADVICE_COLLECT_MONEY = "advice.collect_money";
    public const string ADVICE_COLLECT_MONEY_0 = "点击收集宝石！";
    public const string ADVICE_COLLECT_MONEY_1 = "收集宝石来获得更酷的道具吧！";

    /// <summary>
    /// Null while no first gem is being watched; set by the pickup handler and cleared by the
    /// update handler.
    /// </summary>
    [LevelPropertyRegistry("gem_stage")]
    public static readonly VanillaLevelPropertyMeta<EntityID> FIRST_GEM = new("firstGem");

    private const int ADVICE_PRIORITY = 1000;
    private const int ADVICE_TIME = 90;
    private const int CARRIER_CHANCE = 10;

    public override void Apply(Mod mod)
    {
        mod.AddTrigger(LevelCallbacks.POST_ENTITY_INIT, Gem_PostPickupInitCallback, 0, CallbackFilter.Of(EntityTypes.PICKUP));
        mod.AddTrigger(LevelCallbacks.POST_ENTITY_INIT, Gem_PostEnemyInitCallback, 0, CallbackFilter.Of(EntityTypes.ENEMY));
        mod.AddTrigger(LevelCallbacks.POST_LEVEL_UPDATE, Gem_PostUpdateCallback);
    }

    private void Gem_PostPickupInitCallback(EntityCallbackParams param, CallbackResult result)
    {
        var pickup = param.entity;
        if (pickup.GetMoneyValue() < 1 || !IsGemStage(pickup.Level) || Global.Saves.IsUnlocked(VanillaUnlockID.money))
            return;
        // Unlocked as soon as the pickup appears, not when it is collected, so a second pickup
        // fails the test above and cannot take over the arrow.
        Global.Saves.UnlockAndSave(VanillaUnlockID.money);
        pickup.Level.SetHintArrowPointToEntity(pickup);
        pickup.Level.SetProperty(FIRST_GEM, new EntityID(pickup));
        pickup.Level.ShowAdvice(CONTEXT_ADVICE_COLLECT_MONEY, ADVICE_COLLECT_MONEY_0, ADVICE_PRIORITY, -1);
    }

    private void Gem_PostUpdateCallback(LevelCallbackParams param, CallbackResult result)
    {
        var level = param.level;
        // Goes on waiting while the gem still lies there uncollected. A gem that vanished without
        // being collected ends the wait as well.
        if (level.GetProperty(FIRST_GEM) is not { } gem || !IsGemStage(level) || gem.GetEntity(level) is { } pickup && pickup.Exists() && !pickup.IsCollected())
            return;
        level.ShowAdvice(CONTEXT_ADVICE_COLLECT_MONEY, ADVICE_COLLECT_MONEY_1, ADVICE_PRIORITY, ADVICE_TIME);
        // Without this the second advice would be shown anew on every update.
        level.SetProperty(FIRST_GEM, null);
        level.HideHintArrow();
    }

    private void Gem_PostEnemyInitCallback(EntityCallbackParams param, CallbackResult result)
    {
        var enemy = param.entity;
        if (!IsGemStage(enemy.Level) || enemy.HasNoReward())
            return;
        // Until the first gem was found, the second half of the level makes sure that there is one.
        var carries = Global.Saves.IsUnlocked(VanillaUnlockID.money)
            ? enemy.DropRNG.Next(0, CARRIER_CHANCE) == 0
            : enemy.Level.CurrentWave >= enemy.Level.GetTotalWaveCount() / 2;
        if (carries)
            enemy.AddBuff<GemCarrierBuff>();
    }

    private static bool IsGemStage(LevelEngine level) => StageBehaviour.LevelHasBehaviour<GemStageBehaviour>(level);
}
