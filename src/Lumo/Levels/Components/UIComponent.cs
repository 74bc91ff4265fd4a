/*
 * Gives the rules one place from which to reach the HUD, tools, scenery, progress bar, pausing and
 * dialogs, mostly by passing calls on to the controller's parts. The hint arrow has state: each
 * method that moves it first turns to the UI preset, then records TargetType and TargetID. A save
 * holds these two; InitFromSerializable only puts them back, and PostLevelLoad calls the matching
 * method to set the arrow again.
 */
namespace Lumo.Levels.Components;

/// <summary>Lets the rules use the level's screen. Of all it does, only what the hint arrow points at is remembered.</summary>
public sealed class UIComponent(LevelEngine level, LevelController controller) : LumoComponent(level, componentID, controller), IUIComponent
{
    public static readonly NamespaceID componentID = new(Global.BuiltinNamespace, "ui");

    /// <summary>
    /// Goes along with each conversion by relative Y; the rules cannot choose it.
    /// </summary>
    private const float PRECISION = 0.2f;

    public HintArrowTargetType TargetType { get; private set; }

    /// <summary>The slot of a blueprint, or who the entity is.</summary>
    public long TargetID { get; private set; }

    /// <summary>
    /// Fetched from the controller at each use, so no reference to a preset is kept here.
    /// </summary>
    private LevelUIPreset Preset => Controller.GetUIPreset();

    public Vector3 ScreenToLawnPositionByY(Vector2 screenPosition, float y) => Controller.ScreenToLawnPositionByY(screenPosition, y);
    public Vector3 ScreenToLawnPositionByZ(Vector2 screenPosition, float z) => Controller.ScreenToLawnPositionByZ(screenPosition, z);
    public Vector3 ScreenToLawnPositionByRelativeY(Vector2 screenPosition, float relativeY) =>
        Controller.ScreenToLawnPositionByRelativeY(screenPosition, relativeY, PRECISION);

    public void ShakeScreen(float startAmplitude, float endAmplitude, int time)
    {
        // Amplitudes are scaled from lawn units, and ticks become seconds: at 30 ticks per second,
        // 45 give 1.5. The cast makes it a float division, which keeps the fraction.
        var scale = Controller.LawnToTransScale;
        Main.ShakeManager.AddShake(startAmplitude * scale, endAmplitude * scale, time / (float)Level.TPS);
    }

    public void ShowMoney() => Controller.HUD.ShowMoney();
    public void SetMoneyFade(bool fade) => Controller.HUD.SetMoneyFade(fade);
    public void SetEnergyActive(bool visible) => Controller.HUD.EnergyActive = visible;
    public bool IsEnergyActive() => Controller.HUD.EnergyActive;
    public void SetBlueprintsActive(bool visible) => Controller.HUD.BlueprintsActive = visible;
    public bool AreBlueprintsActive() => Controller.HUD.BlueprintsActive;
    public void SetPickaxeActive(bool visible) => Controller.Tools.PickaxeActive = visible;
    public bool IsPickaxeActive() => Controller.Tools.PickaxeActive;
    public void SetStarshardActive(bool visible) => Controller.Tools.StarshardActive = visible;
    public bool IsStarshardActive() => Controller.Tools.StarshardActive;
    public void SetTriggerActive(bool visible) => Controller.Tools.TriggerActive = visible;
    public bool IsTriggerActive() => Controller.Tools.TriggerActive;

    public void SetHintArrowPointToBlueprint(int index)
    {
        Preset.SetHintArrowPointToBlueprint(index);
        (TargetType, TargetID) = (HintArrowTargetType.Blueprint, index);
    }

    /// <summary>
    /// The pickaxe needs no identifier, so TargetID becomes 0 and no slot or entity from an earlier
    /// target stays in it.
    /// </summary>
    public void SetHintArrowPointToPickaxe()
    {
        Preset.SetHintArrowPointToPickaxe();
        (TargetType, TargetID) = (HintArrowTargetType.Pickaxe, 0);
    }

    public void SetHintArrowPointToTrigger()
    {
        Preset.SetHintArrowPointToTrigger();
        (TargetType, TargetID) = (HintArrowTargetType.Trigger, 0);
    }

