/*
 * Implements ITranslationProvider as a component without texts of its own: lookups, the current
 * language and the language event go to the provider that a subclass returns from Translations.
 * That property is read again on each call, so a subclass may switch providers, or throw while it
 * has none, as TranslationProxy does.
 */
namespace YomriI18n;

/// <summary>Hands everything on to another provider.</summary>
public abstract class TranslationProvider : Component, ITranslationProvider
{
    /// <summary>
    /// Handlers go to the provider that Translations returns at that moment, so subscribe and
    /// unsubscribe while it is the same one.
    /// </summary>
    public event Action? OnLanguageChange
    {
        add => Translations.OnLanguageChange += value;
        remove => Translations.OnLanguageChange -= value;
    }

    public string CurrentLang
    {
        get => Translations.CurrentLang;
        set => Translations.CurrentLang = value;
    }

    protected abstract ITranslationProvider Translations { get; }

    public string _(string text) => Translations._(text);
    public string _(string text, params object?[] args) => Translations._(text, args);
    public string _n(string text, string pluralText, long n) => Translations._n(text, pluralText, n);
    public string _n(string text, string pluralText, long n, params object?[] args) => Translations._n(text, pluralText, n, args);
    public string _p(string context, string text) => Translations._p(context, text);
    public string _p(string context, string text, params object?[] args) => Translations._p(context, text, args);
    public string _pn(string context, string text, string pluralText, long n) => Translations._pn(context, text, pluralText, n);
    public string _pn(string context, string text, string pluralText, long n, params object?[] args) => Translations._pn(context, text, pluralText, n, args);
}
