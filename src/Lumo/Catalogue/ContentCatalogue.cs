namespace Lumo.Catalogue;

/// <summary>
/// Lists all assets of the built-in content. They are found by this list only: names in documents come from outside and never become
/// parts of a path.
/// </summary>
public sealed class ContentCatalogue(params IReadOnlyList<IAssetSource> sources) : IResourceLocator
{
    private readonly Dictionary<(string KeyOrLabel, Type Type), List<ResourceLocation>> index = [];
    private readonly Dictionary<ResourceLocation, CatalogueEntry> entries = new(new ResourceLocationEqualityComparer());

    /// <summary>Looks through the content. To be awaited before anything else.</summary>
    public async Task<IResourceLocator> Initialize()
    {
        var found = await Task.WhenAll(sources.Select(source => Task.Run(() => source.FindAssets().ToArray())));
        foreach (var entry in found.SelectMany(entry => entry))
            Add(entry);
        return this;
    }

    public IReadOnlyList<ResourceLocation>? Locate(string keyOrLabel, Type type) => index.GetValueOrDefault((keyOrLabel, type));

    /// <summary>Loads on a worker thread; several assets may be asked for at once.</summary>
    public Task<object> LoadAsync(ResourceLocation location) => Task.Run(entries[location].Load);

    private void Add(CatalogueEntry entry)
    {
        var location = entry.Location;
        entries.Add(location, entry);
        foreach (var name in entry.Labels.Prepend(location.Key))
        {
            if (!index.TryGetValue((name, location.ResourceType), out var locations))
                index[(name, location.ResourceType)] = locations = [];
            locations.Add(location);
        }
    }
}
