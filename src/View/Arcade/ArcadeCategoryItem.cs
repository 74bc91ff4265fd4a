/*
 * Shows a category's icon, disabled when there is no sprite, and passes the button's click on
 * together with itself, so that a listener can tell items apart.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Arcade;

/// <summary>Leads to one of the arcade's lists.</summary>
public sealed class ArcadeCategoryItem : Component
{
    public Button button = null!;
    public Image icon = null!;

    public event Action<ArcadeCategoryItem>? OnClick;

    public void UpdateItem(ArcadeCategoryItemViewData viewData) => (icon.Sprite, icon.Enabled) = (viewData.sprite, viewData.sprite is not null);

    protected override void OnCreate() => button.OnClick += () => OnClick?.Invoke(this);
}
