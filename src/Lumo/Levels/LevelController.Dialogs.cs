/*
 * Opens and closes the dialogs of the level and carries out what the player answers in them.
 * SetUpDialogs ties the buttons to their answers and hides everything; after that the Show methods
 * bring up one dialog at a time. Answers lead either back into the game through ResumeGameDelayed,
 * or out of it through RestartLevel and ExitLevel, which run as tasks that no handler waits for.
 */
using Lumo.Options.Dialogs;

namespace Lumo.Levels;

public sealed partial class LevelController
{
    public const string DIALOG_DESC_RESTART = "确认要重新开始关卡吗？\n本关的进度都将丢失。";
    public const string DIALOG_TITLE_RESTART = "重新开始";

    /// <summary>One of them is shown in each pause.</summary>
    public List<Sprite> pauseImages = [];

    public OptionsDialogController? optionsDialogController;

    /// <summary>The level was restored, and its player has not answered yet.</summary>
    private bool levelLoaded;

    /// <summary>
    /// Saying no completes at once and changes nothing, so whichever dialog lies beneath is still
    /// there to be answered.
    /// </summary>
    public void ShowRestartConfirmDialog() => Scene.ShowDialogSelectTask(
        Localization._(DIALOG_TITLE_RESTART), Localization._(DIALOG_DESC_RESTART), yes => yes ? RestartLevel() : Task.CompletedTask);

    public void ShowPausedDialog()
    {
        ui!.SetPauseDialogActive(true);
        // Without any images the dialog still opens, and its picture is left as it was.
        if (pauseImages.Count > 0)
            ui.SetPauseDialogImage(Main.GetFinalSprite(pauseImages[rng.Next(pauseImages.Count)]));
    }

    public void ShowOptionsDialog()
    {
        ui!.SetOptionsDialogActive(true);
        // The options are given the running level, so this needs an engine to be present.
        optionsDialogController!.Open(new OptionContextLevel(level));
    }

    public void ShowGameOverDialog()
    {
        // The text is put together at this moment, so the killer and the death message must have
        // been set before.
        ui!.SetGameOverDialogMessage(GetGameOverMessage());
        ui.SetGameOverDialogActive(true);
    }

    public void ShowLevelLoadedDialog() => ui!.SetLevelLoadedDialogVisible(true);

    public void ShowLevelErrorLoadingDialog(Exception exception) =>
        ShowLevelErrorLoadingDialog(Localization._(ERROR_LOAD_LEVEL_EXCEPTION, exception.Message));

    public void ShowLevelErrorLoadingDialog(string description)
    {
        ui!.SetLevelErrorLoadingDialogVisible(true);
        ui.SetLevelErrorLoadingDialogDesc(description);
    }

    /// <summary>
    /// To be called once: the handlers are added and not replaced, so a second call would make each
    /// click act twice.
    /// </summary>
    private void SetUpDialogs()
    {
        ui!.OnPauseDialogResumeClicked += () => ResumeGameDelayed(DIALOG_PAUSE_LEVEL);
        ui.OnLevelLoadedDialogButtonClicked += UI_OnLevelLoadedDialogButtonClickedCallback;
        ui.OnLevelErrorLoadingDialogButtonClicked += AnswerLoadingError;
        ui.OnGameOverRetryButtonClicked += () =>
        {
            // Restarting takes a while, and a second click in that time would start it again.
            ui.SetGameOverDialogInteractable(false);
            Unawaited.Do(RestartLevel);
        };
        ui.OnGameOverBackButtonClicked += () => Unawaited.Do(ExitLevel);
        optionsDialogController!.OnClose += UI_OnOptionsMenuCloseCallback;
        ui.SetPauseDialogActive(false);
        ui.SetOptionsDialogActive(false);
        ui.SetGameOverDialogActive(false);
        ui.SetLevelLoadedDialogVisible(false);
        ui.SetLevelErrorLoadingDialogVisible(false);
    }

    private bool IsOptionsDialogOpen() => optionsDialogController!.IsOpen();

    /// <summary>
    /// A level under way is resumed, which is left to ResumeGameDelayed. Before the start there is
    /// nothing to resume, and the dialog is only hidden.
    /// </summary>
    private void UI_OnOptionsMenuCloseCallback(bool needsReload)
    {
        if (IsGameStarted())
            ResumeGameDelayed(DIALOG_PAUSE_LEVEL);
        else
            ui!.SetOptionsDialogActive(false);
    }

    /// <summary>
    /// Leaves the dialogs for a lost game and for a loading error as they are.
    /// </summary>
    private void CloseDialogs()
    {
        optionsDialogController!.Close();
        ui!.SetPauseDialogActive(false);
        ui.SetOptionsDialogActive(false);
        ui.SetLevelLoadedDialogVisible(false);
    }

    /// <summary>
    /// Only resuming hides the dialog and clears levelLoaded. Restart asks once more first, and if
    /// the player declines, this dialog still waits for its answer.
    /// </summary>
    private void UI_OnLevelLoadedDialogButtonClickedCallback(LevelLoadedDialog.ButtonType button)
    {
        switch (button)
        {
            case LevelLoadedDialog.ButtonType.Resume:
                ResumeGameDelayed(DIALOG_PAUSE_LEVEL);
                ui!.SetLevelLoadedDialogVisible(false);
                levelLoaded = false;
                break;
            case LevelLoadedDialog.ButtonType.Restart:
                ShowRestartConfirmDialog();
                break;
            case LevelLoadedDialog.ButtonType.Exit:
                Unawaited.Do(ExitLevel);
                break;
        }
    }

    private void AnswerLoadingError(bool restart)
    {
        // Locked before the task starts, so that restarting and leaving cannot both be chosen.
        ui!.SetLevelErrorLoadingDialogInteractable(false);
        Unawaited.Do(restart ? RestartLevel : ExitLevel);
    }
}
