using Lumo.Platform.Scenes;
using Lumo.View.Dialogs.Options;

namespace Lumo.Options.Dialogs;

/// <summary>Fills the options dialog and does what the player wants of it. Each page that offers the dialog has one of its own.</summary>
public sealed partial class OptionsDialogController : GameComponent
{
    public OptionsDialog? ui;

    private IOptionContext? context;

    /// <summary>The dialog has closed; true when whoever opened it must show itself anew.</summary>
    public event Action<bool>? OnClose;

    private static LevelController? Level => Main.LevelManager.GetLevelController();

    public bool IsOpen() => context is not null;

    public void Open(IOptionContext value)
    {
        context = value;
        ui!.SetPage(OptionsDialog.Page.Main);
        UpdateMainPageWidgets();
        UpdateMoreOptionsPageWidgets();
    }

    public void Close()
    {
        if (context is null)
            return;
        var needsReload = context.NeedsReload();
        Keep(context);
        OnClose?.Invoke(needsReload);
    }

    public static void SaveOptions() => Main.OptionsManager.SaveOptions();

    protected override void OnCreate()
    {
        ListenToMainPage();
        ListenToMoreOptionsPage();
    }

    protected override void OnEnable()
    {
        ResolutionManager.OnResolutionChanged += OnResolutionChanged;
        OptionsManager.OnOptionChangedBool += OnOptionChangedBool;
    }

    protected override void OnDisable()
    {
        ResolutionManager.OnResolutionChanged -= OnResolutionChanged;
        OptionsManager.OnOptionChangedBool -= OnOptionChangedBool;
        // The game may end with the dialog open. What waited for the dialog to close counts all the same.
        if (context?.NeedsReload() == true)
            Keep(context);
    }

    private void Keep(IOptionContext choices)
    {
        choices.FlushCachedOptions(Main.OptionsManager);
        context = null;
        SaveOptions();
    }

    private static string Translate(string text, params object?[] args) => Main.LanguageManager._(text, args);

    private void OnTooltipShow(TooltipHandler handler)
    {
        if (string.IsNullOrEmpty(handler.text) || ui!.GetCamera() is not { } camera)
            return;
        var text = string.IsNullOrEmpty(handler.context) ? Translate(handler.text) : Main.LanguageManager._p(handler.context, handler.text);
        Main.Scene.ShowTooltip(new SimpleTooltipSource(camera, handler, new TooltipContent(null, null, text)));
    }

    private static void OnTooltipHide(TooltipHandler handler) => Main.Scene.HideTooltip();
}
