using YomriI18n;

namespace Lumo.Localization;

/// <summary>Lets the interface speak the player's language.</summary>
public sealed class LanguageProvider : ITranslationProvider
{
    private readonly LanguageManager manager;
    private readonly IGlobalOptions options;

    public LanguageProvider(LanguageManager manager, IGlobalOptions options)
    {
        this.manager = manager;
        this.options = options;
        manager.OnLanguageChanged += _ => OnLanguageChange?.Invoke();
    }

    public event Action? OnLanguageChange;

    public string CurrentLang
    {
        get => manager.GetCurrentLanguage();
        set => options.SetLanguage(value);
    }

    public string _(string text) => manager._(text);
    public string _(string text, params object?[] args) => manager._(text, args);
    public string _n(string text, string pluralText, long n) => manager._n(text, pluralText, n);
    public string _n(string text, string pluralText, long n, params object?[] args) => manager._n(text, pluralText, n, args);
    public string _p(string context, string text) => manager._p(context, text);
    public string _p(string context, string text, params object?[] args) => manager._p(context, text, args);
    public string _pn(string context, string text, string pluralText, long n) => manager._pn(context, text, pluralText, n);
    public string _pn(string context, string text, string pluralText, long n, params object?[] args) => manager._pn(context, text, pluralText, n, args);
}
