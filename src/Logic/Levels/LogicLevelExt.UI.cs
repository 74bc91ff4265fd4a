/*
 * Gives level code access to the screen through the UI component: coordinate conversion,
 * visibility of the tools, the hint arrow, the progress bar, pausing, dialogs and model animation.
 * Each method fetches the component and forwards its arguments unchanged. Without the component,
 * commands are dropped, visibility reads false and positions are zero, so the same logic can run
 * on a level that has no UI.
 */
namespace Lumo.Logic.Levels;

public static partial class LogicLevelExt
{
    public static IUIComponent? GetUIComponent(this LevelEngine level) => level.GetComponent<IUIComponent>();

    /// <summary>
    /// A screen point has two coordinates and a lawn position three, so the caller must fix one: y
    /// here, z or a relative y in the next two. Vector3.Zero as the fallback cannot be told from a
    /// real hit at the origin.
    /// </summary>
    public static Vector3 ScreenToLawnPositionByY(this LevelEngine level, Vector2 screenPosition, float y) =>
        level.GetUIComponent()?.ScreenToLawnPositionByY(screenPosition, y) ?? Vector3.Zero;
    public static Vector3 ScreenToLawnPositionByZ(this LevelEngine level, Vector2 screenPosition, float z) =>
        level.GetUIComponent()?.ScreenToLawnPositionByZ(screenPosition, z) ?? Vector3.Zero;
    public static Vector3 ScreenToLawnPositionByRelativeY(this LevelEngine level, Vector2 screenPosition, float relativeY) =>
        level.GetUIComponent()?.ScreenToLawnPositionByRelativeY(screenPosition, relativeY) ?? Vector3.Zero;
    public static void ShakeScreen(this LevelEngine level, float startAmplitude, float endAmplitude, int time) =>
        level.GetUIComponent()?.ShakeScreen(startAmplitude, endAmplitude, time);
    public static void ShowMoney(this LevelEngine level) => level.GetUIComponent()?.ShowMoney();
    public static void SetMoneyFade(this LevelEngine level, bool fade) => level.GetUIComponent()?.SetMoneyFade(fade);
    public static void SetEnergyActive(this LevelEngine level, bool visible) => level.GetUIComponent()?.SetEnergyActive(visible);
    /// <summary>
    /// Reflects the component and not the last call: with no UI, setting true and then reading
    /// still gives false. The same goes for the blueprint, pickaxe, starshard and trigger pairs.
    /// </summary>
    public static bool IsEnergyActive(this LevelEngine level) => level.GetUIComponent()?.IsEnergyActive() ?? false;
    public static void SetBlueprintsActive(this LevelEngine level, bool visible) => level.GetUIComponent()?.SetBlueprintsActive(visible);
    public static bool AreBlueprintsActive(this LevelEngine level) => level.GetUIComponent()?.AreBlueprintsActive() ?? false;
    public static void SetPickaxeActive(this LevelEngine level, bool visible) => level.GetUIComponent()?.SetPickaxeActive(visible);
    public static bool IsPickaxeActive(this LevelEngine level) => level.GetUIComponent()?.IsPickaxeActive() ?? false;
    public static void SetStarshardActive(this LevelEngine level, bool visible) => level.GetUIComponent()?.SetStarshardActive(visible);
    public static bool IsStarshardActive(this LevelEngine level) => level.GetUIComponent()?.IsStarshardActive() ?? false;
    public static void SetTriggerActive(this LevelEngine level, bool visible) => level.GetUIComponent()?.SetTriggerActive(visible);
    public static bool IsTriggerActive(this LevelEngine level) => level.GetUIComponent()?.IsTriggerActive() ?? false;
    /// <summary>
    /// Blueprints are pointed at by index and entities by reference, while the pickaxe, trigger and
    /// starshard need no argument. HideHintArrow takes none either, so the caller need not remember
    /// the target.
    /// </summary>
    public static void SetHintArrowPointToBlueprint(this LevelEngine level, int index) =>
        level.GetUIComponent()?.SetHintArrowPointToBlueprint(index);
    public static void SetHintArrowPointToPickaxe(this LevelEngine level) => level.GetUIComponent()?.SetHintArrowPointToPickaxe();
    public static void SetHintArrowPointToTrigger(this LevelEngine level) => level.GetUIComponent()?.SetHintArrowPointToTrigger();
    public static void SetHintArrowPointToStarshard(this LevelEngine level) => level.GetUIComponent()?.SetHintArrowPointToStarshard();
    public static void SetHintArrowPointToEntity(this LevelEngine level, Entity entity) =>
        level.GetUIComponent()?.SetHintArrowPointToEntity(entity);
    public static void HideHintArrow(this LevelEngine level) => level.GetUIComponent()?.HideHintArrow();
    public static void SetProgressBarToBoss(this LevelEngine level, NamespaceID barStyle) =>
        level.GetUIComponent()?.SetProgressBarToBoss(barStyle);
    public static void SetProgressBarToStage(this LevelEngine level) => level.GetUIComponent()?.SetProgressBarToStage();
    /// <summary>
    /// Pausing goes through the UI component, but IsGamePaused asks the logic component, so the two
    /// agree only as far as those components do. The pause level defaults to 0 here and in both
    /// resume methods; a caller that passes another one should check what it passes when resuming.
    /// </summary>
    public static void PauseGame(this LevelEngine level, int pauseLevel = 0) => level.GetUIComponent()?.PauseGame(pauseLevel);
    public static void ResumeGame(this LevelEngine level, int pauseLevel = 0) => level.GetUIComponent()?.ResumeGame(pauseLevel);
    public static void ResumeGameDelayed(this LevelEngine level, int pauseLevel = 0) =>
        level.GetUIComponent()?.ResumeGameDelayed(pauseLevel);
    /// <summary>
    /// The flag is negative: true switches UI and input off, false brings them back.
    /// </summary>
    public static void SetUIAndInputDisabled(this LevelEngine level, bool disabled) =>
        level.GetUIComponent()?.SetUIAndInputDisabled(disabled);
    /// <summary>
    /// The choice arrives through onSelect and not as a return value, so code after this call runs
    /// without an answer. Without a UI component, onSelect isn't called at all.
    /// </summary>
    public static void ShowDialog(this LevelEngine level, string title, string desc, string[] options, Action<int>? onSelect = null) =>
        level.GetUIComponent()?.ShowDialog(title, desc, options, onSelect);
    /// <summary>
    /// Null is an accepted value and is handed on as it is.
    /// </summary>
    public static void SetAreaModelPreset(this LevelEngine level, string? name) => level.GetUIComponent()?.SetAreaModelPreset(name);
    public static void TriggerModelAnimator(this LevelEngine level, string name) => level.GetUIComponent()?.TriggerModelAnimator(name);
    /// <summary>
    /// The bool, int and float setters differ only in value type. A literal such as 1 compiles for
    /// both the int and the float one, so choose by the type of the animator parameter.
    /// </summary>
    public static void SetModelAnimatorBool(this LevelEngine level, string name, bool value) =>
        level.GetUIComponent()?.SetModelAnimatorBool(name, value);
    public static void SetModelAnimatorInt(this LevelEngine level, string name, int value) =>
        level.GetUIComponent()?.SetModelAnimatorInt(name, value);
    public static void SetModelAnimatorFloat(this LevelEngine level, string name, float value) =>
        level.GetUIComponent()?.SetModelAnimatorFloat(name, value);
    public static void UpdateLevelName(this LevelEngine level) => level.GetUIComponent()?.UpdateLevelName();
    public static void FlickerEnergy(this LevelEngine level) => level.GetUIComponent()?.FlickerEnergy();
}
