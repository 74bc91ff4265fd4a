namespace Lumo.Logic.Services;

/// <summary>Translates source texts; numbered placeholders are filled after the translation.</summary>
public interface IGlobalLocalization
{
    string[] GetAllLanguageCodes();
    string GetCurrentLanguage();
    string GetLanguageName(string code);
    string GetText(string textKey, params object?[] args);
    string GetTextParticular(string textKey, string? context, params object?[] args);
    string GetTextPlural(string textKey, string textPlural, long n, params object?[] args);
    string GetTextPluralParticular(string textKey, string textPlural, long n, string? context, params object?[] args);
}
