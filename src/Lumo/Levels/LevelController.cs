namespace Lumo.Levels;

/// <summary>
/// Owns one running level: makes its engine, drives it and the parts that show it, and leads from its start to its end. It lies on the root of
/// the level's scene; what it needs there, the scene names.
/// </summary>
public sealed partial class LevelController
    : GameComponent, ILevelController, ILevelUIController, ILevelTransitionController, ILevelViewOwner, IPlayedLevel, IDisposable
{
    public const int SelfFaction = 0;
    public const int EnemyFaction = 1;

    private static readonly QuadTreeParams quadTree = new() { size = new Rect(0, -500, 1600, 1600), maxObjects = 3, collapseObjects = 1, maxDepth = 6 };

    public LevelBlueprintController? blueprintController;
    public LevelBlueprintChooseController? blueprintChooseController;
    public LevelUI? ui;
    public LevelRaycaster? levelRaycaster;

    private readonly BuiltinCollisionSystem builtinCollisionSystem = new(quadTree);
    private ILevelControllerPart[] parts = [];

    // None until there is something to play.
    private LevelEngine level = null!;

    /// <summary>For the services that its level gets.</summary>
    public new MainManager Main => GameComponent.Main;
    public GlobalGame Game => Main.Game;

    /// <summary>Its own chance, which no rule sees.</summary>
    public RandomGenerator RNG { get; private set; } = null!;

    public LawnEntities Entities { get; private set; } = null!;
    public LawnGrids Grids { get; private set; } = null!;
    public LawnPointers Pointers { get; private set; } = null!;
    public LevelCameraRig CameraRig { get; private set; } = null!;
    public LevelLight Light { get; private set; } = null!;
    public LevelScenery Scenery { get; private set; } = null!;
    public LevelMusic Music { get; private set; } = null!;
    public LevelTalks Talks { get; private set; } = null!;
    public LevelDialogs Dialogs { get; private set; } = null!;
    public LevelHUD HUD { get; private set; } = null!;
    public LevelTools Tools { get; private set; } = null!;
    public LevelProgressDisplay Progress { get; private set; } = null!;
    public HeldItemDisplay HeldItem { get; private set; } = null!;
    public LevelBlueprintController BlueprintController => blueprintController!;
    public LevelBlueprintChooseController BlueprintChoosePart => blueprintChooseController!;
    public bool ChooseBlueprintsInteractable => BlueprintChoosePart.IsInteractable();

    /// <summary>The level itself. Before there is one, nobody may ask for it.</summary>
    public LevelEngine GetEngine() => level;
    public bool HasEngine() => level is not null;
    public ILevelUI GetUI() => ui!;
    public LevelUIPreset GetUIPreset() => ui!.GetUIPreset();
    public void SetActive(bool active) => Object.Active = active;
    public void ShowTooltip(ITooltipSource source) => Main.Scene.ShowTooltip(source);
    public void HideTooltip() => Main.Scene.HideTooltip();

    /// <summary>Once, when the whole scene is there.</summary>
    public void SetUp()
    {
        ui!.SetMobile(Main.UseMobileLayout());
        ui.OnStartGameCalled += StartGame;
        ui.OnExitLevelToNoteCalled += UI_OnExitLevelToNoteCallback;
        GetUIPreset().OnMenuButtonClick += UI_OnMenuButtonClickCallback;
        GetUIPreset().OnSpeedUpButtonClick += UI_OnSpeedUpButtonClickCallback;
        HideTooltip();
        // All that is on the screen. In this order they tick, move and are saved.
        parts =
        [
            Entities = Find<LawnEntities>(),
            HeldItem = Find<HeldItemDisplay>(),
            Tools = Find<LevelTools>(),
            Progress = Find<LevelProgressDisplay>(),
            HUD = Find<LevelHUD>(),
            Grids = Find<LawnGrids>(),
            Pointers = Find<LawnPointers>(),
            Find<LevelKeys>(),
            CameraRig = Find<LevelCameraRig>(),
            Light = Find<LevelLight>(),
            Scenery = Find<LevelScenery>(),
            Music = Find<LevelMusic>(),
            Talks = Find<LevelTalks>(),
            Dialogs = Find<LevelDialogs>(),
            Find<SponsorNames>(),
            BlueprintController,
            BlueprintChoosePart,
            Find<SeeThroughPanels>(),
            Find<PanelFlights>(),
            Find<EnemyCries>(),
        ];
        foreach (var part in parts)
            part.Init(this);
    }

    /// <summary>Ends the level. Its scene may go then.</summary>
    public void Dispose()
    {
        Music.MusicVolume = 1;
        Music.MusicTrackWeight = 0;
        if (level is not null)
        {
            foreach (var component in level.GetComponents())
                (component as ILumoLevelComponent)?.PostDispose();
            level.StopAllLoopSounds();
            level.Dispose();
        }
        Main.LevelManager.SetLevelController(null);
    }

    // The next level must not call this one, however the player left it.
    protected override void OnDestroy() => level?.Dispose();

    // The scene has those that it sets up.
    private T Find<T>() where T : LevelControllerPart, new() => Object.Get<T>() ?? Object.Add<T>();
}
