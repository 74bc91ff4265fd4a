namespace Lumo.Localization;

/// <summary>Translations that belong together, for any number of languages.</summary>
public sealed class LanguagePack(string key)
{
    private readonly List<LanguageAssets> assets = [];

    public string Key { get; } = key;

    public string[] GetLanguages() => [.. assets.Select(language => language.language)];
    public LanguageAssets? GetLanguageAssets(string language)
    {
        foreach (var found in assets)
        {
            if (found.language == language)
                return found;
        }
        return null;
    }

    public LanguageAssets GetOrCreateLanguageAsset(string language)
    {
        if (GetLanguageAssets(language) is { } found)
            return found;
        var created = new LanguageAssets(language);
        assets.Add(created);
        return created;
    }
}
