using Lumo.Platform.Pointers;

namespace Lumo.Levels;

// The tools beside the blueprints, and the buttons of the level's screen.
public sealed partial class LevelController
{
    public void ClickPickaxe()
    {
        if (!PickaxeActive || PutDownHeldItem() || !level.CanUsePickaxe())
            return;
        level.PlaySound(LogicSoundID.pickaxe);
        level.SetHeldItem(LogicHeldTypes.pickaxe, 0);
    }

    public void ClickStarshard()
    {
        if (!StarshardActive || PutDownHeldItem())
            return;
        if (!level.CanUseStarshard())
            level.PlaySound(LogicSoundID.buzzer);
        else if (level.GetStarshardHeldType() is { } type && NamespaceID.IsValid(type))
            level.SetHeldItem(type, 0);
    }

    public void ClickTrigger()
    {
        if (TriggerActive && !PutDownHeldItem() && level.CanUseTrigger())
            level.SetHeldItem(LogicHeldTypes.trigger, 0);
    }

    // A click on a tool with another one in hand only puts that one down.
    private bool PutDownHeldItem()
    {
        if (!level.IsHoldingExclusiveItem())
            return false;
        if (level.CancelHeldItem())
            level.PlaySound(LogicSoundID.tap);
        return true;
    }

    private void SetUpTools()
    {
        var preset = GetUIPreset();
        preset.OnPickaxePointerEnter += UI_OnPickaxePointerEnterCallback;
        preset.OnPickaxePointerExit += UI_OnPickaxePointerExitCallback;
        preset.OnPickaxePointerDown += UI_OnPickaxePointerDownCallback;
        preset.OnStarshardPointerDown += UI_OnStarshardPointerDownCallback;
        preset.OnTriggerPointerEnter += UI_OnTriggerPointerEnterCallback;
        preset.OnTriggerPointerExit += UI_OnTriggerPointerExitCallback;
        preset.OnTriggerPointerDown += UI_OnTriggerPointerDownCallback;
        preset.OnArtifactPointerEnter += UI_OnArtifactPointerEnterCallback;
        preset.OnArtifactPointerExit += UI_OnArtifactPointerExitCallback;
    }

    private void UI_OnPickaxePointerEnterCallback(PointerEvent pointer) => ShowToolTooltip(pickaxeTooltipSource);
    private void UI_OnPickaxePointerExitCallback(PointerEvent pointer) => HideTooltip();
    private void UI_OnPickaxePointerDownCallback(PointerEvent pointer) => ClickTool(pointer, ClickPickaxe);
    private void UI_OnStarshardPointerDownCallback(PointerEvent pointer) => ClickTool(pointer, ClickStarshard);
    private void UI_OnTriggerPointerEnterCallback(PointerEvent pointer) => ShowToolTooltip(triggerTooltipSource);
    private void UI_OnTriggerPointerExitCallback(PointerEvent pointer) => HideTooltip();
    private void UI_OnTriggerPointerDownCallback(PointerEvent pointer) => ClickTool(pointer, ClickTrigger);

    private void ClickTool(PointerEvent pointer, Action click)
    {
        if (IsGameStarted() && !IsOtherMouseButton(pointer))
            click();
    }

    private void ShowToolTooltip(ITooltipSource? source)
    {
        if (IsGameStarted() && source is not null)
            ShowTooltip(source);
    }

    private void UI_OnMenuButtonClickCallback()
    {
        if (IsGameRunning())
        {
            if (IsPauseDisabled())
                return;
            PauseGame();
            level.PlaySound(LogicSoundID.pause);
        }
        ShowOptionsDialog();
    }

    private void UI_OnSpeedUpButtonClickCallback() => SwitchSpeedUp();
}
