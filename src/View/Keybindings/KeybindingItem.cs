/*
 * Shows one row of a list of keys and, when its button is clicked, hands itself to the listener,
 * who can then find out which row it was.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Keybindings;

public sealed class KeybindingItem : Component
{
    public Label nameText = null!;
    public Label keyText = null!;
    public Button button = null!;

    /// <summary>A red that can be read on the row.</summary>
    public Color conflict = Color.Red;

    public event Action<KeybindingItem>? OnKeyButtonClick;

    public void UpdateItem(KeybindingItemViewData viewData)
    {
        nameText.Text = viewData.name;
        keyText.ShowKey(viewData.key);
        // Only an exact Color.Red is swapped for the row's own conflict colour.
        keyText.Color = viewData.keyColor == Color.Red ? conflict : viewData.keyColor;
    }

    protected override void OnCreate() => button.OnClick += () => OnKeyButtonClick?.Invoke(this);
}