    public void SetHintArrowPointToStarshard()
    {
        Preset.SetHintArrowPointToStarshard();
        (TargetType, TargetID) = (HintArrowTargetType.Starshard, 0);
    }

    public void SetHintArrowPointToEntity(Entity entity)
    {
        // The preset needs the object of the entity's view and is not called without one; the
        // target is recorded either way.
        if (Controller.GetEntityController(entity) is { } view)
            Preset.SetHintArrowPointToEntity(view.Object, entity.GetScaledSize().Y);
        (TargetType, TargetID) = (HintArrowTargetType.Entity, entity.ID);
    }

    /// <summary>
    /// Recording None also keeps PostLevelLoad from bringing the arrow back, as no case there
    /// matches it.
    /// </summary>
    public void HideHintArrow()
    {
        Preset.HideHintArrow();
        (TargetType, TargetID) = (HintArrowTargetType.None, 0);
    }

    public void SetProgressBarToBoss(NamespaceID barStyle) => Controller.Progress.SetProgressToBoss(barStyle);
    public void SetProgressBarToStage() => Controller.Progress.SetProgressToStage();
    public void PauseGame(int pauseLevel = 0) => Controller.PauseGame(pauseLevel);
    public void ResumeGame(int pauseLevel = 0) => Controller.ResumeGame(pauseLevel);
    public void ResumeGameDelayed(int pauseLevel = 0) => Controller.ResumeGameDelayed(pauseLevel);
    public void SetUIAndInputDisabled(bool disabled) => Controller.SetUIAndInputDisabled(disabled);

    public void ShowDialog(string title, string desc, string[] options, Action<int>? onSelect = null) =>
        Main.Scene.ShowDialog(title, desc, options, onSelect);

    public void SetAreaModelPreset(string? name) => Controller.Scenery.SetModelPreset(name);
    public void TriggerModelAnimator(string name) => Controller.Scenery.TriggerModelAnimator(name);
    public void SetModelAnimatorBool(string name, bool value) => Controller.Scenery.SetModelAnimatorBool(name, value);
    public void SetModelAnimatorInt(string name, int value) => Controller.Scenery.SetModelAnimatorInt(name, value);
    public void SetModelAnimatorFloat(string name, float value) => Controller.Scenery.SetModelAnimatorFloat(name, value);
    public void UpdateLevelName() => Controller.HUD.UpdateLevelName();
    public void FlickerEnergy() => Controller.HUD.FlickerEnergy();

    public override void PostLevelLoad()
    {
        // A target that fails its check matches no case, so the preset is not called and the
        // restored values stay.
        switch (TargetType)
        {
            // The slot must exist in the restored level: with 6 slots, 0 to 5 pass and 6 does not.
            case HintArrowTargetType.Blueprint when (int)TargetID >= 0 && (int)TargetID < Level.GetSeedSlotCount():
                SetHintArrowPointToBlueprint((int)TargetID);
                break;
            case HintArrowTargetType.Pickaxe:
                SetHintArrowPointToPickaxe();
                break;
            case HintArrowTargetType.Trigger:
                SetHintArrowPointToTrigger();
                break;
            case HintArrowTargetType.Starshard:
                SetHintArrowPointToStarshard();
                break;
            // An ID of 0 or less is not looked up, and an entity that is no longer found gets no
            // arrow.
            case HintArrowTargetType.Entity when TargetID > 0 && Level.FindEntityByID(TargetID) is { } entity:
                SetHintArrowPointToEntity(entity);
                break;
        }
    }

    /// <summary>
    /// The type is stored as its number, so renumbering HintArrowTargetType would make existing
    /// saves point at something else.
    /// </summary>
    public override ISerializableLevelComponent ToSerializable() => new SerializableUIComponent { targetType = (int)TargetType, targetID = TargetID };

    public override void InitFromSerializable(ISerializableLevelComponent seri)
    {
        // The cast takes any number unchecked; one without a name in the enum matches no case in
        // PostLevelLoad.
        if (seri is SerializableUIComponent saved)
            (TargetType, TargetID) = ((HintArrowTargetType)saved.targetType, saved.targetID);
    }
}
