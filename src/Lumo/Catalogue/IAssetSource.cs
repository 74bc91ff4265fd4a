namespace Lumo.Catalogue;

/// <summary>Knows all assets of some kind.</summary>
public interface IAssetSource
{
    /// <summary>May take a while; called once, on a worker thread.</summary>
    IEnumerable<CatalogueEntry> FindAssets();
}
