using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Levels;

/// <summary>Tells that a level which was left half-way cannot go on.</summary>
public sealed class LevelErrorLoadingDialog : Component
{
    public WidgetGroup? canvasGroup;
    public Label? descriptionText;
    public Button? restartButton;
    public Button? exitButton;

    /// <summary>Stands where one could begin anew, when only the moment is wrong.</summary>
    public Button? retryButton;

    /// <summary>True to begin the level anew or to try again, false to leave it.</summary>
    public event Action<bool>? OnButtonClicked;

    public void SetDescription(string description) => descriptionText!.Text = description;
    public void SetInteractable(bool interactable) => canvasGroup!.Interactable = interactable;

    public void SetRetrying(bool canRetry) => (restartButton!.Object.Active, retryButton!.Object.Active) = (!canRetry, canRetry);

    protected override void OnCreate()
    {
        restartButton!.OnClick += () => OnButtonClicked?.Invoke(true);
        retryButton!.OnClick += () => OnButtonClicked?.Invoke(true);
        exitButton!.OnClick += () => OnButtonClicked?.Invoke(false);
    }
}
