using System.Buffers;
using System.Text;

namespace Lumo.Logic.Serialization;

/// <summary>
/// Takes the next document out of a text before anything parses it. The parser calls itself for each level of nesting, so a file of
/// nothing but brackets would end the whole game.
/// </summary>
internal class SaveTextScanner
{
    public const int MAX_DEPTH = 200;

    /// <summary>
    /// Also the most that a compressed file may grow to. A battle of a thousand entities takes half of it; what is parsed can take thirty
    /// times as much memory as its text.
    /// </summary>
    public const int MAX_LENGTH = 16 * 1024 * 1024;

    // The parser knows more ways to quote than we write, and brackets could hide there.
    private static readonly SearchValues<char> marks = SearchValues.Create("{}[]()\"'/");
    private static readonly SearchValues<char> marksInText = SearchValues.Create("\"\\");
    private int depth;

    /// <summary>Each document begins on a line of its own.</summary>
    public static string ReadDocument(TextReader reader)
    {
        var scanner = new SaveTextScanner();
        var document = new StringBuilder();
        while (reader.ReadLine() is { } line)
        {
            if (document.Length == 0 && string.IsNullOrWhiteSpace(line))
                continue;
            if (document.Length == 0 && line.TrimStart()[0] is not '{' and var first)
                throw new FormatException($"A saved document begins with '{first}'.");
            if (document.Length + line.Length > MAX_LENGTH)
                throw new FormatException("A saved document is too long.");
            var isWhole = scanner.PassesEnd(line);
            // Most documents are one long line.
            if (isWhole && document.Length == 0)
                return line;
            document.AppendLine(line);
            if (isWhole)
                return document.ToString();
        }
        throw new FormatException(document.Length == 0 ? "There is no saved document." : "A saved document ends too early.");
    }

    private bool PassesEnd(ReadOnlySpan<char> line)
    {
        while (line.IndexOfAny(marks) is var i and >= 0)
        {
            var mark = line[i];
            line = line[(i + 1)..];
            switch (mark)
            {
                case '"':
                    line = SkipText(line);
                    break;
                case '{' or '[' or '(':
                    if (++depth > MAX_DEPTH)
                        throw new FormatException("A saved document is nested too deeply.");
                    break;
                case '}' or ']' or ')':
                    if (--depth > 0)
                        break;
                    return line.IsWhiteSpace() ? true : throw new FormatException("Something follows a saved document.");
                default:
                    throw new FormatException($"A saved document has a '{mark}' outside its texts.");
            }
        }
        return false;
    }

    private static ReadOnlySpan<char> SkipText(ReadOnlySpan<char> line)
    {
        while (line.IndexOfAny(marksInText) is var i and >= 0)
        {
            if (line[i] == '"')
                return line[(i + 1)..];
            line = line[Math.Min(i + 2, line.Length)..];
        }
        throw new FormatException("A text in a saved document does not end.");
    }
}
