using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.TitleScreen;

/// <summary>The title screen. Its one large button fills while the game loads.</summary>
public sealed class TitlescreenUI : Component
{
    public Button button = null!;
    public Image buttonFillImage = null!;
    public Label buttonText = null!;
    public Label versionText = null!;

    public event Action? OnButtonClick;

    public void SetVersionText(string text) => versionText.Text = text;
    public void SetLoadingText(string text) => buttonText.Text = text;
    public void SetLoadingProgress(float value) => buttonFillImage.FillAmount = value;
    public void SetButtonInteractable(bool interactable) => button.Interactable = interactable;

    protected override void OnCreate() => button.OnClick += () => OnButtonClick?.Invoke();
}
