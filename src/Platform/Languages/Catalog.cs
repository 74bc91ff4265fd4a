using System.Diagnostics.CodeAnalysis;

namespace Lumo.Platform.Languages;

/// <summary>
/// The translations of one language, in gettext's form. A text is looked up by itself, and by its context where the same text stands for
/// different things.
/// </summary>
public sealed class Catalog
{
    private const char CONTEXT_END = '\u0004';

    private readonly Dictionary<string, string[]> translations = [];
    private readonly Func<long, long> pluralRule;

    public Catalog(IEnumerable<CatalogEntry> entries)
    {
        foreach (var entry in entries.Where(entry => entry.IsTranslated))
        {
            if (!translations.TryAdd(entry.Key, entry.Translations))
                throw new FormatException($"\"{entry.Text}\" is translated twice in the context \"{entry.Context}\".");
        }
        pluralRule = PluralRule.Parse(GetHeader("Plural-Forms"));
    }

    public static string GetKey(string? context, string text) => string.IsNullOrEmpty(context) ? text : context + CONTEXT_END + text;

    public bool Contains(string key) => translations.ContainsKey(key);

    public bool TryGet(string key, [NotNullWhen(true)] out string? translation)
    {
        translation = translations.GetValueOrDefault(key)?[0];
        return translation is not null;
    }

    /// <summary>The form that the language has for a number. The key is that of the singular.</summary>
    public bool TryGetPlural(string key, long n, [NotNullWhen(true)] out string? translation)
    {
        translation = null;
        if (!translations.TryGetValue(key, out var forms))
            return false;
        var form = pluralRule(n);
        translation = forms[form >= 0 && form < forms.Length ? form : 0];
        return true;
    }

    /// <summary>One of the lines about the catalogue itself, which stand where the translation of nothing would.</summary>
    public string? GetHeader(string name)
    {
        var line = translations.GetValueOrDefault(string.Empty)?[0].Split('\n').FirstOrDefault(line => line.StartsWith(name + ':', StringComparison.Ordinal));
        return line?[(name.Length + 1)..].Trim();
    }
}
