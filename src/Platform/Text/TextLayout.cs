namespace Lumo.Platform.Text;

/// <summary>A text in its box: where each character stands, which links there are, and what lies at a point.</summary>
public sealed partial class TextLayout
{
    private readonly MeasuredText text;
    private readonly TextCharacter[] characters;
    private readonly TextLine[] lines;

    internal TextLayout(MeasuredText text, Rect box, float size, TextCharacter[] characters, TextLine[] lines, int shownLines)
    {
        (this.text, this.characters, this.lines) = (text, characters, lines);
        (Box, Size, ShownLines) = (box, size, shownLines);
    }

    /// <summary>The box that it was set in.</summary>
    public Rect Box { get; }

    /// <summary>The size that it was given to fit.</summary>
    public float Size { get; }

    public IReadOnlyList<TextCharacter> Characters => characters;
    public IReadOnlyList<TextLine> Lines => lines;
    public IReadOnlyList<TextLink> Links => text.Links;

    /// <summary>The lines that the box had room for.</summary>
    public int ShownLines { get; }

    /// <summary>The box of what is written.</summary>
    public Rect Bounds
    {
        get
        {
            var bounds = lines[0].Box;
            foreach (ref readonly var line in lines.AsSpan(1, ShownLines - 1))
            {
                bounds = Rect.FromMinMax(Math.Min(bounds.X, line.Box.X), line.Box.Y, Math.Max(bounds.XMax, line.Box.XMax), bounds.YMax);
            }
            return bounds;
        }
    }

    /// <summary>The first link of an identifier, or null.</summary>
    public TextLink? FindLink(string id)
    {
        foreach (var link in text.Links)
        {
            if (link.Id == id)
                return link;
        }
        return null;
    }

    /// <summary>The link at a point, or null.</summary>
    public TextLink? FindLink(Vector2 point)
    {
        for (var i = 0; i < characters.Length; i++)
        {
            if (text.Pieces[i].Style.Link is >= 0 and var link && characters[i].IsShown && characters[i].Box.Contains(point))
                return text.Links[link];
        }
        return null;
    }

    /// <summary>Where a caret stands before a character: its foot, and up to its head. After the last one it stands at the end.</summary>
    public Rect GetCaret(int character)
    {
        if (character < characters.Length)
            return characters[Math.Max(0, character)].Box with { Width = 0 };
        var last = lines[^1];
        if (last.Count == 0)
            return last.Box with { Width = 0 };
        var box = characters[^1].Box;
        return box with { X = box.XMax, Width = 0 };
    }

    /// <summary>The character that a caret set at a point stands before.</summary>
    public int FindCaret(Vector2 point)
    {
        var line = 0;
        while (line < lines.Length - 1 && point.Y < (lines[line].Box.Y + lines[line + 1].Box.YMax) / 2)
            line++;
        return FindCaret(line, point.X);
    }

    /// <summary>The same within a line.</summary>
    public int FindCaret(int line, float x)
    {
        var (first, end) = (lines[line].First, lines[line].End);
        // The place after a line's end belongs to the next line.
        if (end > first && line < lines.Length - 1)
            end--;
        for (var i = first; i < end; i++)
        {
            if (x < characters[i].Box.Center.X)
                return i;
        }
        return end;
    }

    /// <summary>The line in which a caret before a character stands.</summary>
    public int GetLine(int character) => character < characters.Length ? characters[Math.Max(0, character)].Line : lines.Length - 1;
}
