namespace Lumo.Platform.Text;

/// <summary>A line of a set text: its characters, the box of what it shows, and the height of its base line.</summary>
public readonly record struct TextLine(int First, int Count, Rect Box, float BaseLine)
{
    /// <summary>Where the dots stand that end a line which had to be cut.</summary>
    internal float? Dots { get; init; }

    public int End => First + Count;
}
