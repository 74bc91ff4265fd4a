using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.View.Dialogs;

namespace Lumo.View.TitleScreen;

/// <summary>The title screen. Its one large button fills while the game loads.</summary>
public sealed class TitlescreenUI : Component
{
    public Button button = null!;
    public Image buttonFillImage = null!;
    public Label buttonText = null!;
    public Label versionText = null!;
    public LanguageDialog languageDialog = null!;
    public SceneObject languageDialogObj = null!;

    public event Action? OnButtonClick;

    /// <summary>Told the number of the chosen language.</summary>
    public event Action<int>? OnLanguageDialogConfirmed;

    public void SetVersionText(string text) => versionText.Text = text;
    public void SetLoadingText(string text) => buttonText.Text = text;
    public void SetLoadingProgress(float value) => buttonFillImage.FillAmount = value;
    public void SetButtonInteractable(bool interactable) => button.Interactable = interactable;

    /// <param name="selected">The number of the one that the player most likely wants.</param>
    public void ShowLanguageDialog(string[] languages, int selected)
    {
        languageDialog.SetLanguages(languages);
        languageDialog.dropdown!.Value = selected;
        languageDialogObj.Active = true;
    }

    public void HideLanguageDialog() => languageDialogObj.Active = false;

    protected override void OnCreate()
    {
        button.OnClick += () => OnButtonClick?.Invoke();
        languageDialog.OnConfirm += index => OnLanguageDialogConfirmed?.Invoke(index);
    }
}
