/*
 * Brings a level to its end, whether it is lost, won or stopped between rounds. The ways to lose
 * all store the message, call SetGameOver and come to the game over dialog, two of them by way of
 * a routine and one directly. A victory is recorded first, then the outro talk is awaited, and
 * only then does the exit transition start. Both a loss and a victory remove the saved level
 * state, so neither can be taken up again.
 */
using System.Collections;
using Lumo.Platform.Routines;

namespace Lumo.Levels;

// Won, lost or only interrupted.
public sealed partial class LevelController
{
    public const string DEATH_MESSAGE_WITH_ROUNDS = "{0}\n{1}";

    private const string DEATH_CONTEXT = "death_message";
    private const string NEW_ARTIFACT = "新制品：{0}";
    private const int ADVICE_TIME = 150;

    /// <summary>
    /// Kept beside the killer entity because the death message needs only the definition's ID.
    /// </summary>
    private NamespaceID? killerID;
    private string? deathMessage;

    /// <summary>Lost to an enemy, who then walks into the house.</summary>
    /// <param name="killer">Whoever it is.</param>
    /// <param name="advice">What would have helped.</param>
    public void GameOver(Entity? killer, string? advice = null)
    {
        // Must be stored before the routine runs, as GetGameOverMessage reads it only when the
        // dialog opens.
        deathMessage = advice;
        if (killer is not null)
        {
            killerID = killer.Definition.GetID();
            Entities.SetKiller(killer);
        }
        SetGameOver();
        Run(GameOverByEnemyTransition());
    }

    /// <summary>
    /// No killer is recorded here, so the dialog shows the message without a line about an enemy.
    /// </summary>
    public void GameOver(string? message)
    {
        deathMessage = message;
        SetGameOver();
        Run(GameOverNoEnemyTransition());
    }

    public void GameOverInstantly(string? message)
    {
        deathMessage = message;
        SetGameOver();
        // There is no routine to stop the music in this case, so it is done here.
        Main.MusicManager.Stop();
        Dialogs.ShowGameOverDialog(GetGameOverMessage());
    }

    /// <summary>
    /// Shared by all ways to lose. It changes the phase and clears what the player was holding or
    /// pointing at, but opens no dialog; that is up to the caller.
    /// </summary>
    public void SetGameOver()
    {
        Phase = LevelPhase.Lost;
        level.PlaySound(LogicSoundID.loseMusic);
        level.HideAdvice();
        level.HideHintArrow();
        // It would float over the lost lawn.
        level.ResetHeldItem();
        Scenery.GetAreaModel()?.SetProperty("GameOver", true);
        Pointers.LeaveGrid();
        GetUIPreset().SetUIVisibleState(LevelUIPreset.VisibleState.Nothing);
        RemoveLevelState();
    }

    /// <summary>Between the rounds of a stage, which begins the level again when it likes.</summary>
    public void StopLevel()
    {
        level.ResetHeldItem();
        // Energy and money on their way are held back from the shown amounts, so they are settled
        // before the level stands still.
        level.ClearEnergyDelayedEntities();
        level.ClearDelayedMoney();
        Pointers.LeaveGrid();
        GetUIPreset().SetUIVisibleState(LevelUIPreset.VisibleState.Nothing);
        SetGameStarted(false);
        // Whoever has finished a lesson does not find himself in the middle of it again.
        if (level.CurrentFlag < 1)
            RemoveLevelState();
        // Comes before the callback, so whatever begins the next round from there does so with the
        // file already written.
        Main.SaveManager.SaveToFile();
        level.Triggers.RunCallback(LogicLevelCallbacks.POST_LEVEL_STOP, new(level));
    }

    /// <summary>
    /// A type other than these three ends nothing. The killer is passed on only for the first.
    /// </summary>
    private void OnGameOverCallback(int type, Entity? killer, string? message)
    {
        switch (type)
        {
            case GameOverTypes.ENEMY:
                GameOver(killer, message);
                break;
            case GameOverTypes.NO_ENEMY:
                GameOver(message);
                break;
            case GameOverTypes.INSTANT:
                GameOverInstantly(message);
                break;
        }
    }

    private void OnClearCallback() => Unawaited.Do(async () =>
    {
        Phase = LevelPhase.Won;
        // Taken before the unlock, since the comparison below finds new artifacts as those missing
        // from this list. If there are several, only the first is announced.
        var artifacts = Main.SaveManager.GetUnlockedArtifacts();
        Main.SaveManager.Unlock(LogicUnlockID.GetLevelClearUnlock(level.StageID));
        // Some come with a day, and nobody sees them fall.
        if (Main.SaveManager.GetUnlockedArtifacts().Except(artifacts).FirstOrDefault() is { } news)
            level.ShowAdvice(LogicStrings.CONTEXT_ADVICE, NEW_ARTIFACT, 0, ADVICE_TIME, Main.ResourceManager.GetArtifactName(news));
        Main.SaveManager.AddLevelDifficultyRecord(level.StageID, level.Difficulty);
        Talks.SetMapDialog();
        if (GetLetter() is { } letter)
            Main.SaveManager.Unlock(LogicUnlockID.GetUnreadNoteUnlock(letter));
        // The exit waits until the talk is over. If there was one, the player has had time already
        // and leaves at once; otherwise three seconds pass.
        var hasTalked = await Talks.StartLevelOutroDialog();
        StartExitLevelTransition(hasTalked ? 0 : 3);
    });

    // When all is counted that the victory brings.
    private void SaveVictory()
    {
        Main.SaveManager.SaveToFile();
        // Not before the victory is safe.
        RemoveLevelState();
    }

    /// <summary>
    /// Apart from the camera's way, 5.5 seconds pass before the scream: 1, then 3, then three hits
    /// of half a second each.
    /// </summary>
    private IEnumerator GameOverByEnemyTransition()
    {
        Main.MusicManager.Stop();
        yield return new WaitSeconds(1);
        yield return CameraRig.MoveCameraToHouse();
        yield return new WaitSeconds(3);
        for (var i = 0; i < 3; i++)
        {
            level.PlaySound(LogicSoundID.hit);
            yield return new WaitSeconds(0.5f);
        }
        yield return ShowYouDied(true);
    }

    private IEnumerator GameOverNoEnemyTransition()
    {
        Main.MusicManager.Stop();
        yield return ShowYouDied(false);
    }

    /// <summary>
    /// The last part of both routines. The dialog comes four seconds after the scream, so that the
    /// picture is seen first.
    /// </summary>
    private IEnumerator ShowYouDied(bool enemyInside)
    {
        level.PlaySound(LogicSoundID.scream);
        ui!.ShowYouDied(enemyInside);
        yield return new WaitSeconds(4);
        Dialogs.ShowGameOverDialog(GetGameOverMessage());
    }

    private string GetGameOverMessage()
    {
        var message = Main.LanguageManager._p(DEATH_CONTEXT, deathMessage ?? string.Empty);
        // The killer's line goes first. TrimEnd takes away the line break when no message follows
        // it.
        if (killerID is not null)
            message = $"{Main.ResourceManager.GetEntityDeathMessage(killerID)}\n{message}".TrimEnd();
        if (!level.IsEndless())
            return message;
        // The flag count is given twice, once to choose the plural form and once to be put into
        // the text.
        var rounds = Main.LanguageManager._pn(DEATH_CONTEXT, LogicStrings.DEATH_MESSAGE_ENDLESS, level.CurrentFlag, level.CurrentFlag);
        return Main.LanguageManager._p(DEATH_CONTEXT, DEATH_MESSAGE_WITH_ROUNDS, message, rounds);
    }
}
