namespace Lumo.Resources;

public sealed partial class ResourceManager
{
    private readonly Dictionary<Sprite, SpriteReference> spriteReferenceCacheDict = new(ReferenceEqualityComparer.Instance);

    public Sprite? GetSprite(string nsp, string path) => GetSprite(new NamespaceID(nsp, path));
    public Sprite? GetSprite(NamespaceID? id) => FindInMods(id, mod => mod.Sprites);
    public Sprite[]? GetSpriteSheet(NamespaceID? id) => FindInMods(id, mod => mod.SpriteSheets);
    public Sprite? GetModelIcon(NamespaceID? id) => FindInMods(id, mod => mod.ModelIcons);

    public Sprite? GetSprite(SpriteReference? reference)
    {
        if (!SpriteReference.IsValid(reference))
            return null;
        if (!reference.IsSheet)
            return GetSprite(reference.ID);
        return GetSpriteSheet(reference.ID) is { } sheet && reference.Index < sheet.Length ? sheet[reference.Index] : null;
    }

    /// <summary>The name that the content has for a sprite.</summary>
    public SpriteReference? GetSpriteReference(Sprite? sprite) => sprite is null ? null : spriteReferenceCacheDict.GetValueOrDefault(sprite);

    public void AddSpriteReferenceCache(SpriteReference reference, Sprite sprite) => spriteReferenceCacheDict.Add(sprite, reference);

    public void LoadSpriteManifest(string nsp, ModResource resource, SpriteManifest manifest)
    {
        foreach (var (name, sprite) in manifest.spriteEntries ?? [])
        {
            if (string.IsNullOrEmpty(name) || sprite is null)
                continue;
            resource.Sprites.Add(name, sprite);
            AddSpriteReferenceCache(new SpriteReference(new NamespaceID(nsp, name)), sprite);
        }
        foreach (var (name, sheet) in manifest.spritesheetEntries ?? [])
        {
            if (string.IsNullOrEmpty(name) || sheet is null)
                continue;
            resource.SpriteSheets.Add(name, sheet);
            for (var i = 0; i < sheet.Length; i++)
                AddSpriteReferenceCache(new SpriteReference(new NamespaceID(nsp, name), i), sheet[i]);
        }
    }
}
