using Lumo.Platform.Input;
using Lumo.Platform.Pointers;
using Lumo.Platform.Templates;
using Lumo.Platform.Widgets;

namespace Lumo.View.Dialogs;

/// <summary>A message with any number of answers.</summary>
public sealed class CustomDialog : Dialog
{
    private const float ROOM_BELOW = 56;

    public Label? title;
    public Label? desc;
    public ElementList? buttonRowList;
    public int countPerRow = 2;

    /// <summary>One row of answers lies on its lower rim; it holds several whole.</summary>
    public Box? window;

    /// <summary>Whether Enter gives the first answer, and Escape the last; to be said anew for each question.</summary>
    [NotAuthored]
    public bool AnswersKeys { get; set; }

    private Action<int>? OnOptionSelect;

    /// <summary>The answer's number is told to the handler of this question only.</summary>
    public void SetDialog(string titleText, string descText, string[] options, Action<int>? onSelect)
    {
        title!.Text = titleText;
        desc!.Text = descText;
        OnOptionSelect = onSelect;
        AnswersKeys = false;
        var below = options.Length > countPerRow ? ROOM_BELOW : 0;
        (window!.Size, window.Position) = (new(0, below), new(0, -below / 2));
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

    protected override void OnLateFrame(float deltaTime)
    {
        if (!AnswersKeys)
            return;
        var input = Tree.Share<PointerSystem>().Input;
        var answers = buttonRowList!.getElements<ButtonRow>().SelectMany(static row => row!.buttonList!.getElements<TextButton>());
        if (input.TakeKeyDown(KeyCode.Return) || input.TakeKeyDown(KeyCode.KeypadEnter))
            answers.First()!.Button.Press();
        else if (input.TakeKeyDown(KeyCode.Escape))
            answers.Last()!.Button.Press();
    }

    private void SelectOption(ButtonRow row, int index) => OnOptionSelect?.Invoke(buttonRowList!.indexOf(row) * countPerRow + index);
}
