namespace Lumo.Catalogue;

/// <summary>The documents that describe the content, in a folder of their own.</summary>
public sealed class MetaDocuments(string folder) : IAssetSource
{
    private readonly ReadAhead<MetaSource[]> sources = new(() => Find(folder));

    /// <summary>Begins on other threads, for whoever has something else to do first.</summary>
    public MetaDocuments Begin()
    {
        sources.Begin();
        return this;
    }

    public IEnumerable<CatalogueEntry> FindAssets() => sources.Take().Select(source => new CatalogueEntry(
        new ResourceLocation(source.Path, typeof(MetaSource), string.Join(", ", source.Files)), [ResourceLabels.META], () => source));

    private static MetaSource[] Find(string folder)
    {
        var sources = MetaSource.FindAll(folder);
        foreach (var source in sources)
            source.Begin();
        return sources;
    }
}
