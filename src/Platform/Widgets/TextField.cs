using Lumo.Platform.Input;
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;
using Lumo.Platform.Text;

namespace Lumo.Platform.Widgets;

/// <summary>A text that the player writes. It takes the keys from when it is clicked until Enter, Escape or a click elsewhere.</summary>
public sealed partial class TextField : Control
{
    private const char DOT = '●';

    private readonly TextEditor editor = new();
    private TextContentType contentType;
    private PointerSystem pointers = null!;
    private string before = "";

    /// <summary>Shows the text. What an input method puts together stands in it too.</summary>
    public Label? Label { get; set; }

    /// <summary>Holds the label and the marks; moved so that the caret stays in sight.</summary>
    public Box? Page { get; set; }

    /// <summary>Shown while nothing is written.</summary>
    public SceneObject? Placeholder { get; set; }

    public TextContentType ContentType
    {
        get => contentType;
        set => (contentType, editor.Filter) = (value, TextFilters.Of(value));
    }

    /// <summary>Decides on each character in place of the content type.</summary>
    public TextFilter? Filter { get => editor.Filter; set => editor.Filter = value; }

    /// <summary>Most characters; 0 for as many as one likes.</summary>
    public int CharacterLimit { get => editor.CharacterLimit; set => editor.CharacterLimit = value; }

    /// <summary>Whether Enter begins a new line rather than ending the text.</summary>
    public bool IsMultiLine { get => editor.IsMultiLine; set => editor.IsMultiLine = value; }

    public bool IsReadOnly { get; set; }

    /// <summary>Whether the keys up and down move the caret; without, they are left to others.</summary>
    public bool MovesByLine { get; set; } = true;

    public bool SelectsAllOnFocus { get; set; } = true;

    /// <summary>Whether Escape puts back what was there before.</summary>
    public bool RestoresOnEscape { get; set; } = true;

    /// <summary>What is written. Setting it tells <see cref="OnValueChanged"/>, if it changes.</summary>
    public string Text
    {
        get => editor.Text;
        set
        {
            var isNew = value != editor.Text;
            SetSilently(value);
            if (isNew)
                OnValueChanged?.Invoke(editor.Text);
        }
    }

    /// <summary>The caret's place in the text. Setting it selects nothing.</summary>
    [NotAuthored]
    public int CaretPosition
    {
        get => editor.Caret;
        set
        {
            editor.MoveTo(value, false);
            Show();
        }
    }

    /// <summary>The other end of what is selected.</summary>
    public int SelectionAnchor => editor.Anchor;

    /// <summary>How much an input method has put together that is not written yet.</summary>
    public int CompositionLength => composition.Text.Length;

    [NotAuthored]
    public bool IsFocused { get; private set; }

    public Action<string>? OnValueChanged { get; set; }

    /// <summary>Told the text when the player ends it with Enter.</summary>
    public Action<string>? OnSubmit { get; set; }

    /// <summary>The player stopped writing with Escape.</summary>
    public Action? OnCancel { get; set; }

    public Action? OnSelect { get; set; }
    public Action? OnDeselect { get; set; }

    /// <summary>Writes a text without telling anybody.</summary>
    public void SetSilently(string value)
    {
        editor.SetText(value);
        Show();
    }

    /// <summary>Selects from one place to the caret's.</summary>
    public void Select(int anchor, int caret)
    {
        editor.Select(anchor, caret);
        Show();
    }

    public void MoveTextEnd(bool selects)
    {
        editor.MoveTo(editor.Text.Length, selects);
        Show();
    }

    /// <summary>Takes the keys from now on.</summary>
    public void Activate()
    {
        if (IsFocused || !IsActiveAndEnabled || !IsInteractable)
            return;
        var focus = Tree.Share<TextFocus>();
        focus.Field?.Deactivate();
        focus.Field = this;
        (IsFocused, before) = (true, editor.Text);
        pointers.OnPress += LeaveElsewhere;
        if (SelectsAllOnFocus)
            editor.SelectAll();
        Show();
        OnSelect?.Invoke();
    }

    /// <summary>Gives the keys back.</summary>
    public void Deactivate()
    {
        if (!IsFocused)
            return;
        IsFocused = false;
        pointers.OnPress -= LeaveElsewhere;
        pointers.Input.TextArea = null;
        Tree.Share<TextFocus>().Field = null;
        // What an input method has put together is written as it is seen. The method forgets it without a word.
        var composed = composition.Text;
        composition = Composition.None;
        pointers.Input.Compose(Composition.None);
        if (composed.Length > 0)
            Write(composed);
        Show();
        OnDeselect?.Invoke();
    }

    protected override void OnCreate()
    {
        pointers = Tree.Share<PointerSystem>();
        Show();
    }

    protected override void OnDisable()
    {
        Deactivate();
        base.OnDisable();
    }

    private void LeaveElsewhere(PointerEvent pointer)
    {
        if (!Object.Holds(pointer.Hit.Object))
            Deactivate();
    }
}
