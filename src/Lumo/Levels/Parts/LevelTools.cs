using Lumo.Platform.Pointers;
using Lumo.Platform.Templates;

namespace Lumo.Levels.Parts;

/// <summary>The pickaxe, the starshards and the trigger: who has them, how they are taken, and how that looks.</summary>
public sealed partial class LevelTools : LevelControllerPart
{
    private ITooltipSource pickaxeTooltipSource = null!;
    private ITooltipSource triggerTooltipSource = null!;
    private bool pickaxeActive = true;
    private bool starshardActive = true;
    private bool triggerActive = true;

    public override void Init(LevelController controller)
    {
        base.Init(controller);
        controller.OnSave += WriteToSerializable_Tools;
        controller.OnLoad += ReadFromSerializable_Tools;
        var preset = Preset;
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

    [NotAuthored]
    public bool PickaxeActive { get => pickaxeActive; set => Preset.SetPickaxeActive(pickaxeActive = value); }

    [NotAuthored]
    public bool StarshardActive { get => starshardActive; set => Preset.SetStarshardActive(starshardActive = value); }

    [NotAuthored]
    public bool TriggerActive { get => triggerActive; set => Preset.SetTriggerActive(triggerActive = value); }

    public override void AddEngineCallbacks(LevelEngine level) => level.OnPropertyChanged += OnLevelPropertyChangedCallback;

    public override void PostLevelStart()
    {
        UpdateToolUIUnlockedActive();
        UpdateHeldSlotUI();
    }

    public override void PostLevelLoad() => UpdateHeldSlotUI();

    public override void UpdateFrame(float deltaTime, float simulationSpeed)
    {
        if (Controller.IsGameRunning())
            UpdateHeldSlotUI();
        ValidateHeldItem();
    }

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
        StarshardActive = Main.SaveManager.IsStarshardUnlocked();
        TriggerActive = Main.SaveManager.IsTriggerUnlocked();
    }

    // Tools that may no longer be used fall from the hand.
    private void ValidateHeldItem()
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
    private void UI_OnPickaxePointerExitCallback(PointerEvent pointer) => Controller.HideTooltip();
    private void UI_OnPickaxePointerDownCallback(PointerEvent pointer) => Click(pointer, ClickPickaxe);
    private void UI_OnStarshardPointerDownCallback(PointerEvent pointer) => Click(pointer, ClickStarshard);
    private void UI_OnTriggerPointerEnterCallback(PointerEvent pointer) => ShowTooltip(triggerTooltipSource);
    private void UI_OnTriggerPointerExitCallback(PointerEvent pointer) => Controller.HideTooltip();
    private void UI_OnTriggerPointerDownCallback(PointerEvent pointer) => Click(pointer, ClickTrigger);

    private void Click(PointerEvent pointer, Action click)
    {
        if (Controller.IsGameStarted() && !pointer.IsMouseButNotLeft)
            click();
    }

    private void OnLevelPropertyChangedCallback(IPropertyKey key, object? before, object? after, bool triggersEvaluation)
    {
        if (key.Key == LogicAreaProps.STARSHARD_ICON.Key)
            SetStarshardIcon();
    }

    private void WriteToSerializable_Tools(SerializableLevelController seri) =>
        (seri.pickaxeActive, seri.starshardActive, seri.triggerActive) = (PickaxeActive, StarshardActive, TriggerActive);

    private void ReadFromSerializable_Tools(SerializableLevelController seri) =>
        (PickaxeActive, StarshardActive, TriggerActive) = (seri.pickaxeActive, seri.starshardActive, seri.triggerActive);
}
