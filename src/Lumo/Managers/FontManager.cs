using Lumo.Platform.Scenes;
using Lumo.Platform.Text;

namespace Lumo.Managers;

/// <summary>Keeps the small pictures that stand in texts, in sets that a text names: sprite="lumo:almanac/icons" index=2.</summary>
public sealed class FontManager : GameComponent
{
    private static readonly NamespaceID placeholder = new("lumo", "tag_icon_placeholder");
    private static readonly NamespaceID placeholderSprite = new("lumo", "almanac/placeholder");

    private readonly Dictionary<NamespaceID, List<InlineSprite>> spriteAssetDict = [];

    public IReadOnlyList<InlineSprite>? GetSpriteAsset(string name) =>
        NamespaceID.TryParse(name, Main.BuiltinNamespace, out var id) ? spriteAssetDict.GetValueOrDefault(id) : null;

    /// <summary>To be called when all pictures are there.</summary>
    public void InitAlmanacTagIcons()
    {
        var resources = Main.ResourceManager;
        var tags = resources.GetAllAlmanacTagMetas().ToArray();
        AddSets(tags.Select(tag => tag.iconSprite)
            .Concat(resources.GetAllAlmanacTagEnumMetas().SelectMany(tagEnum => tagEnum.values).Select(value => value.iconSprite)), true);
        // Keeps room in a text for a badge that is laid over it.
        if (Main.GetFinalSprite(new SpriteReference(placeholderSprite)) is { } room)
            spriteAssetDict[placeholder] = [new InlineSprite(room)];
        // An icon lies on its background.
        AddSets(tags.Select(tag => tag.backgroundSprite), false);
    }

    protected override void OnCreate() => InlineSprites.Add(Find);
    protected override void OnDestroy() => InlineSprites.Remove(Find);

    private InlineSprite? Find(string name, int index) => GetSpriteAsset(name)?.ElementAtOrDefault(index);

    private void AddSets(IEnumerable<SpriteReference?> references, bool takesPlace)
    {
        foreach (var set in references.OfType<SpriteReference>().Where(SpriteReference.IsValid).Distinct().GroupBy(reference => reference.ID!))
        {
            if (!spriteAssetDict.TryGetValue(set.Key, out var sprites))
                spriteAssetDict[set.Key] = sprites = [];
            sprites.AddRange(set.Select(Main.GetFinalSprite).OfType<Sprite>().Select(sprite => new InlineSprite(sprite, takesPlace)));
        }
    }
}
