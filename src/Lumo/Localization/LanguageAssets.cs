using Lumo.Platform.Languages;

namespace Lumo.Localization;

/// <summary>What a pack has for one language.</summary>
public sealed class LanguageAssets(string language)
{
    public string language { get; } = language;

    /// <summary>By the names of their files. Of several that have a text, the first counts.</summary>
    public OrderedDictionary<string, Catalog> catalogs { get; } = [];

    /// <summary>What stands in the place of the content's sprites.</summary>
    public Dictionary<NamespaceID, Sprite> Sprites { get; } = [];

    /// <summary>The same for sheets, in the order of their own sprites.</summary>
    public Dictionary<NamespaceID, Sprite[]> SpriteSheets { get; } = [];
}
