namespace Lumo.Platform.Text;

/// <summary>Answers what is written when a character is typed at a place of a text: the same, another one, or '\0' for nothing.</summary>
public delegate char TextFilter(string text, int place, char typed);

/// <summary>The filters of the usual kinds of content.</summary>
public static class TextFilters
{
    private const string EMAIL_SIGNS = "!#$%&'*+-/=?^_`{|}~.@";

    public static TextFilter? Of(TextContentType type) => type switch
    {
        TextContentType.IntegerNumber => static (text, place, c) => Keep(c, char.IsAsciiDigit(c) && !IsBeforeSign(text, place) || IsSign(text, place, c)),
        TextContentType.DecimalNumber => static (text, place, c) =>
            Keep(c, char.IsAsciiDigit(c) && !IsBeforeSign(text, place) || IsSign(text, place, c)
                || (c == '.' && !text.Contains('.') && !IsBeforeSign(text, place))),
        TextContentType.Alphanumeric => static (_, _, c) => Keep(c, char.IsLetterOrDigit(c)),
        TextContentType.Name => static (text, place, c) =>
            Keep(c, char.IsLetter(c) || char.IsSurrogate(c) || (c is '\'' or '-' or ' ' or '·' && place > 0 && text[place - 1] != c)),
        TextContentType.EmailAddress => static (text, _, c) =>
            Keep(c, char.IsAsciiLetterOrDigit(c) || (EMAIL_SIGNS.Contains(c) && !(c == '@' && text.Contains('@')))),
        TextContentType.Pin => static (_, _, c) => Keep(c, char.IsAsciiDigit(c)),
        _ => null,
    };

    private static char Keep(char c, bool isAllowed) => isAllowed ? c : '\0';
    private static bool IsSign(string text, int place, char c) => c == '-' && place == 0 && !text.StartsWith('-');
    private static bool IsBeforeSign(string text, int place) => place == 0 && text.StartsWith('-');
}
