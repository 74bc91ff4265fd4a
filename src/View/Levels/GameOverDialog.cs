/*
 * Shows a message with a retry and a back button and passes their clicks on as events;
 * SetInteractable switches both buttons together, so neither stays usable alone.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Levels;

public sealed class GameOverDialog : Component
{
    public Label? messageText;
    public Button? retryButton;
    public Button? backButton;

    public event Action? OnRetryButtonClicked;
    public event Action? OnBackButtonClicked;

    public void SetMessage(string message) => messageText!.Text = message;
    public void SetInteractable(bool interactable) => retryButton!.Interactable = backButton!.Interactable = interactable;

    protected override void OnCreate()
    {
        retryButton!.OnClick += () => OnRetryButtonClicked?.Invoke();
        backButton!.OnClick += () => OnBackButtonClicked?.Invoke();
    }
}
