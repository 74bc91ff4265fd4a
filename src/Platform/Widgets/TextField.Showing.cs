using Lumo.Platform.Input;
using Lumo.Platform.Text;

namespace Lumo.Platform.Widgets;

public sealed partial class TextField
{
    private const double BLINK = 0.53;

    private Composition composition = Composition.None;
    private double shownSince;

    /// <summary>The characters of the label that are selected.</summary>
    internal (int First, int End) ShownSelection =>
        composition.Text.Length > 0 ? default : (Character(editor.SelectionStart), Character(editor.SelectionEnd));

    internal (int First, int End) ShownComposition =>
        composition.Text.Length > 0 ? (Character(editor.SelectionStart), Character(editor.SelectionStart + composition.Text.Length)) : default;

    internal int ShownCaret =>
        Character(composition.Text.Length > 0
            ? editor.SelectionStart + Math.Min(composition.Start + composition.Length, composition.Text.Length)
            : editor.Caret);

    internal bool IsCaretShown => (Tree.RunTime - shownSince) % (BLINK * 2) < BLINK;

    private bool IsHidden => contentType is TextContentType.Password or TextContentType.Pin;

    private void Show()
    {
        if (Object.Tree is { } tree)
            shownSince = tree.RunTime;
        if (Label is null)
            return;
        var text = IsHidden ? new string(DOT, editor.Text.Length) : editor.Text;
        if (composition.Text.Length > 0)
            text = string.Concat(text.AsSpan(0, editor.SelectionStart), composition.Text, text.AsSpan(editor.SelectionEnd));
        Label.IsRich = false;
        Label.Text = text;
        if (Placeholder is not null)
            Placeholder.Active = text.Length == 0;
    }

    /// <summary>Keeps the caret in sight, and tells input methods where it is.</summary>
    protected override void OnArrange()
    {
        if (!IsFocused || Label is null)
            return;
        var caret = Label.Layout.GetCaret(ShownCaret);
        if (Page is not null && Page.Object.Parent?.Get<Box>() is { } view)
        {
            var text = Label.Layout.Bounds;
            var start = Page.Object.LocalPosition.XY - Page.Position;
            Page.Position = new(
                Scroll(Page.Position.X, text.X + start.X, text.XMax + start.X, caret.X + start.X, caret.X + start.X, view.Area.X, view.Area.XMax),
                Scroll(Page.Position.Y, text.Y + start.Y, text.YMax + start.Y, caret.Y + start.Y, caret.YMax + start.Y, view.Area.Y, view.Area.YMax));
        }
        if (Label.Box.Canvas?.EventCamera is { } camera)
        {
            var (foot, head) = (Label.Object.ToScene(new(caret.X, caret.Y, 0)), Label.Object.ToScene(new(caret.X, caret.YMax, 0)));
            var (low, high) = (camera.WorldToScreenPoint(foot), camera.WorldToScreenPoint(head));
            pointers.Input.TextArea = Rect.FromMinMax(low.X, low.Y, high.X + 1, high.Y);
        }
    }

    /// <summary>How far text is moved along one side that does not fit between two edges: no farther than its ends, and so that the caret is inside.</summary>
    private static float Scroll(float now, float textLow, float textHigh, float caretLow, float caretHigh, float low, float high)
    {
        if (textHigh - textLow <= high - low)
            return 0;
        now = Math.Clamp(now, high - textHigh, low - textLow);
        return Math.Clamp(now, low - caretLow, high - caretHigh);
    }

    private int Character(int place)
    {
        var characters = Label!.Layout.Characters;
        var i = 0;
        while (i < characters.Count && characters[i].Index < place)
            i++;
        return i;
    }
}
