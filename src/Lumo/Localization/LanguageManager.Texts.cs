using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text.RegularExpressions;
using Lumo.Platform.Languages;

namespace Lumo.Localization;

// Looks texts up: in the first pack that has them, and else as they stand in the code.
public sealed partial class LanguageManager
{
    private readonly HashSet<string> reportedTexts = [];

    public string _(string text, params object?[] args) => GetLocalizedString(text, currentLanguage, args);
    public string _p(string? context, string text, params object?[] args) => GetLocalizedStringParticular(context, text, currentLanguage, args);
    public string _n(string text, string textPlural, long n, params object?[] args) => GetLocalizedStringPlural(text, textPlural, n, currentLanguage, args);
    public string _n(string text, long n, params object?[] args) => _n(text, text, n, args);
    public string _pn(string? context, string text, string textPlural, long n, params object?[] args) =>
        GetLocalizedStringParticularPlural(context, text, textPlural, n, currentLanguage, args);
    public string _pn(string? context, string text, long n, params object?[] args) => _pn(context, text, text, n, args);

    public string GetText(string textKey, params object?[] args) => _(textKey, args);
    public string GetTextParticular(string textKey, string? context, params object?[] args) => _p(context, textKey, args);
    public string GetTextPlural(string textKey, string textPlural, long n, params object?[] args) => _n(textKey, textPlural, n, args);
    public string GetTextPluralParticular(string textKey, string textPlural, long n, string? context, params object?[] args) =>
        _pn(context, textKey, textPlural, n, args);

    public string GetLocalizedString(string text, string language, params object?[] args) => GetLocalizedStringParticular(null, text, language, args);

    public string GetLocalizedStringParticular(string? context, string text, string language, params object?[] args)
    {
        if (string.IsNullOrEmpty(text))
            return string.Empty;
        return TryGetLocalizedStringParticular(context, text, language, out var translation, args) ? translation : Format(text, args);
    }

    public string GetLocalizedStringPlural(string text, string textPlural, long n, string language, params object?[] args) =>
        GetLocalizedStringParticularPlural(null, text, textPlural, n, language, args);

    public string GetLocalizedStringParticularPlural(string? context, string text, string textPlural, long n, string language, params object?[] args)
    {
        if (string.IsNullOrEmpty(text))
            return string.Empty;
        return TryGetLocalizedStringParticularPlural(context, text, textPlural, n, language, out var translation, args)
            ? translation
            : Format(n == 1 ? text : textPlural, args);
    }

    public bool TryGetLocalizedString(string text, string language, [NotNullWhen(true)] out string? translation, params object?[] args) =>
        TryGetLocalizedStringParticular(null, text, language, out translation, args);

    public bool TryGetLocalizedStringParticular(
        string? context, string text, string language, [NotNullWhen(true)] out string? translation, params object?[] args)
    {
        var key = Catalog.GetKey(context, text);
        return TryFind(key, language, args, catalog => catalog.TryGet(key, out var found) ? found : null, out translation);
    }

    public bool TryGetLocalizedStringPlural(
        string text, string textPlural, long n, string language, [NotNullWhen(true)] out string? translation, params object?[] args) =>
        TryGetLocalizedStringParticularPlural(null, text, textPlural, n, language, out translation, args);

    // Catalogues know a text by its singular only.
    public bool TryGetLocalizedStringParticularPlural(
        string? context, string text, string textPlural, long n, string language, [NotNullWhen(true)] out string? translation, params object?[] args)
    {
        var key = Catalog.GetKey(context, text);
        return TryFind(key, language, args, catalog => catalog.TryGetPlural(key, n, out var found) ? found : null, out translation);
    }

    private bool TryFind(string key, string language, object?[] args, Func<Catalog, string?> lookup, [NotNullWhen(true)] out string? translation)
    {
        translation = null;
        foreach (var pack in loadedLanguagePacks)
        {
            foreach (var (name, catalog) in pack.GetLanguageAssets(language)?.catalogs ?? [])
            {
                if (lookup(catalog) is not { } found)
                    continue;
                try
                {
                    translation = Format(found, args);
                    return true;
                }
                catch (FormatException exception)
                {
                    // Anybody can write a pack. Once is enough: some texts are shown every second.
                    if (reportedTexts.Add($"{pack.Key} {language} {key}"))
                        Log.LogError($"\"{found}\" in {name} of the language pack {pack.Key} cannot be shown: {exception.Message}");
                }
            }
        }
        return false;
    }

    // Such as {0:D999999999}, which takes gigabytes.
    [GeneratedRegex(@"\{[^{}]*[1-9]\d{3}")]
    private static partial Regex WideNumber();

    // Also without arguments, so that braces are doubled in all texts alike.
    private static string Format(string text, object?[] args) => WideNumber().IsMatch(text)
        ? throw new FormatException("A number is too wide.")
        : string.Format(CultureInfo.InvariantCulture, text, args);
}
