namespace Lumo.Resources;

/// <summary>Loads the content of all mods, and answers every question about it.</summary>
public sealed partial class ResourceManager(MainManager main) : IUnlockContent, IOptionContent
{
    private readonly List<ModResource> modResources = [];

    public MainManager Main { get; } = main;

    public ModResource? GetModResource(string nsp) => modResources.Find(resource => resource.Namespace == nsp);

    private void ClearResources()
    {
        modResources.Clear();
        ClearCaches();
        spriteReferenceCacheDict.Clear();
    }

    /// <summary>A mod's list of one kind.</summary>
    private T? GetList<T>(string nsp, Func<ModResource, T?> list) where T : class => GetModResource(nsp) is { } resource ? list(resource) : null;

    /// <summary>The first record of that name in the mod that the identifier names.</summary>
    private T? Find<T>(NamespaceID? id, Func<ModResource, T[]?> records, Func<T, string> name) where T : class
    {
        if (!NamespaceID.IsValid(id) || GetModResource(id.SpaceName) is not { } resource || records(resource) is not { } all)
            return null;
        foreach (var record in all)
        {
            if (name(record) == id.Path)
                return record;
        }
        return null;
    }

    /// <summary>The records of all mods, one mod after the other.</summary>
    private IEnumerable<T> GetAll<T>(Func<ModResource, IEnumerable<T>?> records) => modResources.SelectMany(resource => records(resource) ?? []);

    /// <summary>The identifiers of the records of all mods.</summary>
    private NamespaceID[] GetAllID<T>(Func<ModResource, IEnumerable<T>?> records, Func<T, string> name) =>
        [.. modResources.SelectMany(resource => (records(resource) ?? []).Select(record => new NamespaceID(resource.Namespace, name(record))))];

    private T? FindInMods<T>(NamespaceID? id, Func<ModResource, Dictionary<string, T>> assets) where T : class
    {
        if (id is null)
            return null;
        foreach (var resource in modResources)
        {
            if (resource.Namespace == id.SpaceName && assets(resource).TryGetValue(id.Path, out var asset))
                return asset;
        }
        return null;
    }
}
