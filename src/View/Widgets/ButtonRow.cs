using Lumo.Platform.Scenes;

namespace Lumo.View.Widgets;

/// <summary>Buttons side by side.</summary>
public sealed class ButtonRow : Component
{
    public ElementList? buttonList;

    public event Action<ButtonRow, int>? OnButtonClick;

    public void UpdateButtons(IReadOnlyList<string> texts) => buttonList!.updateList(
        texts.Count,
        (i, item) => item.Get<TextButton>()!.Text.Text = texts[i],
        item => item.Get<TextButton>()!.Button.OnClick = () => OnButtonClick?.Invoke(this, buttonList.indexOf(item)));

    public void SetInteractable(bool interactable)
    {
        foreach (var item in buttonList!.getElements<TextButton>())
            item!.Button.Interactable = interactable;
    }
}
