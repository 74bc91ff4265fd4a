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

    /// <summary>True to begin the level anew, false to leave it.</summary>
    public event Action<bool>? OnButtonClicked;

    public void SetDescription(string description) => descriptionText!.Text = description;
    public void SetInteractable(bool interactable) => canvasGroup!.Interactable = interactable;

    protected override void OnCreate()
    {
        restartButton!.OnClick += () => OnButtonClicked?.Invoke(true);
        exitButton!.OnClick += () => OnButtonClicked?.Invoke(false);
    }
}
