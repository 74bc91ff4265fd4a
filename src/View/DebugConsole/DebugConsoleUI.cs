using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.DebugConsole;

/// <summary>What the console says, a line to answer it, and what one could write there.</summary>
public sealed class DebugConsoleUI : Component
{
    // All of it is laid out anew in each frame with an addition, and a fault may come back in every frame.
    private const int MOST_CHARACTERS = 20_000;

    private readonly Queue<string> printed = [];
    private bool hasNews;

    public Box rootRectTransform = null!;
    public Button closeButton = null!;
    public Button submitButton = null!;
    public Button upButton = null!;
    public Button downButton = null!;
    public TextField inputField = null!;
    public Label outputText = null!;
    public ScrollView outputScroll = null!;
    public Box autoCompletePanel = null!;
    public Button autoCompleteArrowUp = null!;
    public Button autoCompleteArrowDown = null!;
    public ElementList autoCompleteSelection = null!;

    public event Action? OnCloseClick;
    public event Action<bool>? OnArrowButtonClick;
    public event Action<string>? OnSubmit;
    public event Action<string>? OnInputFieldValueChanged;
    public event Action<bool>? OnInputFieldFocus;
    public event Action<int>? OnAutoCompleteItemClick;
    public event Action<bool>? OnAutoCompleteArrowButtonClick;

    public void SetCommand(string text) => inputField.Text = text;
    public string GetCommand() => inputField.Text;
    public bool IsCommandFocused() => inputField.IsFocused;
    public int GetStringPosition() => inputField.CaretPosition;
    public void SetStringPosition(int position) => inputField.CaretPosition = position;
    public void MoveToCommandEnd(bool shift) => inputField.MoveTextEnd(shift);
    public void ActivateInputField() => inputField.Activate();

    /// <summary>Adds to what stands there. What was printed first goes when there is too much.</summary>
    public void Print(string text)
    {
        printed.Enqueue(text);
        for (var length = printed.Sum(part => part.Length); length > MOST_CHARACTERS && printed.Count > 1;)
            length -= printed.Dequeue().Length;
        Show(string.Concat(printed));
    }

    public void ClearConsole()
    {
        printed.Clear();
        Show(string.Empty);
    }

    public void ShowAutoCompletePanel() => autoCompletePanel.Object.Active = true;
    public void HideAutoCompletePanel() => autoCompletePanel.Object.Active = false;

    /// <summary>Puts the panel under a letter of the input.</summary>
    public void SetAutoCompletePosition(int index) =>
        autoCompletePanel.Position = new Vector2(inputField.Label!.Measured.GetPrefixWidth(index) + inputField.Label.Box.Position.X, 0);

    public void SetAutoCompleteSelections(string[] items, int selected, bool hasAbove, bool hasBelow)
    {
        autoCompleteSelection.updateList(items.Length,
            (i, item) => item.Get<DebugConsoleAutoCompleteItem>()!.UpdateItem(items[i], i == selected),
            item => item.Get<DebugConsoleAutoCompleteItem>()!.OnValueChanged += CallItemValueChanged,
            item => item.Get<DebugConsoleAutoCompleteItem>()!.OnValueChanged -= CallItemValueChanged);
        (autoCompleteArrowUp.Interactable, autoCompleteArrowDown.Interactable) = (hasAbove, hasBelow);
    }

    public void SetCurrentAutoComplete(int index) => autoCompleteSelection.getElement<DebugConsoleAutoCompleteItem>(index)?.toggle.SetSilently(true);

    /// <summary>Leaves a share of the height free below it.</summary>
    public void SetConsoleBottomMargin(float ratio) => rootRectTransform.Size = new Vector2(0, -Object.Get<Box>()!.Height * ratio);

    protected override void OnCreate()
    {
        closeButton.OnClick += () => OnCloseClick?.Invoke();
        submitButton.OnClick += () => OnSubmit?.Invoke(GetCommand());
        upButton.OnClick += () => OnArrowButtonClick?.Invoke(true);
        downButton.OnClick += () => OnArrowButtonClick?.Invoke(false);
        inputField.OnSubmit += text => OnSubmit?.Invoke(text);
        inputField.OnSelect += () => OnInputFieldFocus?.Invoke(true);
        inputField.OnDeselect += () => OnInputFieldFocus?.Invoke(false);
        inputField.OnValueChanged += text => OnInputFieldValueChanged?.Invoke(text);
        autoCompleteArrowUp.OnClick += () => OnAutoCompleteArrowButtonClick?.Invoke(true);
        autoCompleteArrowDown.OnClick += () => OnAutoCompleteArrowButtonClick?.Invoke(false);
    }

    protected override void OnLateFrame(float deltaTime)
    {
        if (!hasNews)
            return;
        hasNews = false;
        outputText.Box.Canvas?.Arrange();
        outputScroll.Offset = outputScroll.Range;
    }

    private void Show(string text) => (outputText.Text, hasNews) = (text, true);

    // A click takes the mark off the one that has it, and then none has it.
    private void CallItemValueChanged(DebugConsoleAutoCompleteItem item, bool isOn)
    {
        if (isOn || item.toggle.Group?.On is null)
            OnAutoCompleteItemClick?.Invoke(autoCompleteSelection.indexOf(item));
    }
}
