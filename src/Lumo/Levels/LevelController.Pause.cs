using System.Collections;

namespace Lumo.Levels;

public sealed partial class LevelController
{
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
        Main.MusicManager.Pause();
        level.Triggers.RunCallback(LogicLevelCallbacks.POST_PAUSE, new(level));
    }

    /// <summary>False when something keeps the level paused, or it is not.</summary>
    public bool ResumeGame(int value = 0)
    {
        if (!isPaused || value < pauseLevel || Main.Scene.HasDialog())
            return false;
        pauseLevel = 0;
        isPaused = false;
        Main.MusicManager.Resume();
        Dialogs.CloseDialogs();
        level.Triggers.RunCallback(LogicLevelCallbacks.POST_RESUME, new(level));
        return true;
    }

    /// <summary>In the next frame, so that a click that ends the pause does nothing else, and not before the player has read what he is told.</summary>
    public void ResumeGameDelayed(int value = 0)
    {
        Run(Resume());

        IEnumerator Resume()
        {
            do
                yield return null;
            while (Main.Scene.HasDialog());
            ResumeGame(value);
        }
    }

    /// <summary>Pauses for players who look elsewhere, if they want that.</summary>
    public void UpdateFocusLost(bool focus)
    {
        if (!focus && Main.OptionsManager.GetPauseOnFocusLost())
            PauseForPlayer();
    }

    // He goes on when he likes.
    private void PauseForPlayer()
    {
        if (IsInputDisabled() || !IsGameRunning() || IsPauseDisabled())
            return;
        PauseGame();
        Dialogs.ShowPausedDialog();
    }

    protected override void OnFrame(float deltaTime)
    {
        // Nobody fights on behind what he has to read. While a boss comes in there is no pause, so this waits for it.
        if (Main.Scene.HasDialog())
            PauseForPlayer();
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
        Dialogs.ShowOptionsDialog();
    }

    private void UI_OnSpeedUpButtonClickCallback() => SwitchSpeedUp();
}
