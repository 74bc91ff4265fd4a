namespace Lumo.ContentCheck.Texts;

/// <summary>
/// A text that players read, and where it stands. It is looked up in its context, an empty one being none; "{0}" in there is any number.
/// Without a context it is not known in which.
/// </summary>
public sealed record ShownText(string Text, string? Context, string File, int Line)
{
    /// <summary>Between contexts one of which is right.</summary>
    public const char OR = '|';

    /// <summary>Its wide signs tell as much as its letters.</summary>
    public static bool IsChinese(string text) => text.Any(letter => letter is (>= '\u4e00' and <= '\u9fff') or (>= '\uff01' and <= '\uff5e'));
}
