/*
 * Passes texts, progress and switches on to the widgets at the screen's edge. The two progress
 * bars share one root: SetProgressBarVisible switches the root, SetProgressBarMode picks the bar
 * within it.
 */
using Lumo.View.Keybindings;

namespace Lumo.View.Levels;

// What stands at the edge of the screen: the stage, its waves, its speed, and advice.
public sealed partial class LevelUIPreset
{
    public void SetDifficulty(string difficulty) => difficultyText!.Text = difficulty;
    public void SetLevelName(string name) => levelNameText!.Text = name;

    public void SetSpeedUp(bool speedUp)
    {
        speedUpEnabledObject!.Active = speedUp;
        speedUpDisabledObject!.Active = !speedUp;
    }

    /// <summary>
    /// This label is optional, and a layout without it ignores the call.
    /// </summary>
    public void SetSpeedUpHotkeyText(string hotkey) => speedUpHotkeyText?.ShowKey(hotkey);

    public void SetProgressBarVisible(bool visible) => progressBarRoot!.Active = visible;

    /// <summary>
    /// Changes only which bar is active; values go to each bar through its own setters, whichever
    /// is shown.
    /// </summary>
    public void SetProgressBarMode(bool boss)
    {
        bossProgressBar!.Object.Active = boss;
        progressBar!.Object.Active = !boss;
    }

    public void SetLevelProgress(float progress) => progressBar!.SetProgress(progress);
    public void SetBannerProgresses(float[] progresses) => progressBar!.SetBannerProgresses(progresses);
    public void SetBossProgressTemplate(ProgressBarTemplateViewData template) => bossProgressBar!.UpdateTemplate(template);
    public void SetBossProgress(float progress) => bossProgressBar!.SetProgress(progress);
    public void SetBossProgressText(string text) => bossProgressBar!.SetProgressText(text);

    public void ShowAdvice(string advice)
    {
        // The object stays on until HideAdvice; a second call just replaces the text.
        adviceObject!.Active = true;
        adviceText!.Text = advice;
    }

    public void HideAdvice() => adviceObject!.Active = false;
}
