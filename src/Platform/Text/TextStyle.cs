namespace Lumo.Platform.Text;

/// <summary>What tags say about a character. Link is the number of its link in the text, or -1.</summary>
public readonly record struct TextStyle(TextColor? Color, bool IsBold, bool IsUnderlined, int Link)
{
    public static readonly TextStyle Plain = new(null, false, false, -1);
}
