using Lumo.Platform.Pointers;

namespace Lumo.Levels;

/// <summary>The pickaxe, the starshards and the trigger: who has them, how they are taken, and how that looks.</summary>
public sealed partial class LevelTools
{
    private readonly LevelController controller;
    private readonly LevelUIPreset preset;
    private readonly ITooltipSource pickaxeTooltipSource;
    private readonly ITooltipSource triggerTooltipSource;
    private bool pickaxeActive = true;
    private bool starshardActive = true;
    private bool triggerActive = true;

    public LevelTools(LevelController controller)
    {
        this.controller = controller;
        preset = controller.GetUIPreset();
        pickaxeTooltipSource = new PickaxeTooltipSource(this);
        triggerTooltipSource = new TriggerTooltipSource(this);
        preset.OnPickaxePointerEnter += UI_OnPickaxePointerEnterCallback;
        preset.OnPickaxePointerExit += UI_OnPickaxePointerExitCallback;
        preset.OnPickaxePointerDown += UI_OnPickaxePointerDownCallback;
        preset.OnStarshardPointerDown += UI_OnStarshardPointerDownCallback;
        preset.OnTriggerPointerEnter += UI_OnTriggerPointerEnterCallback;
        preset.OnTriggerPointerExit += UI_OnTriggerPointerExitCallback;
        preset.OnTriggerPointerDown += UI_OnTriggerPointerDownCallback;
    }

    public bool PickaxeActive { get => pickaxeActive; set => preset.SetPickaxeActive(pickaxeActive = value); }
    public bool StarshardActive { get => starshardActive; set => preset.SetStarshardActive(starshardActive = value); }
    public bool TriggerActive { get => triggerActive; set => preset.SetTriggerActive(triggerActive = value); }

    private LevelEngine Level => controller.GetEngine();

    public void ClickPickaxe()
    {
        if (!PickaxeActive || PutDownHeldItem() || !Level.CanUsePickaxe())
            return;
        Level.PlaySound(LogicSoundID.pickaxe);
        Level.SetHeldItem(LogicHeldTypes.pickaxe, 0);
    }

    public void ClickStarshard()
    {
        if (!StarshardActive || PutDownHeldItem())
            return;
        if (!Level.CanUseStarshard())
            Level.PlaySound(LogicSoundID.buzzer);
        else if (Level.GetStarshardHeldType() is { } type && NamespaceID.IsValid(type))
            Level.SetHeldItem(type, 0);
    }

    public void ClickTrigger()
    {
        if (TriggerActive && !PutDownHeldItem() && Level.CanUseTrigger())
            Level.SetHeldItem(LogicHeldTypes.trigger, 0);
    }

    /// <summary>Shows what the player has earned.</summary>
    public void UpdateToolUIUnlockedActive()
    {
        StarshardActive = Global.Saves.IsStarshardUnlocked();
        TriggerActive = Global.Saves.IsTriggerUnlocked();
    }

    /// <summary>Tools that may no longer be used fall from the hand.</summary>
    public void ValidateHeldItem()
    {
        if (!Level.CanUsePickaxe() && Level.IsHoldingPickaxe())
            Level.ResetHeldItem();
        if (Level.IsStarshardDisabled() && Level.IsHoldingStarshard())
            Level.ResetHeldItem();
    }

    // A click on a tool with another one in hand only puts that one down.
    private bool PutDownHeldItem()
    {
        if (!Level.IsHoldingExclusiveItem())
            return false;
        if (Level.CancelHeldItem())
            Level.PlaySound(LogicSoundID.tap);
        return true;
    }

    private void UI_OnPickaxePointerEnterCallback(PointerEvent pointer) => ShowTooltip(pickaxeTooltipSource);
    private void UI_OnPickaxePointerExitCallback(PointerEvent pointer) => controller.HideTooltip();
    private void UI_OnPickaxePointerDownCallback(PointerEvent pointer) => Click(pointer, ClickPickaxe);
    private void UI_OnStarshardPointerDownCallback(PointerEvent pointer) => Click(pointer, ClickStarshard);
    private void UI_OnTriggerPointerEnterCallback(PointerEvent pointer) => ShowTooltip(triggerTooltipSource);
    private void UI_OnTriggerPointerExitCallback(PointerEvent pointer) => controller.HideTooltip();
    private void UI_OnTriggerPointerDownCallback(PointerEvent pointer) => Click(pointer, ClickTrigger);

    private void Click(PointerEvent pointer, Action click)
    {
        if (controller.IsGameStarted() && (pointer.IsTouch || pointer.Button == MouseButtons.LEFT))
            click();
    }
}
