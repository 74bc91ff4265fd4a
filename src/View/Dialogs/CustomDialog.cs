using Lumo.Platform.Widgets;

namespace Lumo.View.Dialogs;

/// <summary>A message with any number of answers.</summary>
public sealed class CustomDialog : Dialog
{
    public Label? title;
    public Label? desc;
    public ElementList? buttonRowList;
    public int countPerRow = 2;

    private Action<int>? OnOptionSelect;

    /// <summary>The answer's number is told to the handler of this question only.</summary>
    public void SetDialog(string titleText, string descText, string[] options, Action<int>? onSelect)
    {
        title!.Text = titleText;
        desc!.Text = descText;
        OnOptionSelect = onSelect;
        buttonRowList!.updateList(
            (options.Length + countPerRow - 1) / countPerRow,
            (i, item) => item.Get<ButtonRow>()!.UpdateButtons(options[(i * countPerRow)..Math.Min(options.Length, (i + 1) * countPerRow)]),
            item => item.Get<ButtonRow>()!.OnButtonClick += SelectOption,
            item => item.Get<ButtonRow>()!.OnButtonClick -= SelectOption);
    }

    public void SetInteractable(bool interactable)
    {
        foreach (var row in buttonRowList!.getElements<ButtonRow>())
            row!.SetInteractable(interactable);
    }

    private void SelectOption(ButtonRow row, int index) => OnOptionSelect?.Invoke(buttonRowList!.indexOf(row) * countPerRow + index);
}
