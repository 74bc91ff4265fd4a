/*
 * Reacts to a placed blueprint and picks the style a blueprint gets. Apply hooks both handlers to
 * their callbacks. After a placement the new entity may be triggered, then evoked at the price of
 * a starshard, and last the seed that a conveyor pack drew is handed on. Without a placed entity
 * none of these steps run.
 */
namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>What follows when a blueprint has been used.</summary>
[ModGlobalCallbacks]
public class BlueprintGlobalCallbacks : VanillaGlobalCallbacks
{
    public override void Apply(Mod mod)
    {
        mod.AddTrigger(LogicLevelCallbacks.POST_USE_ENTITY_BLUEPRINT, PostUseEntityBlueprintCallback);
        mod.AddTrigger(LogicCallbacks.GET_BLUEPRINT_STYLE, GetBlueprintStyleCallback);
    }

    private void PostUseEntityBlueprintCallback(LogicLevelCallbacks.PostUseEntityBlueprintParams param, CallbackResult result)
    {
        if (param.placeOutput.entity is not { } entity)
            return;
        if (param.heldData?.IsInstantTrigger() == true && entity.CanTrigger())
            entity.Trigger();
        // Independent of the trigger above: held data that asks for both gets both, the trigger
        // first.
        if (param.heldData?.IsInstantEvoke() == true && entity.CanEvoke())
            EvokeWithStarshard(entity);
        if (param.blueprint is { } pack)
            SettleConveyorSeed(pack, entity, param.placeOutput.increaseTakenConveyorSeed);
    }

    private static void EvokeWithStarshard(Entity entity)
    {
        var level = entity.Level;
        if (level.GetStarshardCount() < 1 || level.IsStarshardDisabled())
            return;
        // Paid before evoking, so Evoke and the callback after it run with the lowered count. With
        // 0 starshards the method has already returned, and the entity stays placed but is not
        // evoked.
        level.AddStarshardCount(-1);
        entity.Evoke();
        level.Triggers.RunCallbackFiltered(VanillaLevelCallbacks.POST_USE_STARSHARD, new(entity), entity.GetDefinitionID());
    }

    private static void SettleConveyorSeed(SeedPack pack, Entity entity, bool taken)
    {
        if (pack.GetDrawnConveyorSeed() is not { } seed)
            return;
        if (taken)
            entity.AddTakenConveyorSeed(seed);
        else
            pack.Level.PutSeedToConveyorDiscardPile(seed, 1);
        // Cleared once handed on, so that a second call for this pack finds null and cannot settle
        // the same seed twice.
        pack.SetDrawnConveyorSeed(null);
    }

    private void GetBlueprintStyleCallback(LogicCallbacks.GetBlueprintStyleParams param, CallbackResult result)
    {
        // The command block style outranks the upgrade style; when neither case fits, result stays
        // untouched.
        if (param.isCommandBlock || param.blueprintDefinition.GetID() == LogicBlueprintID.FromEntity(VanillaContraptionID.commandBlock))
            result.SetValue(LogicBlueprintStyles.commandBlock);
        else if (param.blueprintDefinition.IsUpgradeBlueprint())
            result.SetValue(LogicBlueprintStyles.upgrade);
    }
}
