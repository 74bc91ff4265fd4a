using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Notes;

/// <summary>A letter on a desk.</summary>
public sealed class NoteUI : Component
{
    public Image noteImage = null!;
    public Label noteText = null!;
    public Image backgroundImage = null!;
    public SceneObject flipObj = null!;
    public Button flipButtonLeft = null!;
    public Button flipButtonRight = null!;
    public TextButton button = null!;

    public event Action? OnButtonClick;
    public event Action? OnNoteFlipClick;

    public void SetNoteSprite(Sprite? sprite) => noteImage.Sprite = sprite;
    public void SetNoteText(string text) => noteText.Text = text;
    public void SetBackground(Sprite? sprite) => backgroundImage.Sprite = sprite;
    public void SetButtonText(string text) => button.Text.Text = text;
    public void SetButtonInteractable(bool interactable) => button.Button.Interactable = interactable;
    public void SetCanFlip(bool canFlip) => flipObj.Active = canFlip;
    public void SetFlipAtLeft(bool left) => (flipButtonLeft.Object.Active, flipButtonRight.Object.Active) = (left, !left);

    protected override void OnCreate()
    {
        button.Button.OnClick += () => OnButtonClick?.Invoke();
        flipButtonLeft.OnClick += () => OnNoteFlipClick?.Invoke();
        flipButtonRight.OnClick += () => OnNoteFlipClick?.Invoke();
    }
}
