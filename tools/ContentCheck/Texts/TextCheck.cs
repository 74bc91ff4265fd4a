/*
 * Compares the English catalogues with the Chinese texts of documents, templates and code. The
 * constructor reads the catalogues once into a lookup, which both searches share. FindMissing
 * starts from the shown texts and asks for a translated entry in a fitting context; FindMistakes
 * looks at the entries alone.
 */
using System.Text.RegularExpressions;
using Lumo.Platform.Documents;
using Lumo.Platform.Languages;

namespace Lumo.ContentCheck.Texts;

/// <summary>Holds the English catalogues against everything that players read.</summary>
public sealed partial class TextCheck
{
    private const string LANGUAGE = "en-US";

    /// <summary>
    /// One text may have entries in several contexts and files. An unknown text gives an empty
    /// sequence, so FindMissing needs no test for it.
    /// </summary>
    private readonly ILookup<string, (string File, CatalogEntry Entry)> entries;
    private readonly string content;

    public TextCheck(string content)
    {
        this.content = content;
        var folder = $"{content}/languages/{LANGUAGE}";
        string[] files = Directory.Exists(folder) ? Directory.GetFiles(folder, "*.po") : [];
        // The order of the files decides which of two equal entries counts as the first. The entry
        // with an empty text is the header of a catalogue and no translation.
        entries = files.Order(StringComparer.Ordinal)
            .SelectMany(file => Read(file).Select(entry => (file, entry)))
            .Where(item => item.entry.Text.Length > 0)
            .ToLookup(item => item.entry.Text);
    }

    /// <summary>Texts without a translation, each where it stands first.</summary>
    public IEnumerable<ShownText> FindMissing(string root) => DocumentTexts.Find($"{content}/metas")
        .Concat(TemplateTexts.Find($"{content}/templates"))
        .Concat(CodeTexts.Find(root))
        .Where(shown => !entries[shown.Text].Any(item => item.Entry.IsTranslated && IsContext(item.Entry.Context ?? string.Empty, shown.Context)))
        .DistinctBy(shown => (shown.Text, shown.Context));

    /// <summary>Translations that the game cannot show, or not where they belong.</summary>
    public IEnumerable<Mistake> FindMistakes()
    {
        foreach (var (file, entry) in entries.SelectMany(group => group))
        {
            // Either form may lend its placeholders to any translation. They are compared whole,
            // so "{0:0.0}" is strange where the text has only "{0}".
            var known = Placeholder().Matches(entry.Text + entry.TextPlural).Select(match => match.Value).ToHashSet();
            foreach (var strange in entry.Translations.SelectMany(text => Placeholder().Matches(text)).Where(match => !known.Contains(match.Value)))
                yield return new Mistake(file, entry.Line, "msgstr", $"{strange.Value} has no counterpart in the text");
            // One round is no rounds.
            if (entry.TextPlural is null && entry.Translations.Select(text => Several().Match(text)).FirstOrDefault(match => match.Success) is { } several)
                yield return new Mistake(file, entry.Line, "msgstr", $"\"{several.Value}\" wants another form for one, with msgid_plural");
        }
        foreach (var same in entries.SelectMany(group => group).GroupBy(item => item.Entry.Key).Where(group => group.Count() > 1))
        {
            // The first entry is the measure. Equal repetitions pass, and each key gives at most
            // one mistake.
            if (same.Skip(1).FirstOrDefault(item => !item.Entry.Translations.SequenceEqual(same.First().Entry.Translations)) is { Entry: { } other } second)
                yield return new Mistake(second.File, other.Line, "msgid", $"{Path.GetFileName(same.First().File)} translates this in another way");
        }
    }

    private static IReadOnlyList<CatalogEntry> Read(string file)
    {
        using var reader = File.OpenText(file);
        return TextCatalog.Read(reader);
    }

    /// <summary>
    /// An unknown context accepts any, and "a|b" accepts a or b. With a number in it, "day {0}" is
    /// turned into a pattern that fits "day 12" but not "day x".
    /// </summary>
    private static bool IsContext(string context, string? expected) =>
        expected is null || expected.Split(ShownText.OR).Contains(context)
            || (expected.Contains("{0}") && Regex.IsMatch(context, $"^{Regex.Escape(expected).Replace(@"\{0}", @"\d+")}$"));

    /// <summary>
    /// Fits "{0} waves" and "{0} more waves", but not "{0} is", which ends in s without being a
    /// plural.
    /// </summary>
    [GeneratedRegex(@"\{\d+\} (?!is\b|was\b|has\b)(?:more |other )?[a-z]+s\b")]
    private static partial Regex Several();

    [GeneratedRegex(@"\{\d+[^}]*\}")]
    private static partial Regex Placeholder();
}
