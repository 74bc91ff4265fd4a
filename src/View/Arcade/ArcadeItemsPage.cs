/*
 * Shows a scrolling list of games and reports which one was clicked, by its index. That index is
 * the place in the array last given to SetItems, and empty items count too.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Arcade;

/// <summary>All games of a kind.</summary>
public sealed class ArcadeItemsPage : Component
{
    public Button returnButton = null!;
    public ElementList itemList = null!;
    public ScrollView itemsScrollRect = null!;

    public event Action<int>? OnEntryClick;
    public event Action? OnReturnClick;

    public void SetActive(bool active)
    {
        Object.Active = active;
        // Runs on closing as well as on opening, so the list is at its top whenever the page is
        // shown.
        itemsScrollRect.Offset = Vector2.Zero;
    }

    public void SetItems(ArcadeItemViewData[] items) => itemList.updateList(items.Length,
        (i, item) => item.Get<ArcadeItem>()!.UpdateItem(items[i]),
        item => item.Get<ArcadeItem>()!.OnClick += CallEntryClick,
        item => item.Get<ArcadeItem>()!.OnClick -= CallEntryClick);

    protected override void OnCreate() => returnButton.OnClick += () => OnReturnClick?.Invoke();

    /// <summary>
    /// With items A, empty and B, a click on B gives 2.
    /// </summary>
    private void CallEntryClick(ArcadeItem item) => OnEntryClick?.Invoke(itemList.indexOf(item));
}
