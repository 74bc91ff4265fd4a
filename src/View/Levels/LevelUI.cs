/*
 * Stands before the level's screen: it passes calls on to one of two LevelUIPreset layouts, and
 * drives by itself what both share, such as the screen cover, the held item and the animations
 * that end a level. SetMobile sets the flag that GetUIPreset reads, so it belongs before all calls
 * that go through the layout.
 */
using Lumo.Platform.Animation;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.View.Choosing;

namespace Lumo.View.Levels;

/// <summary>All that a level shows besides the lawn: one of two layouts, and what lies over both.</summary>
public sealed partial class LevelUI : Component, ILevelUI
{
    public Animator? animator;
    public LevelUIPreset? standaloneUI;
    public LevelUIPreset? mobileUI;
    public Image? blackscreenImage;
    public HeldItem? heldItem;
    public SceneObject? enemyInsideObj;
    public SceneObject? nobodyInsideObj;

    private bool isMobile;

    public event Action? OnStartGameCalled;
    public event Action? OnExitLevelToNoteCalled;

    public ILevelBlueprintRuntimeUI Blueprints => GetUIPreset().Blueprints;
    public LevelUIBlueprintChoose BlueprintChoose => GetUIPreset().BlueprintChoose;

    /// <summary>Chooses the layout, once, before anybody listens to it.</summary>
    public void SetMobile(bool mobile)
    {
        isMobile = mobile;
        standaloneUI!.SetActive(!mobile);
        mobileUI!.SetActive(mobile);
    }

    /// <summary>
    /// Read anew on each call. Before SetMobile(true) this gives the standalone layout, and what
    /// was set there is not carried over to the mobile one.
    /// </summary>
    public LevelUIPreset GetUIPreset() => isMobile ? mobileUI! : standaloneUI!;
    public void SetReceiveRaycasts(bool value) => GetUIPreset().SetReceiveRaycasts(value);
    public void SetUIDisabled(bool disabled) => GetUIPreset().SetUIDisabled(disabled);
    public void SetBlueprintsSortingToChoosing(bool choosing) => GetUIPreset().SetBlueprintsSortingToChoosing(choosing);

    public void SetScreenCover(Color value) => blackscreenImage!.Color = value;

    public void SetRaycastDisabled(bool disabled)
    {
        // While the animator's object is inactive the value is dropped and not kept for later, so
        // it has to be set again once the object is active.
        if (animator!.Object.IsActive)
            animator.SetBool("RaycastDisabled", disabled);
    }

    /// <summary>
    /// Only starts the animation; OnExitLevelToNoteCalled follows when CallExitLevelToNote is
    /// called.
    /// </summary>
    public void SetExitingToNote() => animator!.SetTrigger("Exit");

    /// <param name="enemyInside">Whether it was lost to somebody who reached the house.</param>
    public void ShowYouDied(bool enemyInside)
    {
        // Just one of the two objects is on, and the choice is made before the trigger so that the
        // animation starts with the right one.
        enemyInsideObj!.Active = enemyInside;
        nobodyInsideObj!.Active = !enemyInside;
        animator!.SetTrigger("YouDied");
    }

    /// <summary>Called by the animation that leads out of the level.</summary>
    public void CallExitLevelToNote() => OnExitLevelToNoteCalled?.Invoke();

    public void SetHeldItemPosition(Vector2 worldPosition) => heldItem!.Object.Position = new(worldPosition, 0);
    /// <summary>
    /// Destroys the former model at once, so a model taken from GetHeldItemModel must not be kept
    /// across this call.
    /// </summary>
    public void SetHeldItemModel(IModelBuilder builder) => heldItem!.SetModel(builder);
    public void SetHeldItemTrigger(bool visible, bool trigger) => heldItem!.SetTrigger(visible, trigger);
    public void SetHeldItemImbued(bool imbued) => heldItem!.SetImbued(imbued);
    public void SetHeldItemRefused(bool refused) => heldItem!.SetRefused(refused);
    /// <summary>
    /// Null when no model was set or when it has been destroyed.
    /// </summary>
    public Model? GetHeldItemModel() => heldItem!.GetModel();
    public void UpdateHeldItemModelFixed() => heldItem!.UpdateModelFixed();
    public void UpdateHeldItemModelFrame(float deltaTime) => heldItem!.UpdateModelFrame(deltaTime);
    public void SetHeldItemModelSimulationSpeed(float speed) => heldItem!.SetModelSimulationSpeed(speed);
}
