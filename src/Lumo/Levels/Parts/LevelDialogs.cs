using Lumo.Options.Dialogs;

namespace Lumo.Levels.Parts;

/// <summary>What the level asks its player.</summary>
public sealed class LevelDialogs : LevelControllerPart
{
    public const string DIALOG_DESC_RESTART = "确认要重新开始关卡吗？\n本关的进度都将丢失。";

    private const string TRY_AGAIN = "再试一次";
    private const string GO_ON_WITHOUT_SAVING = "不保存并继续";

    /// <summary>Pauses of the rules outrank those of the player, and so do the buttons of the level's dialogs.</summary>
    private const int PAUSE_LEVEL = 100;

    /// <summary>One of them is shown in each pause.</summary>
    public List<Sprite> pauseImages = [];

    public OptionsDialogController? optionsDialogController;

    /// <summary>The level was restored, and its player has not answered yet.</summary>
    private bool levelLoaded;

    /// <summary>Nothing is wrong with the level that could not be restored.</summary>
    private bool canLoadAgain;

    public override void Init(LevelController controller)
    {
        base.Init(controller);
        UI.OnPauseDialogResumeClicked += () => controller.ResumeGameDelayed(PAUSE_LEVEL);
        UI.OnLevelLoadedDialogButtonClicked += UI_OnLevelLoadedDialogButtonClickedCallback;
        UI.OnLevelErrorLoadingDialogButtonClicked += AnswerLoadingError;
        UI.OnGameOverRetryButtonClicked += () =>
        {
            UI.SetGameOverDialogInteractable(false);
            Unawaited.Do(controller.RestartLevel);
        };
        UI.OnGameOverBackButtonClicked += () => Unawaited.Do(controller.ExitLevel);
        optionsDialogController!.OnClose += UI_OnOptionsMenuCloseCallback;
        UI.SetPauseDialogActive(false);
        UI.SetOptionsDialogActive(false);
        UI.SetGameOverDialogActive(false);
        UI.SetLevelLoadedDialogVisible(false);
        UI.SetLevelErrorLoadingDialogVisible(false);
    }

    public void ShowRestartConfirmDialog() => Main.Scene.ShowDialogSelectTask(
        Main.LanguageManager._(LogicStrings.RESTART), Main.LanguageManager._(DIALOG_DESC_RESTART), yes => yes ? Controller.RestartLevel() : Task.CompletedTask);

    public void ShowPausedDialog()
    {
        UI.SetPauseDialogActive(true);
        if (pauseImages.Count > 0)
            UI.SetPauseDialogImage(Main.GetFinalSprite(pauseImages[Controller.RNG.Next(pauseImages.Count)]));
    }

    public void ShowOptionsDialog()
    {
        UI.SetOptionsDialogActive(true);
        optionsDialogController!.Open(new OptionContextLevel(Level));
    }

    public void ShowGameOverDialog(string message)
    {
        UI.SetGameOverDialogMessage(message);
        UI.SetGameOverDialogActive(true);
    }

    public void ShowLevelLoadedDialog()
    {
        UI.SetLevelLoadedDialogVisible(true);
        levelLoaded = true;
    }

    /// <param name="description">What is wrong.</param>
    /// <param name="isInUse">Whether another program has the level's file open. Then it is not given up.</param>
    public void ShowLevelErrorLoadingDialog(string description, bool isInUse = false)
    {
        canLoadAgain = isInUse;
        UI.SetLevelErrorLoadingDialogVisible(true);
        UI.SetLevelErrorLoadingDialogRetrying(isInUse);
        UI.SetLevelErrorLoadingDialogDesc(description);
    }

    /// <summary>The level goes on when it is saved after all, or its player does without.</summary>
    public void ShowSavingFailedDialog(string problem)
    {
        Controller.PauseGame();
        string[] answers = [Main.LanguageManager._(TRY_AGAIN), Main.LanguageManager._(GO_ON_WITHOUT_SAVING)];
        Level.ShowDialog(Main.LanguageManager._(LogicStrings.ERROR), Main.LanguageManager._(MainManager.SAVING_FAILED, problem), answers, answer =>
        {
            if (answer == 0 && Main.LevelManager.TrySaveLevel() is { } still)
                ShowSavingFailedDialog(still);
            else
                Controller.ResumeGameDelayed();
        });
    }

    public bool IsAskedAfterLoading() => levelLoaded;
    public bool IsOptionsDialogOpen() => optionsDialogController!.IsOpen();

    /// <summary>The level goes on, whatever was asked.</summary>
    public void CloseDialogs()
    {
        optionsDialogController!.Close();
        UI.SetPauseDialogActive(false);
        UI.SetOptionsDialogActive(false);
        UI.SetLevelLoadedDialogVisible(false);
        levelLoaded = false;
    }

    private void UI_OnOptionsMenuCloseCallback(bool needsReload)
    {
        if (Controller.IsGameStarted())
            Controller.ResumeGameDelayed(PAUSE_LEVEL);
        else
            UI.SetOptionsDialogActive(false);
    }

    private void UI_OnLevelLoadedDialogButtonClickedCallback(LevelLoadedDialog.ButtonType button)
    {
        switch (button)
        {
            case LevelLoadedDialog.ButtonType.Resume:
                Controller.ResumeGameDelayed(PAUSE_LEVEL);
                UI.SetLevelLoadedDialogVisible(false);
                levelLoaded = false;
                break;
            case LevelLoadedDialog.ButtonType.Restart:
                ShowRestartConfirmDialog();
                break;
            case LevelLoadedDialog.ButtonType.Exit:
                Unawaited.Do(Controller.ExitLevel);
                break;
        }
    }

    private void AnswerLoadingError(bool stays)
    {
        UI.SetLevelErrorLoadingDialogInteractable(false);
        Unawaited.Do(!stays ? Controller.ExitLevel : canLoadAgain ? Controller.ReloadLevel : Controller.RestartLevel);
    }
}
