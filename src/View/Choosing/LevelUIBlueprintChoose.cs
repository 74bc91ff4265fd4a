using Lumo.Platform.Animation;
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Choosing;

/// <summary>Where the player chooses what to take into a level. It shows what it is given, and tells what the player does.</summary>
public sealed partial class LevelUIBlueprintChoose : Component
{
    private const float BLEND_SPEED = 10;

    public Animator? animator;

    /// <summary>Holds the chosen cards.</summary>
    public SceneObject? choosingBlueprintRoot;

    /// <summary>Holds the level's own cards, which lie there otherwise.</summary>
    public SceneObject? runtimeBlueprintRoot;
    public BlueprintList? chosenBlueprints;
    public MovingBlueprintList? movingBlueprints;
    public BlueprintChoosePanel? blueprintChoosePanel;
    public CommandBlockChoosePanel? commandBlockChoosePanel;
    public Button? viewLawnReturnButton;

    /// <summary>Covers the screen while the player looks at the lawn.</summary>
    public SceneObject? viewLawnReturnBlocker;
    public SceneObject? artifactChoosingDialogObj;
    public ArtifactChoosingDialog? artifactChoosingDialog;
    public Button? choosingViewAlmanacButton;
    public Button? choosingViewStoreButton;
    public SceneObject? artifactSlotsRoot;
    public ElementList? artifactSlotList;
    public Button? artifactRepickButton;

    private float sideUIBlend = 1;
    private float blueprintChooseBlend;
    private bool sideUIDisplaying = true;
    private bool blueprintChooseDisplaying;

    public void SetChosenBlueprintsVisible(bool visible)
    {
        choosingBlueprintRoot!.Active = visible;
        runtimeBlueprintRoot!.Active = !visible;
    }

    public void SetChosenBlueprintsSlotCount(int count) => chosenBlueprints!.SetSlotCount(count);
    public Blueprint CreateChosenBlueprint() => chosenBlueprints!.CreateBlueprint();
    public void InsertChosenBlueprint(int index, Blueprint blueprint) => chosenBlueprints!.InsertBlueprint(index, blueprint);
    public bool RemoveChosenBlueprint(Blueprint blueprint) => chosenBlueprints!.RemoveBlueprint(blueprint);
    public void RemoveChosenBlueprintAt(int index) => chosenBlueprints!.RemoveBlueprintAt(index);
    public bool DestroyChosenBlueprint(Blueprint blueprint) => chosenBlueprints!.DestroyBlueprint(blueprint);
    public void DestroyChosenBlueprintAt(int index) => chosenBlueprints!.DestroyBlueprintAt(index);
    public Blueprint? GetChosenBlueprintAt(int index) => chosenBlueprints!.GetBlueprintAt(index);
    public int GetChosenBlueprintIndex(Blueprint blueprint) => chosenBlueprints!.GetBlueprintIndex(blueprint);
    public int GetChosenBlueprintCount() => chosenBlueprints!.GetBlueprintCount();
    public Vector3 GetChosenBlueprintPosition(int index) => chosenBlueprints!.GetBlueprintPosition(index);
    public MovingBlueprint CreateMovingBlueprint() => movingBlueprints!.CreateMovingBlueprint();
    public void RemoveMovingBlueprint(MovingBlueprint holder) => movingBlueprints!.RemoveMovingBlueprint(holder);

    public void UpdateBlueprintChooseElements(BlueprintChoosePanelViewData viewData) => blueprintChoosePanel!.UpdateElements(viewData);
    public void UpdateBlueprintChooseItems(ChoosingBlueprintViewData[] viewDatas) => blueprintChoosePanel!.UpdateItems(viewDatas);
    public void UpdateCommandBlockItem(ChoosingBlueprintViewData viewData) => blueprintChoosePanel!.UpdateCommandBlockItem(viewData);
    public Blueprint? GetBlueprintChooseItem(int index) => blueprintChoosePanel!.GetItem(index);
    public Blueprint? GetCommandBlockSlotBlueprint() => blueprintChoosePanel!.GetCommandBlockBlueprintItem();

    public void ShowCommandBlockPanel() => commandBlockChoosePanel!.Object.Active = true;
    public void HideCommandBlockPanel() => commandBlockChoosePanel!.Object.Active = false;
    public void UpdateCommandBlockChooseItems(ChoosingBlueprintViewData[] viewDatas) => commandBlockChoosePanel!.UpdateItems(viewDatas);
    public Blueprint? GetCommandBlockChooseItem(int index) => commandBlockChoosePanel!.GetItem(index);

    public void SetBlueprintChooseViewAlmanacButtonActive(bool active) => choosingViewAlmanacButton!.Object.Active = active;
    public void SetBlueprintChooseViewStoreButtonActive(bool active) => choosingViewStoreButton!.Object.Active = active;
    public void SetViewLawnReturnBlockerActive(bool active) => viewLawnReturnBlocker!.Active = active;

    public void SetSideUIDisplaying(bool displaying) => sideUIDisplaying = displaying;
    public void SetBlueprintChooseDisplaying(bool displaying) => blueprintChooseDisplaying = displaying;

    public void SetSideUIBlend(float blend)
    {
        sideUIBlend = blend;
        SetBlend("SideUIBlend", blend);
    }

    public void SetBlueprintChooseBlend(float blend)
    {
        blueprintChooseBlend = blend;
        SetBlend("BlueprintChooseBlend", blend);
    }

    /// <summary>Once in each frame, with the time of the level.</summary>
    public void UpdateFrame(float deltaTime)
    {
        SetSideUIBlend(Approach(sideUIBlend, sideUIDisplaying, deltaTime));
        SetBlueprintChooseBlend(Approach(blueprintChooseBlend, blueprintChooseDisplaying, deltaTime));
    }

    private void SetBlend(string name, float blend)
    {
        if (animator!.Object.IsActive)
            animator.SetFloat(name, blend);
    }

    // A long frame must not swing past the end.
    private static float Approach(float blend, bool isDisplayed, float deltaTime) =>
        blend + ((isDisplayed ? 1 : 0) - blend) * Math.Min(1, BLEND_SPEED * deltaTime);
}
