using System.Globalization;

namespace Lumo.Host.Services;

/// <summary>Shows all texts as they stand in the code.</summary>
public class SourceTexts : IGlobalLocalization
{
    public string[] GetAllLanguageCodes() => ["zh-Hans"];
    public string GetCurrentLanguage() => "zh-Hans";
    public string GetLanguageName(string code) => code;
    public string GetText(string textKey, params object?[] args) => string.Format(CultureInfo.InvariantCulture, textKey, args);
    public string GetTextParticular(string textKey, string? context, params object?[] args) => GetText(textKey, args);
    public string GetTextPlural(string textKey, string textPlural, long n, params object?[] args) => GetText(n == 1 ? textKey : textPlural, args);
    public string GetTextPluralParticular(string textKey, string textPlural, long n, string? context, params object?[] args) =>
        GetTextPlural(textKey, textPlural, n, args);
}
