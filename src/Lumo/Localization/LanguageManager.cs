using Lumo.Platform.Languages;
using YomriI18n;

namespace Lumo.Localization;

/// <summary>Shows all texts in the player's language. A text stands in the code in Chinese, and that is its name for translators.</summary>
public sealed partial class LanguageManager : IGlobalLocalization, IDisposable
{
    public const string SOURCE_LANGUAGE = "zh-Hans";

    [TranslateMsg("当前语言名称", LogicStrings.CONTEXT_LANGUAGE_NAME)]
    public const string CURRENT_LANGUAGE_NAME = "中文";

    private readonly IGlobalOptions options;
    private readonly Func<Sprite?, SpriteReference?> getSpriteReference;
    private readonly Func<string> getSystemLanguage;
    private readonly List<string> allLanguages = [SOURCE_LANGUAGE];
    // The first one has the most to say.
    private readonly List<LanguagePack> loadedLanguagePacks = [];
    private string currentLanguage = SOURCE_LANGUAGE;

    /// <param name="options">Where the player chooses a language.</param>
    /// <param name="getSpriteReference">Where a sprite of the content comes from.</param>
    /// <param name="getSystemLanguage">The language of the computer, for players who have not chosen any.</param>
    public LanguageManager(IGlobalOptions options, Func<Sprite?, SpriteReference?> getSpriteReference, Func<string>? getSystemLanguage = null)
    {
        this.options = options;
        this.getSpriteReference = getSpriteReference;
        this.getSystemLanguage = getSystemLanguage ?? SystemLanguage.Find;
        OptionsManager.OnOptionChangedString += OnOptionChanged;
    }

    /// <summary>Raised with the new language, also when it is the old one.</summary>
    public event Action<string>? OnLanguageChanged;

    public string GetCurrentLanguage() => currentLanguage;
    public string[] GetAllLanguageCodes() => [.. allLanguages];

    /// <summary>As the language's own translators call it.</summary>
    public string GetLanguageName(string code)
    {
        if (TryGetLocalizedStringParticular(LogicStrings.CONTEXT_LANGUAGE_NAME, CURRENT_LANGUAGE_NAME, code, out var name))
            return name;
        return LanguageTable.GetNativeName(code) is { } nativeName ? $"{nativeName}({code})" : code;
    }

    public string GetEnvironmentLanguage() => GetEnvironmentLanguage(getSystemLanguage(), allLanguages);

    /// <summary>The first language that is the computer's, or of the same family.</summary>
    public static string GetEnvironmentLanguage(string systemLanguage, IEnumerable<string> languages)
    {
        var family = GetFamily(systemLanguage).ToArray();
        return languages.FirstOrDefault(code => GetFamily(code).Intersect(family).Any()) ?? SOURCE_LANGUAGE;

        // Some systems name a region and some do not; packs neither.
        static IEnumerable<string> GetFamily(string code) => new[] { code, LanguageTable.GetParent(code) }.Where(name => name.Length > 0);
    }

    /// <summary>Back to the source language when the current one went with its pack.</summary>
    public void ValidateCurrentLanguage()
    {
        if (!allLanguages.Contains(currentLanguage))
            options.SetLanguage(allLanguages[0]);
    }

    public void CallLanguageChanged(string language) => OnLanguageChanged?.Invoke(language);

    public void Dispose() => OptionsManager.OnOptionChangedString -= OnOptionChanged;

    private void OnOptionChanged(NamespaceID id, string? value)
    {
        if (id != LogicOptionItemID.language)
            return;
        currentLanguage = string.IsNullOrEmpty(value) ? GetEnvironmentLanguage() : value;
        CallLanguageChanged(currentLanguage);
    }
}
