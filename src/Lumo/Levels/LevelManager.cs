using Lumo.Platform.Scenes;

namespace Lumo.Levels;

/// <summary>Leads into levels and out of them. There is one at a time, in a scene of its own beside the main one.</summary>
public sealed partial class LevelManager : GameComponent, IGlobalLevel
{
    private const string SCENE = "level";

    /// <summary>Units of the lawn for each unit of the scene.</summary>
    public float transToLawnScale = 100;

    private LevelController? controller;

    public SceneLoadingManager Scene => Main.SceneManager;
    public float LawnToTransScale => 1 / transToLawnScale;
    public float TransToLawnScale => transToLawnScale;

    /// <summary>Loads the scene afresh. One that is there already stays until then.</summary>
    public async Task GotoLevelSceneAsync()
    {
        var scene = await Scene.LoadSceneAsync(SCENE);
        if (scene.GetInChildren<LevelController>(true) is { } found)
        {
            SetLevelController(found);
            found.SetUp();
            found.SetActive(false);
        }
        if (Scene.GetSceneInstance(SCENE) is { } oldest && oldest != scene)
            await Scene.UnloadSceneAsync(oldest);
    }

    /// <summary>Enters a stage: where it was left, or else at its beginning. Of two that were asked for at once, it is the first.</summary>
    public void InitLevel(NamespaceID areaId, NamespaceID stageId, float introDelay = 0, LevelExitTarget exitTarget = LevelExitTarget.MapOrMainmenu)
    {
        if (!controller.Exists() || controller.HasEngine())
            return;
        Main.SaveManager.SaveToFile();
        controller.SetStartStage(areaId, stageId);
        if (HasLevelState(stageId))
            LoadLevel(areaId, stageId);
        else
        {
            controller.InitLevel(Main.Game, areaId, stageId, 0);
            controller.StartLevelIntro(introDelay);
        }
        controller.SetExitTarget(exitTarget);
        // The first save of all takes several times as long as the others. In the midst of a battle that would be seen.
        if (controller.Phase != LevelPhase.Empty)
            _ = controller.SaveGame();
    }

    public async Task ExitLevelSceneAsync()
    {
        if (!Scene.IsSceneLoaded(SCENE))
            return;
        await Scene.UnloadSceneAsync(SCENE);
        SetLevelController(null);
    }

    public LevelEngine? GetLevel() => controller.Exists() && controller.HasEngine() ? controller.GetEngine() : null;

    public LevelController? GetLevelController() => controller;

    /// <summary>Whose level the game's beat moves from now on.</summary>
    public void SetLevelController(LevelController? value)
    {
        Main.GameUpdater.Level = controller = value;
        unsaved = null;
    }

    /// <summary>Where a point of the lawn lies in the scene.</summary>
    public Vector3 LawnToTrans(Vector3 position) => controller.Exists() ? controller.LawnToTrans(position) : LawnToTransDistance(position);
    public Vector3 TransToLawn(Vector3 position) => controller.Exists() ? controller.TransToLawn(position) : TransToLawnDistance(position);

    // The lawn is seen from above and in front: what is farther away or higher lies higher on the screen.
    public Vector3 LawnToTransDistance(Vector3 distance) => new Vector3(distance.X, distance.Y + distance.Z, distance.Z) * LawnToTransScale;
    public Vector3 TransToLawnDistance(Vector3 distance) => new Vector3(distance.X, distance.Y - distance.Z, distance.Z) * TransToLawnScale;

    public bool GetHPBarUnlocked() => Main.SaveManager.IsHPBarUnlocked() || Main.DebugManager.CanUseDebugFeatures();
}
