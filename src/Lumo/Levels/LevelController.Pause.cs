using System.Collections;

namespace Lumo.Levels;

public sealed partial class LevelController
{
    /// <summary>Pauses of the rules outrank those of the player, and so do the buttons of the level's dialogs.</summary>
    private const int DIALOG_PAUSE_LEVEL = 100;

    private bool isPaused;
    private int pauseLevel;
    private bool hasFocus = true;

    public bool IsGamePaused() => isPaused;

    /// <param name="value">Who wants to end the pause must want it at least as much.</param>
    public void PauseGame(int value = 0)
    {
        if (isPaused)
        {
            pauseLevel = Math.Max(pauseLevel, value);
            return;
        }
        pauseLevel = value;
        isPaused = true;
        Music.Pause();
        level.Triggers.RunCallback(LogicLevelCallbacks.POST_PAUSE, new(level));
    }

    /// <summary>False when something keeps the level paused, or it is not.</summary>
    public bool ResumeGame(int value = 0)
    {
        if (!isPaused || value < pauseLevel || Scene.HasDialog())
            return false;
        pauseLevel = 0;
        isPaused = false;
        Music.Resume();
        CloseDialogs();
        levelLoaded = false;
        level.Triggers.RunCallback(LogicLevelCallbacks.POST_RESUME, new(level));
        return true;
    }

    /// <summary>In the next frame, so that a click that ends the pause does nothing else.</summary>
    public void ResumeGameDelayed(int value = 0)
    {
        Run(Resume());

        IEnumerator Resume()
        {
            yield return null;
            ResumeGame(value);
        }
    }

    /// <summary>Pauses for players who look elsewhere, if they want that.</summary>
    public void UpdateFocusLost(bool focus)
    {
        if (IsInputDisabled() || !IsGameRunning() || focus || !Global.Options.GetPauseOnFocusLost() || IsPauseDisabled())
            return;
        PauseGame();
        ShowPausedDialog();
    }

    protected override void OnFrame(float deltaTime)
    {
        if (Main.InputManager.Devices.HasFocus == hasFocus)
            return;
        hasFocus = !hasFocus;
        UpdateFocusLost(hasFocus);
    }

    private void UI_OnMenuButtonClickCallback()
    {
        if (IsGameRunning())
        {
            if (IsPauseDisabled())
                return;
            PauseGame();
            level.PlaySound(LogicSoundID.pause);
        }
        ShowOptionsDialog();
    }

    private void UI_OnSpeedUpButtonClickCallback() => SwitchSpeedUp();
}
