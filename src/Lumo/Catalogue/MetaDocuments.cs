namespace Lumo.Catalogue;

/// <summary>The documents that describe the content, in a folder of their own.</summary>
public sealed class MetaDocuments(string folder) : IAssetSource
{
    public IEnumerable<CatalogueEntry> FindAssets() => MetaSource.FindAll(folder).Select(source => new CatalogueEntry(
        new ResourceLocation(source.Path, typeof(MetaSource), string.Join(", ", source.Files)), [ResourceLabels.META], source.ReadAhead));
}
