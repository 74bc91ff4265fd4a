/*
 * Shows one game of a list as unlocked, locked or empty, and reports clicks with itself as the
 * argument, from which the list page works out the index.
 */
using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Arcade;

/// <summary>A game to be played for its own sake.</summary>
public sealed class ArcadeItem : Component
{
    public SceneObject rootObject = null!;
    public Button button = null!;
    public Image icon = null!;
    public Image lockedIcon = null!;
    public Image clearSprite = null!;
    public Label nameText = null!;
    public Label hintText = null!;

    public event Action<ArcadeItem>? OnClick;

    public void UpdateItem(ArcadeItemViewData viewData)
    {
        // An empty item is hidden but still written in full, so nothing of its former game is left
        // in it.
        rootObject.Active = !viewData.empty;
        (icon.Object.Active, lockedIcon.Object.Active) = (viewData.unlocked, !viewData.unlocked);
        button.Interactable = viewData.unlocked;
        // Two switches act on the icon: its object follows unlocked, its Enabled follows the
        // sprite. It is seen only when both are on.
        Show(icon, viewData.sprite);
        Show(clearSprite, viewData.clearSprite);
        (nameText.Text, hintText.Text) = (viewData.name ?? string.Empty, viewData.hint ?? string.Empty);
    }

    protected override void OnCreate() => button.OnClick += () => OnClick?.Invoke(this);

    private static void Show(Image image, Sprite? sprite) => (image.Sprite, image.Enabled) = (sprite, sprite is not null);
}
