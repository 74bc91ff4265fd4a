/*
 * Answers the interface's requests for translations from the English catalogues, which are read
 * once, when the object is made. All overloads end in _p or _pn, which look up a key of context
 * and text and fall back to the text they were given.
 */
using Lumo.Platform.Languages;
using YomriI18n;

namespace Lumo.Look;

/// <summary>Shows the interface to those who read English; words there are longer.</summary>
internal sealed class English : ITranslationProvider
{
    /// <summary>
    /// Of several entries with the same key the first counts.
    /// </summary>
    private readonly Catalog catalog = new(Directory.EnumerateFiles($"{Content.Folder}/languages/en-US", "*.po").SelectMany(Read).Where(entry => entry.Text.Length > 0).DistinctBy(entry => entry.Key));

    /// <summary>
    /// Subscribers are not kept, as the event is never raised.
    /// </summary>
    public event Action? OnLanguageChange { add { } remove { } }
    public string CurrentLang { get; set; } = "en-US";

    public string _(string text) => _p("", text);
    /// <summary>
    /// The lookup comes before the formatting, because the catalogue knows the text with its "{0}".
    /// </summary>
    public string _(string text, params object?[] args) => string.Format(_(text), args);
    public string _n(string text, string pluralText, long n) => _pn("", text, pluralText, n);
    /// <summary>
    /// The number n only chooses the form; to be shown it must be among the arguments too.
    /// </summary>
    public string _n(string text, string pluralText, long n, params object?[] args) => string.Format(_n(text, pluralText, n), args);
    public string _p(string context, string text) => catalog.TryGet(Catalog.GetKey(context, text), out var translation) ? translation : text;
    public string _p(string context, string text, params object?[] args) => string.Format(_p(context, text), args);
    public string _pn(string context, string text, string pluralText, long n) =>
        catalog.TryGetPlural(Catalog.GetKey(context, text), n, out var translation) ? translation : n == 1 ? text : pluralText;
    public string _pn(string context, string text, string pluralText, long n, params object?[] args) => string.Format(_pn(context, text, pluralText, n), args);

    private static IReadOnlyList<CatalogEntry> Read(string file)
    {
        using var reader = File.OpenText(file);
        return TextCatalog.Read(reader);
    }
}
