using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Dialogs.Options;

/// <summary>The game's options, on two pages.</summary>
public sealed class OptionsDialog : Dialog
{
    public OptionsDialogMainPage? mainPage;
    public OptionsDialogMoreOptionsPage? morePage;

    private Camera? canvasCamera;

    public enum Page
    {
        Main = 0,
        More = 1,
    }

    public OptionsDialogMainPage Main => mainPage!;
    public OptionsDialogMoreOptionsPage MoreOptions => morePage!;

    /// <summary>Shows the dialog, and the tooltips of its options with it.</summary>
    public Camera? GetCamera() => canvasCamera;

    public void SetPage(Page page)
    {
        Main.Object.Active = page == Page.Main;
        MoreOptions.Object.Active = page == Page.More;
        // The second page is larger: where the first was dragged to, the way back could lie outside.
        if (page == Page.More)
            ResetPosition();
    }

    protected override void OnCreate() => canvasCamera = Object.GetInParents<Canvas>()?.EventCamera;
}
