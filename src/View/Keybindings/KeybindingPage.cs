/*
 * Shows the rows of keys and reports clicks, without changing a key itself. UpdateItems fills the
 * whole list, UpdateItem refreshes one row, and a click on a row comes back as its index.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Keybindings;

/// <summary>Every key that can be changed, and what it does.</summary>
public sealed class KeybindingPage : Component
{
    public ElementList items = null!;
    public Button backButton = null!;
    public Button resetButton = null!;

    public event Action? OnBackButtonClick;
    public event Action? OnResetButtonClick;

    /// <summary>Told the number of the row.</summary>
    public event Action<int>? OnItemButtonClick;

    /// <summary>
    /// A named method is passed for both hooking and unhooking, since -= could not match a fresh
    /// lambda.
    /// </summary>
    public void UpdateItems(KeybindingItemViewData[] viewData) => items.updateList(
        viewData.Length,
        (i, item) => item.Get<KeybindingItem>()!.UpdateItem(viewData[i]),
        item => item.Get<KeybindingItem>()!.OnKeyButtonClick += OnKeyButtonClick,
        item => item.Get<KeybindingItem>()!.OnKeyButtonClick -= OnKeyButtonClick);

    /// <summary>
    /// Nothing happens when the list gives no row for the index.
    /// </summary>
    public void UpdateItem(int index, KeybindingItemViewData viewData) => items.getElement<KeybindingItem>(index)?.UpdateItem(viewData);

    protected override void OnCreate()
    {
        backButton.OnClick += () => OnBackButtonClick?.Invoke();
        resetButton.OnClick += () => OnResetButtonClick?.Invoke();
    }

    private void OnKeyButtonClick(KeybindingItem item) => OnItemButtonClick?.Invoke(items.indexOf(item));
}
