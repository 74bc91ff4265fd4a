/*
 * Reads a translators' catalogue line by line into entries. ReadLine sorts the lines, ReadField
 * opens a named text, and lines that hold only a quoted text are added to the one opened last. The
 * fields gather a single entry at a time; the format has no end mark, so EndEntry stores it when a
 * line of the next one appears, or when the input ends. Malformed lines throw a FormatException
 * with the line's number.
 */
using System.Text;

namespace Lumo.Platform.Languages;

/// <summary>Reads catalogues as translators write them (".po").</summary>
public sealed class TextCatalog
{
    private readonly List<CatalogEntry> entries = [];
    /// <summary>
    /// Translations by the number of their form, 0 for a plain msgstr.
    /// </summary>
    private readonly SortedDictionary<int, StringBuilder> forms = [];
    private StringBuilder? context;
    private StringBuilder? text;
    private StringBuilder? plural;
    /// <summary>
    /// The same builder as one of the texts above or in forms, so what is appended here lands
    /// there.
    /// </summary>
    private StringBuilder? current;
    private bool isFuzzy;
    private int start;
    private int line;

    private TextCatalog()
    {
    }

    public static IReadOnlyList<CatalogEntry> Read(TextReader reader)
    {
        var catalog = new TextCatalog();
        while (reader.ReadLine() is { } content)
        {
            catalog.line++;
            catalog.ReadLine(content.Trim());
        }
        // No line follows the last entry to close it.
        catalog.EndEntry();
        return catalog.entries;
    }

    private void ReadLine(string content)
    {
        // Blank lines do not end an entry.
        if (content.Length == 0)
            return;
        // A comment, a context or a text after the translation belongs to the next entry.
        if (forms.Count > 0 && (content[0] == '#' || StartsWith(content, "msgctxt") || StartsWith(content, "msgid")))
            EndEntry();
        // Flags stand before the text they concern, so the mark is kept until EndEntry stores the
        // entry.
        if (content[0] == '#')
            isFuzzy |= content.StartsWith("#,", StringComparison.Ordinal) && content.Contains("fuzzy", StringComparison.Ordinal);
        else if (content[0] == '"')
            (current ?? throw Fail("a text without a name")).Append(Unquote(content));
        else
            ReadField(content);
    }

    private void ReadField(string content)
    {
        var space = content.IndexOfAny([' ', '\t']);
        if (space < 0)
            throw Fail("a name without a text");
        // Line becomes that of the msgctxt or msgid that opens the entry, not of the comments
        // above it.
        if (context is null && text is null)
            start = line;
        current = new StringBuilder(Unquote(content[space..].Trim()));
        switch (content[..space])
        {
            case "msgctxt":
                context = current;
                break;
            case "msgid":
                text = current;
                break;
            case "msgid_plural":
                plural = current;
                break;
            case "msgstr":
                forms.Add(0, current);
                break;
            // Forms must come as 0, 1, 2 without gaps; msgstr[1] straight after msgid_plural falls
            // through to the error.
            case ['m', 's', 'g', 's', 't', 'r', '[', .. var number, ']'] when int.TryParse(number, out var form) && form == forms.Count:
                forms.Add(form, current);
                break;
            default:
                throw Fail($"an unknown name {content[..space]}");
        }
    }

    private void EndEntry()
    {
        // Nothing is open at the end of an empty input or one that holds only comments.
        if (text is null && forms.Count == 0)
            return;
        if (text is null || forms.Count == 0)
            throw Fail("half an entry before");
        entries.Add(new CatalogEntry(context?.ToString(), text.ToString(), plural?.ToString(), [.. forms.Values.Select(form => form.ToString())])
        {
            // The entry with the empty text holds the catalogue's headers. It never counts as
            // fuzzy, or Catalog would skip it and lose the plural rule.
            Line = start,
            IsFuzzy = isFuzzy && text.Length > 0,
        });
        // ReadField takes context and text being null as the sign of a new entry.
        context = text = plural = current = null;
        forms.Clear();
        isFuzzy = false;
    }

    private string Unquote(string quoted)
    {
        // A lone quote would pass as both the opening and the closing one, hence the length.
        if (quoted.Length < 2 || quoted[0] != '"' || quoted[^1] != '"')
            throw Fail("a text without its quotes");
        var result = new StringBuilder(quoted.Length);
        for (var i = 1; i < quoted.Length - 1; i++)
        {
            if (quoted[i] != '\\')
            {
                result.Append(quoted[i]);
                continue;
            }
            // Steps onto the escaped character. In "a\" that is the closing quote, which the
            // condition below refuses, so the text fails as unfinished.
            result.Append(quoted[++i] switch
            {
                'n' => '\n',
                't' => '\t',
                'r' => '\r',
                '"' when i < quoted.Length - 1 => '"',
                '\\' => '\\',
                var other => throw Fail($"an unknown \\{other}"),
            });
        }
        return result.ToString();
    }

    private static bool StartsWith(string content, string name) => content.StartsWith(name, StringComparison.Ordinal);
    private FormatException Fail(string what) => new($"Line {line}: {what}.");
}
