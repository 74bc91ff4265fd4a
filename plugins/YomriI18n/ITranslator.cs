namespace YomriI18n;

/// <summary>
/// Translates texts: plain ones, plural forms (n), texts with a context (p), and both. What has no translation stays as it is.
/// </summary>
public interface ITranslator
{
    /// <summary>Such as "en-US".</summary>
    string CurrentLang { get; set; }

    string _(string text);
    string _(string text, params object?[] args);
    string _n(string text, string pluralText, long n);
    string _n(string text, string pluralText, long n, params object?[] args);
    string _p(string context, string text);
    string _p(string context, string text, params object?[] args);
    string _pn(string context, string text, string pluralText, long n);
    string _pn(string context, string text, string pluralText, long n, params object?[] args);
}
