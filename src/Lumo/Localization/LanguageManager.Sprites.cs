namespace Lumo.Localization;

// Sprites with something written on them have others in their place.
public sealed partial class LanguageManager
{
    public Sprite? GetCurrentLanguageSprite(SpriteReference reference) => GetLocalizedSprite(reference, currentLanguage);
    public Sprite? GetCurrentLanguageSprite(Sprite sprite) => GetLocalizedSprite(sprite, currentLanguage);

    public Sprite? GetLocalizedSprite(NamespaceID id, string language)
    {
        foreach (var pack in loadedLanguagePacks)
        {
            if (pack.GetLanguageAssets(language)?.Sprites.GetValueOrDefault(id) is { } sprite)
                return sprite;
        }
        return null;
    }

    public Sprite[]? GetLocalizedSpriteSheet(NamespaceID id, string language)
    {
        foreach (var pack in loadedLanguagePacks)
        {
            if (pack.GetLanguageAssets(language)?.SpriteSheets.GetValueOrDefault(id) is { } sheet)
                return sheet;
        }
        return null;
    }

    public Sprite? GetLocalizedSprite(SpriteReference reference, string language)
    {
        if (reference.ID is not { } id)
            return null;
        return reference.IsSheet ? GetLocalizedSpriteSheet(id, language)?.ElementAtOrDefault(reference.Index) : GetLocalizedSprite(id, language);
    }

    /// <summary>The sprite itself when no language has another.</summary>
    public Sprite GetLocalizedSprite(Sprite sprite, string language) =>
        getSpriteReference(sprite) is { } reference && reference.CheckValidation() && GetLocalizedSprite(reference, language) is { } localized
            ? localized
            : sprite;
}
