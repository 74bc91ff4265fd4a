/*
 * Shows and hides the dialogs that lie over a level and passes their clicks on as events of
 * LevelUI. A dialog comes as a pair: a scene object that is switched on and off, and a component
 * that takes the contents and reports the clicks. OnCreate does the wiring, and also joins the
 * start of the game from both layouts into one event.
 */
using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.View.Dialogs.Options;

namespace Lumo.View.Levels;

public sealed partial class LevelUI
{
    public SceneObject? pauseDialogObj;
    public PauseDialog? pauseDialog;
    public SceneObject? gameOverDialogObj;
    public GameOverDialog? gameOverDialog;
    public SceneObject? optionsDialogObj;
    public OptionsDialog? optionsDialog;
    public SceneObject? levelLoadedDialogObj;
    public LevelLoadedDialog? levelLoadedDialog;
    public SceneObject? levelErrorLoadingDialogObj;
    public LevelErrorLoadingDialog? levelErrorLoadingDialog;

    public event Action? OnPauseDialogResumeClicked;
    public event Action? OnGameOverRetryButtonClicked;
    public event Action? OnGameOverBackButtonClicked;
    public event Action<LevelLoadedDialog.ButtonType>? OnLevelLoadedDialogButtonClicked;

    /// <inheritdoc cref="LevelErrorLoadingDialog.OnButtonClicked"/>
    public event Action<bool>? OnLevelErrorLoadingDialogButtonClicked;

    /// <summary>
    /// Handed out whole, because its events are not passed on here as those of the other dialogs
    /// are.
    /// </summary>
    public OptionsDialog OptionsDialog => optionsDialog!;

    public void SetPauseDialogActive(bool active)
    {
        pauseDialogObj!.Active = active;
        // Runs on showing and on hiding, so a dialog that was moved does not come back at its old
        // place.
        ResetPauseDialogPosition();
    }

    /// <summary>
    /// An object without a Box is left where it is.
    /// </summary>
    public void ResetPauseDialogPosition() => pauseDialogObj!.Get<Box>()?.Position = Vector2.Zero;
    public void SetPauseDialogImage(Sprite? sprite) => pauseDialog!.SetPausedImage(sprite);

    public void SetGameOverDialogActive(bool active) => gameOverDialogObj!.Active = active;
    public void SetGameOverDialogMessage(string message) => gameOverDialog!.SetMessage(message);
    public void SetGameOverDialogInteractable(bool interactable) => gameOverDialog!.SetInteractable(interactable);

    public void SetOptionsDialogActive(bool active)
    {
        optionsDialogObj!.Active = active;
        ResetOptionsDialogPosition();
    }

    public void ResetOptionsDialogPosition() => optionsDialogObj!.Get<Box>()?.Position = Vector2.Zero;

    public void SetLevelLoadedDialogVisible(bool visible) => levelLoadedDialogObj!.Active = visible;

    public void SetLevelErrorLoadingDialogVisible(bool visible) => levelErrorLoadingDialogObj!.Active = visible;
    public void SetLevelErrorLoadingDialogDesc(string description) => levelErrorLoadingDialog!.SetDescription(description);
    /// <summary>
    /// True puts the retry button in place of the restart button. Both report true, so whoever
    /// listens must know by other means which of them was shown.
    /// </summary>
    public void SetLevelErrorLoadingDialogRetrying(bool canRetry) => levelErrorLoadingDialog!.SetRetrying(canRetry);
    public void SetLevelErrorLoadingDialogInteractable(bool interactable) => levelErrorLoadingDialog!.SetInteractable(interactable);

    protected override void OnCreate()
    {
        // The lambdas read the event at the time of the click, so those who subscribe after
        // OnCreate are heard too.
        pauseDialog!.OnResumeClicked += () => OnPauseDialogResumeClicked?.Invoke();
        gameOverDialog!.OnRetryButtonClicked += () => OnGameOverRetryButtonClicked?.Invoke();
        gameOverDialog.OnBackButtonClicked += () => OnGameOverBackButtonClicked?.Invoke();
        levelLoadedDialog!.OnButtonClicked += type => OnLevelLoadedDialogButtonClicked?.Invoke(type);
        levelErrorLoadingDialog!.OnButtonClicked += restart => OnLevelErrorLoadingDialogButtonClicked?.Invoke(restart);
        // Both layouts are wired, whichever one SetMobile picks, so this event does not depend on
        // which of the two methods runs first.
        standaloneUI!.OnStartGameCalled += () => OnStartGameCalled?.Invoke();
        mobileUI!.OnStartGameCalled += () => OnStartGameCalled?.Invoke();
    }
}
