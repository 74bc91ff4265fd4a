using Lumo.Platform.Animation;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.View.Choosing;

namespace Lumo.View.Levels;

/// <summary>The whole screen of a level in one layout. It shows what it is told, and tells what the player does.</summary>
public sealed partial class LevelUIPreset : Component
{
    private const string DISABLE_UI = "DisableUI";

    public Animator? animator;
    public List<Canvas> raycasters = [];
    public List<WidgetGroup> canvasGroups = [];

    public SceneObject? pickaxeSlotObj;
    public SceneObject? starshardPanelObj;
    public SceneObject? triggerSlotObj;
    public SceneObject? triggerSlotConveyorObj;

    public LevelUIBlueprints? blueprints;
    public LevelUIBlueprintChoose? blueprintChoose;
    public EnergyPanel? energyPanel;
    public TriggerSlot? triggerSlot;
    public TriggerSlot? triggerSlotConveyor;
    public PickaxeSlot? pickaxeSlot;
    public StarshardPanel? starshardPanel;
    public ProgressBar? progressBar;
    public ProgressBar? bossProgressBar;
    public HintArrow? hintArrow;
    public List<LawnRaycastReceiver> receivers = [];

    /// <summary>Marks how far the camera may move, and is this wide at most.</summary>
    public LayoutItem? limitRegionLayoutElement;
    public float cameraLimitWidth = 220;

    public ElementList? artifactList;
    public MoneyPanel? moneyPanel;
    public Label? levelNameText;
    public Label? difficultyText;
    public Label? adviceText;
    public Label? speedUpHotkeyText;
    public SceneObject? adviceObject;

    /// <summary>Holds both progress bars.</summary>
    public SceneObject? progressBarRoot;
    public Button? speedUpButton;
    public Button? menuButton;
    public SceneObject? speedUpEnabledObject;
    public SceneObject? speedUpDisabledObject;

    /// <summary>What the screen shows; the animator's "UIState".</summary>
    public enum VisibleState
    {
        Nothing = 0,
        ChoosingBlueprints = 1,
        InLevel = 2,
    }

    public LevelUIBlueprints Blueprints => blueprints!;
    public LevelUIBlueprintChoose BlueprintChoose => blueprintChoose!;

    public void SetActive(bool active) => Object.Active = active;

    public void SetReceiveRaycasts(bool value)
    {
        foreach (var group in canvasGroups)
            group.BlocksPointers = value;
    }

    /// <param name="mask">A bit for each layer of the scene that can lie over the screen.</param>
    public void SetRaycasterMask(int mask)
    {
        foreach (var raycaster in raycasters)
            raycaster.BlockingMask = mask;
    }

    public void SetUIDisabled(bool disabled) => animator!.SetBool(DISABLE_UI, disabled);
    public bool IsUIDisabled() => animator!.GetBool(DISABLE_UI);
    public void SetUIVisibleState(VisibleState state) => animator!.SetInt("UIState", (int)state);
    public void SetBlueprintsSortingToChoosing(bool choosing) => Blueprints.SetSortingToChoosing(choosing);

    public void ShowHugeWaveText() => animator!.SetTrigger("HugeWave");
    public void ShowFinalWaveText() => animator!.SetTrigger("FinalWave");
    public void ShowReadySetBuild() => animator!.SetTrigger("ReadySetBuild");

    /// <summary>Called when "Ready, set, build!" has been said.</summary>
    public void CallStartGame() => OnStartGameCalled?.Invoke();

    /// <summary>Once in each frame, with the time of the level: 0 while it is paused.</summary>
    public void UpdateFrame(float deltaTime)
    {
        if (animator!.Object.IsActive)
            animator.Update(deltaTime);
        foreach (var artifact in artifactList!.getElements<ArtifactItemUI>())
            artifact?.UpdateAnimator(deltaTime);
        BlueprintChoose.UpdateFrame(deltaTime);
    }

    /// <param name="t">From 0 to 1.</param>
    public void SetCameraLimitWidth(float t) =>
        limitRegionLayoutElement!.Minimum = limitRegionLayoutElement.Minimum with { X = Math.Clamp(t, 0, 1) * cameraLimitWidth };

    public SerializableLevelUIPreset ToSerializable() => new()
    {
        animator = new(animator!),
        artifactAnimators = [.. artifactList!.getElements<ArtifactItemUI>().Select(static artifact => artifact?.GetSerializableAnimator())],
    };

    /// <summary>Needs the artifacts to be there already.</summary>
    public void LoadFromSerializable(SerializableLevelUIPreset seri)
    {
        seri.animator?.Deserialize(animator!);
        for (var i = 0; i < (seri.artifactAnimators?.Length ?? 0); i++)
        {
            if (seri.artifactAnimators![i] is { } state)
                GetArtifactAt(i)?.LoadFromSerializableAnimator(state);
        }
    }
}
