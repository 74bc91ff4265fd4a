using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Levels;

public sealed class PauseDialog : Component
{
    public Image? pausedImage;
    public Button? resumeButton;

    public event Action? OnResumeClicked;

    public void SetPausedImage(Sprite? sprite) => pausedImage!.Sprite = sprite;

    protected override void OnCreate() => resumeButton!.OnClick += () => OnResumeClicked?.Invoke();
}
