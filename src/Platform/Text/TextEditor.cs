using System.Text;

namespace Lumo.Platform.Text;

/// <summary>
/// A text that is being written: its caret, what is selected, and what keys do to them. Places are those of the string; the
/// caret never stands inside of a character.
/// </summary>
public sealed class TextEditor
{
    private string text = "";

    public string Text => text;

    /// <summary>Where the selection ends, and what is typed goes.</summary>
    public int Caret { get; private set; }

    /// <summary>Where the selection began; the same as the caret where nothing is selected.</summary>
    public int Anchor { get; private set; }

    public int SelectionStart => Math.Min(Caret, Anchor);
    public int SelectionEnd => Math.Max(Caret, Anchor);
    public bool HasSelection => Caret != Anchor;
    public string SelectedText => text[SelectionStart..SelectionEnd];

    /// <summary>Most characters; 0 for as many as one likes.</summary>
    public int CharacterLimit { get; set; }

    public bool IsMultiLine { get; set; }
    public TextFilter? Filter { get; set; }

    /// <summary>Puts another text in place, whatever the filter thinks of it. The caret stays where it can.</summary>
    public void SetText(string value)
    {
        text = Limit(value, 0);
        (Caret, Anchor) = (Clamp(Caret), Clamp(Anchor));
    }

    public void Select(int anchor, int caret) => (Anchor, Caret) = (Clamp(anchor), Clamp(caret));
    public void SelectAll() => (Anchor, Caret) = (0, text.Length);

    /// <summary>Selects the word at a place.</summary>
    public void SelectWord(int place)
    {
        // Beyond the end is the last one.
        var start = Math.Clamp(place, 0, Math.Max(0, text.Length - 1));
        var end = start;
        if (text.Length > 0)
        {
            var kind = Kind(start);
            while (start > 0 && Kind(start - 1) == kind)
                start--;
            while (end < text.Length && Kind(end) == kind)
                end++;
        }
        Select(start, end);
    }

    /// <summary>Moves the caret; selecting leaves the anchor behind.</summary>
    public void MoveTo(int place, bool selects)
    {
        Caret = Clamp(place);
        if (!selects)
            Anchor = Caret;
    }

    /// <summary>A character or a word to the left. Without selecting, a selection is left at its start.</summary>
    public void MoveLeft(bool byWord, bool selects) => MoveTo(HasSelection && !selects ? SelectionStart : Before(byWord), selects);

    public void MoveRight(bool byWord, bool selects) => MoveTo(HasSelection && !selects ? SelectionEnd : After(byWord), selects);

    /// <summary>Writes over the selection as far as filter and limit allow. False when nothing changed.</summary>
    public bool Insert(string typed)
    {
        var rest = text.Remove(SelectionStart, SelectionEnd - SelectionStart);
        var place = SelectionStart;
        var accepted = new StringBuilder();
        foreach (var c in typed)
        {
            var next = c is '\r' ? '\0' : c;
            if (char.IsControl(next) && !(IsMultiLine && next is '\n' or '\t'))
                next = '\0';
            if (next != '\0' && Filter is not null)
                next = Filter(rest.Insert(place, accepted.ToString()), place + accepted.Length, next);
            if (next != '\0')
                accepted.Append(next);
        }
        var added = Limit(accepted.ToString(), rest.Length);
        if (added.Length == 0 && typed.Length > 0)
            return false;
        return Change(rest.Insert(place, added), place + added.Length);
    }

    public bool Backspace(bool byWord) => HasSelection ? Remove(SelectionStart, SelectionEnd) : Remove(Before(byWord), Caret);
    public bool Delete(bool byWord) => HasSelection ? Remove(SelectionStart, SelectionEnd) : Remove(Caret, After(byWord));

    private bool Remove(int start, int end) => Change(text.Remove(start, end - start), start);

    private bool Change(string value, int caret)
    {
        var isChanged = value != text;
        text = value;
        Caret = Anchor = Clamp(caret);
        return isChanged;
    }

    private string Limit(string value, int taken)
    {
        if (CharacterLimit <= 0 || taken + value.Length <= CharacterLimit)
            return value;
        var room = Math.Max(0, CharacterLimit - taken);
        return value[..(room > 0 && char.IsHighSurrogate(value[room - 1]) ? room - 1 : room)];
    }

    private int Clamp(int place)
    {
        place = Math.Clamp(place, 0, text.Length);
        return IsInside(place) ? place - 1 : place;
    }

    private bool IsInside(int place) => place > 0 && place < text.Length && char.IsSurrogatePair(text[place - 1], text[place]);

    private int Before(bool byWord)
    {
        var place = Math.Max(0, Caret - 1);
        if (!byWord)
            return IsInside(place) ? place - 1 : place;
        while (place > 0 && Kind(place) == ' ')
            place--;
        while (place > 0 && Kind(place - 1) == Kind(place))
            place--;
        return place;
    }

    private int After(bool byWord)
    {
        var place = Math.Min(text.Length, Caret + 1);
        if (!byWord)
            return IsInside(place) ? place + 1 : place;
        while (place < text.Length && Kind(place) == Kind(place - 1))
            place++;
        while (place < text.Length && Kind(place) == ' ')
            place++;
        return place;
    }

    private char Kind(int place) => text[place] switch
    {
        var c when char.IsWhiteSpace(c) => ' ',
        var c when char.IsLetterOrDigit(c) || char.IsSurrogate(c) || c == '_' => 'a',
        _ => '.',
    };
}
