using System.Collections;
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;
using Lumo.Platform.Widgets;
using Lumo.View.Dialogs;
using Lumo.View.Tooltips;
using Lumo.View.Widgets;

namespace Lumo.View.Scenes;

/// <summary>What lies over all pages.</summary>
public sealed class MainSceneUI : Component
{
    public Tooltip tooltip = null!;
    public CustomDialog dialog = null!;
    public Image blackscreenImage = null!;
    public ColorFader screenCoverFader = null!;
    public DebugConsoleIcon? debugConsoleIcon;

    private int questions;
    private double answersFrom;

    public event Action<DebugConsoleIcon>? OnDebugIconClick;

    /// <summary>Asks once more what nobody has answered yet, for whoever had to ask something else first.</summary>
    [NotAuthored]
    public Action? AskAgain { get; set; }

    public void ShowDialog(string title, string desc, string[] options, Action<int>? onSelect) =>
        ShowDialogTask(title, desc, options, null, onSelect);

    /// <param name="onSelect">The dialog stays, without answering, until this is done.</param>
    /// <param name="postSelect">Called when the dialog has closed.</param>
    public void ShowDialogTask(string title, string desc, string[] options, Func<int, Task>? onSelect, Action<int>? postSelect = null)
    {
        var question = ++questions;
        answersFrom = 0;
        AskAgain = null;
        dialog.Object.Active = true;
        dialog.SetDialog(title, desc, options, index => _ = Select(question, index, onSelect, postSelect));
        dialog.SetInteractable(true);
        dialog.ResetPosition();
    }

    /// <summary>Takes no answer for a moment: whoever was busy clicking has not read the question yet.</summary>
    public void HoldAnswers(float seconds) => Run(HoldAnswers(questions, seconds));

    /// <summary>Whoever clicks twice on what asked has not answered with the second click. Nothing shows that: nobody else is that quick.</summary>
    public void IgnoreSecondClick(float seconds) => answersFrom = Tree.RunTime + seconds;

    public bool HasDialog() => dialog.Object.Active;

    public void ShowTooltip() => tooltip.Show();
    public void HideTooltip() => tooltip.Hide();
    public void SetTooltipContent(TooltipContent content) => tooltip.SetContent(content);
    public void SetTooltipPosition(Vector2 pivot, Vector2 position) => tooltip.SetPosition(new(pivot, position));

    public void SetScreenCoverColor(Color value) => screenCoverFader.Value = value;
    public void FadeScreenCoverColor(Color target, float duration) => screenCoverFader.StartFade(target, duration);

    public void SetDebugIconActive(bool active) => debugConsoleIcon?.Object.Active = active;

    protected override void OnCreate()
    {
        screenCoverFader.OnValueChanged += color => (blackscreenImage.Color, blackscreenImage.IsTarget) = (color, color.A > 0);
        debugConsoleIcon?.OnClick += icon => OnDebugIconClick?.Invoke(icon);
    }

    private IEnumerator HoldAnswers(int question, float seconds)
    {
        dialog.SetInteractable(false);
        yield return new WaitSeconds(seconds);
        if (question == questions)
            dialog.SetInteractable(true);
    }

    private async Task Select(int question, int index, Func<int, Task>? onSelect, Action<int>? postSelect)
    {
        if (Tree.RunTime < answersFrom)
            return;
        AskAgain = null;
        if (onSelect is not null)
        {
            dialog.SetInteractable(false);
            try
            {
                await onSelect(index);
            }
            catch (Exception failure)
            {
                // A dialog that stays for ever would end the game.
                Log.LogException(failure);
            }
            dialog.SetInteractable(true);
        }
        // The work may have asked the next question.
        if (question == questions)
            dialog.Object.Active = false;
        postSelect?.Invoke(index);
    }
}
