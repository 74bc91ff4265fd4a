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
        preset.OnPickaxePointerEnter += _ => ShowToolTooltip(pickaxeTooltipSource);
        preset.OnPickaxePointerExit += _ => HideTooltip();
        preset.OnPickaxePointerDown += pointer => ClickTool(pointer, ClickPickaxe);
        preset.OnStarshardPointerDown += pointer => ClickTool(pointer, ClickStarshard);
        preset.OnTriggerPointerEnter += _ => ShowToolTooltip(triggerTooltipSource);
        preset.OnTriggerPointerExit += _ => HideTooltip();
        preset.OnTriggerPointerDown += pointer => ClickTool(pointer, ClickTrigger);
        preset.OnArtifactPointerEnter += UI_OnArtifactPointerEnterCallback;
        preset.OnArtifactPointerExit += UI_OnArtifactPointerExitCallback;
    }

    private void ClickTool(PointerEvent pointer, Action click)
    {
        if (isGameStarted && !IsOtherMouseButton(pointer))
            click();
    }

    private void ShowToolTooltip(ITooltipSource? source)
    {
        if (isGameStarted && source is not null)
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
