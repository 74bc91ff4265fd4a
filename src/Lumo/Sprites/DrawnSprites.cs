using Lumo.Platform.Art;

namespace Lumo.Sprites;

/// <summary>The game's drawings, a manifest for each subject.</summary>
/// <param name="load">All drawings are drawn together, when the first of them is needed.</param>
/// <param name="early">The subjects that are seen before the title screen.</param>
public sealed class DrawnSprites(ArtSource art, Func<ArtLibrary> load, params IReadOnlyList<string> early) : IAssetSource
{
    private readonly Lazy<ArtLibrary> library = new(load);

    public IEnumerable<CatalogueEntry> FindAssets() =>
        from name in art.Names()
        group name by GetSubject(name) into subject
        select new CatalogueEntry(
            new ResourceLocation($"art/{subject.Key}", typeof(SpriteManifest), subject.Key),
            [ResourceLabels.SPRITE_MANIFEST, early.Contains(subject.Key) ? ResourceLabels.INIT : ResourceLabels.MAIN],
            () => CreateManifest([.. subject]));

    private SpriteManifest CreateManifest(string[] names)
    {
        var sheets = names.Select(name => (Name: name, Sprites: library.Value.Sheet(name).ToArray())).ToLookup(sheet => sheet.Sprites.Length > 1);
        return new SpriteManifest
        {
            spriteEntries = [.. sheets[false].Select(sheet => new SpriteEntry(sheet.Name, sheet.Sprites[0]))],
            spritesheetEntries = [.. sheets[true].Select(sheet => new SpriteSheetEntry(sheet.Name, sheet.Sprites))],
        };
    }

    private static string GetSubject(string name) => name.LastIndexOf('/') is var slash and >= 0 ? name[..slash] : "common";
}
