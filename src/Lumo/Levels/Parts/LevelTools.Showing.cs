namespace Lumo.Levels.Parts;

public sealed partial class LevelTools
{
    public void SetStarshardIcon() => Preset.SetStarshardIcon(
        Main.GetFinalSprite(Level.GetStarshardIcon()) ?? Main.GetFinalSprite(VanillaSprites.starshardDefault));

    private void UpdateHeldSlotUI()
    {
        UpdateStarshards();
        Preset.SetStarshardSelected(Level.GetHeldItemType() == Level.GetStarshardHeldType());
        Preset.SetStarshardDisabled(Level.IsStarshardDisabled() && Level.ShouldShowStarshardDisableIcon());
        Preset.SetPickaxeSelected(Level.IsHoldingPickaxe());
        Preset.SetPickaxeDisabled(!Level.CanUsePickaxe() && Level.ShouldShowPickaxeDisableIcon());
        var remaining = Level.GetPickaxeRemainCount();
        Preset.SetPickaxeNumberText(new PickaxeNumberText(
            Level.IsPickaxeCountLimited(), $"{remaining}/{Level.GetPickaxeCountLimit()}", remaining < 1 ? Color.Red : Color.White));
        Preset.SetTriggerSelected(Level.IsHoldingTrigger());
    }

    private void UpdateStarshards() => Preset.SetStarshardCount(Level.GetStarshardCount(), Level.GetStarshardSlotCount());

    private void ShowTooltip(ITooltipSource source)
    {
        if (Controller.IsGameStarted())
            Controller.ShowTooltip(source);
    }

    // With the reason why a tool cannot be used, if there is anything to say.
    private static TooltipContent GetContent(string name, bool canUse, NamespaceID? disableID) => new(
        Main.LanguageManager.GetText(name),
        !canUse && Main.Game.GetBlueprintErrorMessage(disableID) is { Length: > 0 } message
            ? Main.LanguageManager.GetTextParticular(message, LogicStrings.CONTEXT_BLUEPRINT_ERROR)
            : null,
        null);

    private sealed class PickaxeTooltipSource(LevelTools tools) : LevelTooltipSource(tools.Controller)
    {
        public override ITooltipTarget GetTarget() => tools.Preset.GetPickaxeSlot();
        public override TooltipContent GetContent() =>
            LevelTools.GetContent(LogicStrings.TOOLTIP_DIG_CONTRAPTION, tools.Level.CanUsePickaxe(), tools.Level.GetPickaxeDisableID());
    }

    private sealed class TriggerTooltipSource(LevelTools tools) : LevelTooltipSource(tools.Controller)
    {
        public override ITooltipTarget GetTarget() => tools.Preset.GetCurrentTriggerUI();
        public override TooltipContent GetContent() =>
            LevelTools.GetContent(LogicStrings.TOOLTIP_TRIGGER_CONTRAPTION, tools.Level.CanUseTrigger(), tools.Level.GetTriggerDisableID());
    }
}
