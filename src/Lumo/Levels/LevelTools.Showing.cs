namespace Lumo.Levels;

public sealed partial class LevelTools
{
    public const string DIG_CONTRAPTION = "挖掉器械";
    public const string TRIGGER_CONTRAPTION = "触发器械";

    public void SetStarshardIcon() => preset.SetStarshardIcon(
        MainManager.Instance.GetFinalSprite(Level.GetStarshardIcon()) ?? MainManager.Instance.GetFinalSprite(VanillaSprites.starshardDefault));

    public void UpdateHeldSlotUI()
    {
        UpdateStarshards();
        preset.SetStarshardSelected(Level.GetHeldItemType() == Level.GetStarshardHeldType());
        preset.SetStarshardDisabled(Level.IsStarshardDisabled() && Level.ShouldShowStarshardDisableIcon());
        preset.SetPickaxeSelected(Level.IsHoldingPickaxe());
        preset.SetPickaxeDisabled(!Level.CanUsePickaxe() && Level.ShouldShowPickaxeDisableIcon());
        var remaining = Level.GetPickaxeRemainCount();
        preset.SetPickaxeNumberText(new PickaxeNumberText(
            Level.IsPickaxeCountLimited(), $"{remaining}/{Level.GetPickaxeCountLimit()}", remaining < 1 ? Color.Red : Color.White));
        preset.SetTriggerSelected(Level.IsHoldingTrigger());
    }

    private void UpdateStarshards() => preset.SetStarshardCount(Level.GetStarshardCount(), Level.GetStarshardSlotCount());

    private void ShowTooltip(ITooltipSource source)
    {
        if (controller.IsGameStarted())
            controller.ShowTooltip(source);
    }

    // With the reason why a tool cannot be used, if there is anything to say.
    private static TooltipContent GetContent(string name, bool canUse, NamespaceID? disableID) => new(
        Global.Localization.GetText(name),
        !canUse && Global.Game.GetBlueprintErrorMessage(disableID) is { Length: > 0 } message
            ? Global.Localization.GetTextParticular(message, LogicStrings.CONTEXT_BLUEPRINT_ERROR)
            : null,
        null);

    private sealed class PickaxeTooltipSource(LevelTools tools) : LevelTooltipSource(tools.controller)
    {
        public override ITooltipTarget GetTarget() => tools.preset.GetPickaxeSlot();
        public override TooltipContent GetContent() =>
            LevelTools.GetContent(DIG_CONTRAPTION, tools.Level.CanUsePickaxe(), tools.Level.GetPickaxeDisableID());
    }

    private sealed class TriggerTooltipSource(LevelTools tools) : LevelTooltipSource(tools.controller)
    {
        public override ITooltipTarget GetTarget() => tools.preset.GetCurrentTriggerUI();
        public override TooltipContent GetContent() =>
            LevelTools.GetContent(TRIGGER_CONTRAPTION, tools.Level.CanUseTrigger(), tools.Level.GetTriggerDisableID());
    }
}
