/*
 * Draws one cell from its view data and reports a click with itself as the sender, so that a list
 * can find its index.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Almanac;

/// <summary>A cell that leads to an entry. An empty one keeps its place.</summary>
public sealed class AlmanacEntry : Component
{
    public SceneObject rootObject = null!;
    public Button button = null!;
    public SceneObject iconRoot = null!;
    public Image icon = null!;
    public AspectFitter ratioFitter = null!;

    public event Action<AlmanacEntry>? OnClick;

    public void UpdateEntry(AlmanacEntryViewData viewData)
    {
        rootObject.Active = !viewData.empty;
        iconRoot.LocalPosition = new Vector3(viewData.offset, 0);
        (icon.Sprite, icon.Enabled, icon.Color) = (viewData.sprite, viewData.sprite is not null, viewData.color);
        // Width by height: a sprite of 64 by 32 gives 2. Without a sprite the ratio is a neutral
        // 1, and the image is disabled anyway.
        ratioFitter.Ratio = viewData.sprite is { } sprite ? sprite.Size.X / sprite.Size.Y : 1;
    }

    protected override void OnCreate() => button.OnClick += () => OnClick?.Invoke(this);
}
