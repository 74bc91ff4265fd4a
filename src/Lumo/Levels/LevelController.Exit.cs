using System.Collections;
using Lumo.Platform.Routines;

namespace Lumo.Levels;

// Out of the level, or into it once more.
public sealed partial class LevelController
{
    private const string CONTINUE = "继续";

    private LevelExitTarget exitTarget;
    private NamespaceID? exitTargetNoteID;

    public void SetExitTarget(LevelExitTarget target) => exitTarget = target;

    public async Task ExitLevel()
    {
        switch (exitTarget)
        {
            case LevelExitTarget.Minigame:
                Scene.DisplayArcade(Scene.DisplayMainmenu);
                Scene.DisplayArcadeMinigames();
                break;
            case LevelExitTarget.Puzzle:
                Scene.DisplayArcade(Scene.DisplayMainmenu);
                Scene.DisplayArcadePuzzles();
                break;
            default:
                Scene.GotoMapOrMainmenu();
                break;
        }
        await ExitScene();
    }

    public async Task ExitLevelToNote(NamespaceID noteID)
    {
        Sounds.Play2D(LogicSoundID.paper);
        Scene.DisplayNote(noteID, Localization._(CONTINUE));
        await ExitScene();
    }

    public async Task ExitScene()
    {
        SetActive(false);
        Saves.SaveToFile();
        Dispose();
        await LevelManager.ExitLevelSceneAsync();
        Main.GraphicsManager.ResetLighting();
    }

    public void StartExitLevelTransition(float delay)
    {
        if (level.GetEndNoteID() is { } note && NamespaceID.IsValid(note) && !level.IsRerun)
            Run(ExitToNoteTransition(delay, note));
        else
            Run(ExitTransition(delay));
    }

    /// <summary>From the beginning.</summary>
    public Task RestartLevel()
    {
        RemoveLevelState();
        return ReloadLevel();
    }

    /// <summary>From where it was saved, or else from the beginning.</summary>
    public async Task ReloadLevel()
    {
        Saves.SaveToFile();
        Dispose();
        var levels = LevelManager;
        await levels.GotoLevelSceneAsync();
        levels.GetLevelController()?.isTriedAgain = Phase != LevelPhase.Empty;
        levels.InitLevel(startAreaID, startStageID, 0, exitTarget);
    }

    public void RemoveLevelState() => LevelManager.RemoveLevelState(startStageID);

    private IEnumerator ExitTransition(float delay)
    {
        yield return new WaitSeconds(delay);
        Sounds.Play2D(LogicSoundID.travel);
        Scene.PortalFadeIn(() => Unawaited.Do(ExitThroughPortal));
    }

    private async Task ExitThroughPortal()
    {
        await ExitLevel();
        Scene.PortalFadeOut();
    }

    private IEnumerator ExitToNoteTransition(float delay, NamespaceID note)
    {
        yield return new WaitSeconds(delay);
        ui!.SetExitingToNote();
        exitTargetNoteID = note;
    }

    private void UI_OnExitLevelToNoteCallback() => Unawaited.Do(() => exitTargetNoteID is null ? ExitLevel() : ExitLevelToNote(exitTargetNoteID));
}
