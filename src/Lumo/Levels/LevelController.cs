using Lumo.Platform.Scenes;

namespace Lumo.Levels;

/// <summary>
/// Owns one running level: makes its engine, drives it, shows it, and takes what the player does to the rules. It lies on the root of the
/// level's scene; what it needs there, the scene names.
/// </summary>
public sealed partial class LevelController : Component, ILevelController, ILevelUIController, ILevelTransitionController, ILevelViewOwner, IPlayedLevel, IDisposable
{
    public const int SelfFaction = 0;
    public const int EnemyFaction = 1;

    private static readonly QuadTreeParams quadTree = new() { size = new Rect(0, -500, 1600, 1600), maxObjects = 3, collapseObjects = 1, maxDepth = 6 };

    public LevelBlueprintController? blueprintController;
    public LevelBlueprintChooseController? blueprintChooseController;
    public LevelUI? ui;
    public LevelRaycaster? levelRaycaster;

    private readonly BuiltinCollisionSystem builtinCollisionSystem = new(quadTree);
    private readonly EnemyCries cries = new();
    private ILevelControllerPart[] parts = [];

    // None until there is something to play.
    private LevelEngine level = null!;

    // Its own chance, which no rule sees.
    private RandomGenerator rng = null!;

    public LevelTools Tools { get; private set; } = null!;
    public LevelProgressDisplay Progress { get; private set; } = null!;
    public MainManager Main => MainManager.Instance;
    public GlobalGame Game => Main.Game;
    public LevelBlueprintController BlueprintController => blueprintController!;
    public LevelBlueprintChooseController BlueprintChoosePart => blueprintChooseController!;
    public bool ChooseBlueprintsInteractable => BlueprintChoosePart.IsInteractable();

    private SaveManager Saves => Main.SaveManager;
    private MusicManager Music => Main.MusicManager;
    private LevelManager LevelManager => Main.LevelManager;
    private LanguageManager Localization => Main.LanguageManager;
    private ResourceManager Resources => Main.ResourceManager;
    private SoundManager Sounds => Main.SoundManager;
    private MainSceneController Scene => Main.Scene;
    private OptionsManager Options => Main.OptionsManager;
    private ShakeManager Shakes => Main.ShakeManager;

    /// <summary>The level itself. Before there is one, nobody may ask for it.</summary>
    public LevelEngine GetEngine() => level;
    public bool HasEngine() => level is not null;
    public ILevelUI GetUI() => ui!;
    public LevelUIPreset GetUIPreset() => ui!.GetUIPreset();
    public void SetActive(bool active) => Object.Active = active;

    /// <summary>Once, when the whole scene is there.</summary>
    public void SetUp()
    {
        parts = [BlueprintController, BlueprintChoosePart];
        SetUpGrids();
        SetUpEntities();
        SetUpCamera();
        SetUpUI();
        SetUpHeldItem();
        Progress = new LevelProgressDisplay(this);
        GetUIPreset().SetProgressBarVisible(false);
        HideTooltip();
        SetUpDialogs();
        SetUpTalks();
        Tools = new LevelTools(this);
        GetUIPreset().OnArtifactPointerEnter += UI_OnArtifactPointerEnterCallback;
        GetUIPreset().OnArtifactPointerExit += UI_OnArtifactPointerExitCallback;
        SetUpBlueprints();
        foreach (var part in parts)
            part.Init(this);
        OptionsManager.OnOptionChangedBool += OnOptionChangedBoolCallback;
        OptionsManager.OnKeybindingChanged += OnKeybindingChangedCallback;
        OptionsManager.OnKeybindingsReset += OnKeybindingsResetCallback;
    }

    /// <summary>Ends the level. Its scene may go then.</summary>
    public void Dispose()
    {
        MusicVolume = 1;
        MusicTrackWeight = 0;
        if (level is not null)
        {
            foreach (var component in level.GetComponents())
                (component as ILumoLevelComponent)?.PostDispose();
            level.StopAllLoopSounds();
            level.Dispose();
        }
        LevelManager.SetLevelController(null);
        OptionsManager.OnOptionChangedBool -= OnOptionChangedBoolCallback;
        OptionsManager.OnKeybindingChanged -= OnKeybindingChangedCallback;
        OptionsManager.OnKeybindingsReset -= OnKeybindingsResetCallback;
    }

    private void SetUpUI()
    {
        ui!.OnExitLevelToNoteCalled += UI_OnExitLevelToNoteCallback;
        ui.OnStartGameCalled += StartGame;
        ui.SetMobile(Main.UseMobileLayout());
        var preset = GetUIPreset();
        preset.OnRaycastReceiverPointerInteraction += pointers.UI_OnRaycastReceiverPointerInteractionCallback;
        preset.OnMenuButtonClick += UI_OnMenuButtonClickCallback;
        preset.OnSpeedUpButtonClick += UI_OnSpeedUpButtonClickCallback;
        preset.HideMoney();
        preset.SetUIVisibleState(LevelUIPreset.VisibleState.Nothing);
    }

    private void SetUpBlueprints()
    {
        ui!.BlueprintChoose.SetViewLawnReturnBlockerActive(false);
        ui.Blueprints.SetConveyorMode(false);
        GetUIPreset().OnBlueprintPointerInteraction += pointers.UI_OnBlueprintPointerInteractionCallback;
    }
}
