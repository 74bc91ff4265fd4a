/*
 * Turns clicks on three buttons into one event that carries a ButtonType, so that a single handler
 * can choose between going on, starting again and leaving the level.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Levels;

/// <summary>Greets the player over a level that was left half-way.</summary>
public sealed class LevelLoadedDialog : Component
{
    public Button? resumeButton;
    public Button? restartButton;
    public Button? exitButton;

    public event Action<ButtonType>? OnButtonClicked;

    public enum ButtonType
    {
        Resume = 0,
        Restart = 1,
        Exit = 2,
    }

    protected override void OnCreate()
    {
        resumeButton!.OnClick += () => OnButtonClicked?.Invoke(ButtonType.Resume);
        restartButton!.OnClick += () => OnButtonClicked?.Invoke(ButtonType.Restart);
        exitButton!.OnClick += () => OnButtonClicked?.Invoke(ButtonType.Exit);
    }
}
