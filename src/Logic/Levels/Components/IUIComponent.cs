/*
 * Lets level logic steer the screen without knowing how it is drawn. It turns screen points into
 * lawn positions, shows or hides single controls, moves the hint arrow, pauses the game and drives
 * model animators.
 */
namespace Lumo.Logic.Levels.Components;

/// <summary>The level screen.</summary>
public interface IUIComponent : ILevelComponent
{
    /// <summary>
    /// A screen point has two coordinates and a lawn position three, so the caller must supply what
    /// is missing: here y, in the next two methods z or a relative y.
    /// </summary>
    Vector3 ScreenToLawnPositionByY(Vector2 screenPosition, float y);
    Vector3 ScreenToLawnPositionByZ(Vector2 screenPosition, float z);
    Vector3 ScreenToLawnPositionByRelativeY(Vector2 screenPosition, float relativeY);
    void ShakeScreen(float startAmplitude, float endAmplitude, int time);
    void ShowMoney();
    void SetMoneyFade(bool fade);
    void SetEnergyActive(bool visible);
    bool IsEnergyActive();
    void SetBlueprintsActive(bool visible);
    bool AreBlueprintsActive();
    void SetPickaxeActive(bool visible);
    bool IsPickaxeActive();
    void SetStarshardActive(bool visible);
    bool IsStarshardActive();
    void SetTriggerActive(bool visible);
    bool IsTriggerActive();
    void SetHintArrowPointToBlueprint(int index);
    void SetHintArrowPointToPickaxe();
    void SetHintArrowPointToTrigger();
    void SetHintArrowPointToStarshard();
    void SetHintArrowPointToEntity(Entity entity);
    void HideHintArrow();
    void SetProgressBarToBoss(NamespaceID barStyle);
    void SetProgressBarToStage();
    /// <summary>
    /// Pausing and both ways of resuming share the default level 0, so calls without an argument
    /// match each other.
    /// </summary>
    void PauseGame(int pauseLevel = 0);
    void ResumeGame(int pauseLevel = 0);
    void ResumeGameDelayed(int pauseLevel = 0);
    void SetUIAndInputDisabled(bool disabled);
    /// <summary>
    /// The callback may be left out when the choice does not matter.
    /// </summary>
    void ShowDialog(string title, string desc, string[] options, Action<int>? onSelect = null);
    void SetAreaModelPreset(string? name);
    void TriggerModelAnimator(string name);
    void SetModelAnimatorBool(string name, bool value);
    void SetModelAnimatorInt(string name, int value);
    void SetModelAnimatorFloat(string name, float value);
    void UpdateLevelName();
    void FlickerEnergy();
}
