using Lumo.Platform.Input;
using Lumo.Platform.Pointers;
using Lumo.Platform.Windows;

namespace Lumo.Platform.Widgets;

public sealed partial class TextField : IPointerDragHandler
{
    private const double DOUBLE_CLICK = 0.4;

    private double pressedAt = double.NegativeInfinity;

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (!IsPressed || Label is null)
            return;
        var wasFocused = IsFocused;
        Activate();
        var isDouble = Tree.RunTime - pressedAt < DOUBLE_CLICK;
        pressedAt = Tree.RunTime;
        // What an input method puts together stays where it was begun.
        if (composition.Text.Length > 0)
            return;
        if (isDouble)
            editor.SelectWord(FindPlace(pointer));
        else if (wasFocused || !SelectsAllOnFocus)
            editor.MoveTo(FindPlace(pointer), IsShiftHeld);
        Show();
    }

    public void OnPointerDrag(PointerEvent pointer)
    {
        if (!IsPressed || !IsFocused || composition.Text.Length > 0)
            return;
        editor.MoveTo(FindPlace(pointer), true);
        Show();
    }

    protected override void OnFrame(float deltaTime)
    {
        if (!IsFocused)
            return;
        if (!IsInteractable)
        {
            Deactivate();
            return;
        }
        var input = pointers.Input;
        if (input.TypedText.Length > 0)
            Write(input.TypedText);
        if (input.Composition != composition)
        {
            composition = IsReadOnly ? Composition.None : input.Composition;
            Show();
        }
        // Until it is done, keys belong to the input method.
        if (composition.Text.Length == 0)
            TakeKeys(input);
    }

    private bool IsShiftHeld => pointers.Input.GetKey(KeyCode.LeftShift) || pointers.Input.GetKey(KeyCode.RightShift);

    private void TakeKeys(InputState input)
    {
        var (caret, anchor, byWord, selects) = (editor.Caret, editor.Anchor, HasCommand(input), IsShiftHeld);
        if (input.GetKeyTyped(KeyCode.LeftArrow))
            editor.MoveLeft(byWord, selects);
        if (input.GetKeyTyped(KeyCode.RightArrow))
            editor.MoveRight(byWord, selects);
        if (MovesByLine && input.GetKeyTyped(KeyCode.UpArrow))
            MoveLines(-1, selects);
        if (MovesByLine && input.GetKeyTyped(KeyCode.DownArrow))
            MoveLines(1, selects);
        if (input.GetKeyTyped(KeyCode.PageUp))
            MoveLines(-LinesOfPage, selects);
        if (input.GetKeyTyped(KeyCode.PageDown))
            MoveLines(LinesOfPage, selects);
        if (input.GetKeyTyped(KeyCode.Home))
            editor.MoveTo(EdgeOfLine(false), selects);
        if (input.GetKeyTyped(KeyCode.End))
            editor.MoveTo(EdgeOfLine(true), selects);
        if (byWord)
            TakeCommands(input);
        if (caret != editor.Caret || anchor != editor.Anchor)
            Show();

        if (!IsReadOnly && input.GetKeyTyped(KeyCode.Backspace))
            Tell(editor.Backspace(byWord));
        if (!IsReadOnly && input.GetKeyTyped(KeyCode.Delete))
            Tell(editor.Delete(byWord));
        if (input.GetKeyTyped(KeyCode.Return) || input.GetKeyTyped(KeyCode.KeypadEnter))
        {
            input.TakeKeyDown(KeyCode.Return);
            input.TakeKeyDown(KeyCode.KeypadEnter);
            Enter();
        }
        else if (input.TakeKeyDown(KeyCode.Escape))
            Cancel();
    }

    private void TakeCommands(InputState input)
    {
        if (input.GetKeyTyped(KeyCode.A))
            editor.SelectAll();
        if ((input.GetKeyTyped(KeyCode.C) || input.GetKeyTyped(KeyCode.X)) && editor.HasSelection && !IsHidden)
            Clipboard.Text = editor.SelectedText;
        if (input.GetKeyTyped(KeyCode.X) && editor.HasSelection && !IsReadOnly)
            Tell(editor.Delete(false));
        if (input.GetKeyTyped(KeyCode.V))
            Write(Clipboard.Text);
    }

    private void Write(string typed)
    {
        if (!IsReadOnly)
            Tell(editor.Insert(typed));
    }

    private void Tell(bool isChanged)
    {
        if (!isChanged)
            return;
        Show();
        OnValueChanged?.Invoke(editor.Text);
    }

    private void Enter()
    {
        if (IsMultiLine)
        {
            Write("\n");
            return;
        }
        Deactivate();
        OnSubmit?.Invoke(editor.Text);
    }

    private void Cancel()
    {
        if (RestoresOnEscape && !IsReadOnly)
            Text = before;
        Deactivate();
        OnCancel?.Invoke();
    }

    private int LinesOfPage => Label is { } label ? Math.Max(1, (int)(label.Box.Height / label.Font.GetMetrics(label.FontSize).LineHeight)) : 1;

    /// <summary>Beyond the first and the last line lie the text's start and end.</summary>
    private void MoveLines(int count, bool selects)
    {
        if (Label is null)
            return;
        var layout = Label.Layout;
        var caret = Character(editor.Caret);
        var line = layout.GetLine(caret) + count;
        editor.MoveTo(line < 0 ? 0 : line >= layout.Lines.Count ? editor.Text.Length : PlaceOf(layout.FindCaret(line, layout.GetCaret(caret).X)), selects);
    }

    private int EdgeOfLine(bool end)
    {
        if (Label is null)
            return end ? editor.Text.Length : 0;
        var layout = Label.Layout;
        var x = end ? float.PositiveInfinity : float.NegativeInfinity;
        return PlaceOf(layout.FindCaret(layout.GetLine(Character(editor.Caret)), x));
    }

    private int FindPlace(PointerEvent pointer)
    {
        if (Label?.Box.Canvas is not { } canvas)
            return editor.Caret;
        return PlaceOf(Label.Layout.FindCaret(Label.Object.ToLocal(new(canvas.ScreenToScene(pointer.Position), Object.Depth)).XY));
    }

    private int PlaceOf(int character)
    {
        var characters = Label!.Layout.Characters;
        return character < characters.Count ? characters[character].Index : editor.Text.Length;
    }

    private static bool HasCommand(InputState input) => OperatingSystem.IsMacOS()
        ? input.GetKey(KeyCode.LeftCommand) || input.GetKey(KeyCode.RightCommand)
        : input.GetKey(KeyCode.LeftControl) || input.GetKey(KeyCode.RightControl);
}
