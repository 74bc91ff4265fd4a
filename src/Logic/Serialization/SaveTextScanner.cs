using System.Text;

namespace Lumo.Logic.Serialization;

/// <summary>
/// Takes the next document out of a text before anything parses it. The parser calls itself for each level of nesting, so a file of
/// nothing but brackets would end the whole game.
/// </summary>
internal static class SaveTextScanner
{
    public const int MAX_DEPTH = 200;

    /// <summary>Also the most that a compressed file may grow to.</summary>
    public const int MAX_LENGTH = 128 * 1024 * 1024;

    public static string ReadDocument(TextReader reader)
    {
        var text = new StringBuilder();
        var depth = 0;
        var inString = false;
        while (true)
        {
            var read = reader.Read();
            if (read < 0)
                throw new FormatException(text.Length == 0 ? "There is no saved document." : "A saved document ends too early.");
            var c = (char)read;
            if (depth == 0 && text.Length == 0 && (char.IsWhiteSpace(c) || c == '\uFEFF'))
                continue;
            if (text.Length == 0 && c != '{')
                throw new FormatException($"A saved document begins with '{c}'.");
            text.Append(c);
            if (text.Length > MAX_LENGTH)
                throw new FormatException("A saved document is too long.");

            if (inString)
            {
                if (c == '\\' && reader.Read() is var escaped and >= 0)
                    text.Append((char)escaped);
                inString = c != '"';
                continue;
            }
            switch (c)
            {
                case '"': inString = true; break;
                case '{' or '[' or '(':
                    if (++depth > MAX_DEPTH)
                        throw new FormatException("A saved document is nested too deeply.");
                    break;
                case '}' or ']' or ')':
                    if (--depth == 0)
                        return text.ToString();
                    break;
                // The parser knows more ways to quote, in which brackets could hide.
                case '\'' or '/': throw new FormatException($"A saved document has a '{c}' outside its texts.");
            }
        }
    }
}
