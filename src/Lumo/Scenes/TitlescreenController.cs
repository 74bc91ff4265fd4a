using Lumo.View.TitleScreen;

namespace Lumo.Scenes;

/// <summary>Shows how far the game is loaded, then lets the player in.</summary>
public sealed class TitlescreenController : ScenePage
{
    public const string VERSION_TEXT = "版本{0}";
    public const string CLICK_TO_START = "点击以开始！";

    private float progress;
    private float targetProgress;

    public TitlescreenUI ui = null!;

    public override void Display()
    {
        base.Display();
        ui.SetVersionText(Main.LanguageManager.GetText(VERSION_TEXT, Main.Program.Version));
    }

    protected override void OnCreate()
    {
        ui.OnButtonClick += OnButtonClickCallback;
        ui.OnLanguageDialogConfirmed += OnLanguageDialogConfirmedCallback;
    }

    protected override void OnFrame(float deltaTime)
    {
        if (Main.GetLoadPipeline() is { } pipeline)
        {
            targetProgress = pipeline.GetProgress();
            ui.SetLoadingText(Main.LanguageManager.GetText(pipeline.GetCurrentTaskName()));
            ui.SetButtonInteractable(pipeline.IsFinished());
        }
        else
        {
            targetProgress = 1;
            ui.SetLoadingText(Main.LanguageManager.GetText(CLICK_TO_START));
            ui.SetButtonInteractable(true);
        }
        progress = progress * 0.5f + targetProgress * 0.5f;
        ui.SetLoadingProgress(progress);
    }

    private void OnButtonClickCallback()
    {
        if (Main.OptionsManager.IsLanguageInitialized())
        {
            Main.Scene.DisplayMainmenu();
            return;
        }
        var codes = Main.LanguageManager.GetAllLanguageCodes();
        ui.ShowLanguageDialog([.. codes.Select(Main.LanguageManager.GetLanguageName)], Array.IndexOf(codes, Main.LanguageManager.GetEnvironmentLanguage()));
    }

    private void OnLanguageDialogConfirmedCallback(int index)
    {
        ui.HideLanguageDialog();
        Main.OptionsManager.SetLanguage(Main.LanguageManager.GetAllLanguageCodes()[index]);
        Main.OptionsManager.SaveOptions();
        Main.Scene.DisplayMainmenu();
    }
}
