namespace Lumo.Resources;

// Finds assets by their labels and loads them.
public sealed partial class ResourceManager
{
    private const int LEAST_PARALLEL_LOADS = 3;

    public IReadOnlyList<ResourceLocation>? GetLabeledResourceLocations<T>(string nsp, string label) =>
        GetLocator(nsp).Locate(label, GetLocatorType(typeof(T)));

    /// <summary>The assets that carry any of the labels, or all of them. A label that no asset carries narrows nothing, unless it is the first.</summary>
    public ResourceLocation[]? GetLabeledResourceLocations<T>(string nsp, LabelMergeMode mode, params string[] labels)
    {
        if (mode == LabelMergeMode.None)
            return null;
        var found = new List<ResourceLocation>();
        var known = new HashSet<ResourceLocation>(new ResourceLocationEqualityComparer());
        for (var i = 0; i < labels.Length; i++)
        {
            if (GetLabeledResourceLocations<T>(nsp, labels[i]) is not { } locations)
                continue;
            if (mode == LabelMergeMode.Union || (mode == LabelMergeMode.Intersection && i == 0))
                found.AddRange(locations.Where(known.Add));
            else if (mode == LabelMergeMode.Intersection)
                found.RemoveAll(location => !locations.Contains(location, known.Comparer));
        }
        return [.. found];
    }

    /// <summary>Loads several assets at a time. Those that fail are logged and left out.</summary>
    public async Task<(NamespaceID ID, T Asset)[]> LoadResourcesByLocations<T>(IReadOnlyList<ResourceLocation>? locations, TaskProgress? progress = null)
    {
        if (locations is null)
            return [];
        var parallel = Math.Max(LEAST_PARALLEL_LOADS, locations.Count / 10);
        using var permits = new SemaphoreSlim(parallel);
        // In the order of the list, whichever comes first: what is made of the content must not depend on the disk.
        var results = new (NamespaceID, T)?[locations.Count];
        var pending = new Task[locations.Count];
        var completed = 0;
        for (var i = 0; i < locations.Count; i++)
        {
            await permits.WaitAsync();
            progress?.SetCurrentTaskName($"Loading {locations[i].Key}");
            pending[i] = Load(i);
            // Frames go on while a long list is being started.
            if ((i + 1) % (parallel + 1) == 0)
                await Task.Yield();
        }
        await Task.WhenAll(pending);
        progress?.SetProgress(1, FINISHED);
        return [.. results.OfType<(NamespaceID, T)>()];

        async Task Load(int index)
        {
            results[index] = await LoadResource<T>(locations[index]);
            progress?.SetProgress(Interlocked.Increment(ref completed) / (float)locations.Count);
            permits.Release();
        }
    }

    public Task<(NamespaceID ID, T Asset)[]> LoadLabeledResources<T>(string nsp, string label, TaskProgress? progress = null) =>
        LoadResourcesByLocations<T>(GetLabeledResourceLocations<T>(nsp, label), progress);

    public Task<(NamespaceID ID, T Asset)[]> LoadLabeledResources<T>(string nsp, LabelMergeMode mode, params string[] labels) =>
        LoadLabeledResources<T>(nsp, mode, null, labels);

    public Task<(NamespaceID ID, T Asset)[]> LoadLabeledResources<T>(string nsp, LabelMergeMode mode, TaskProgress? progress, params string[] labels) =>
        LoadResourcesByLocations<T>(GetLabeledResourceLocations<T>(nsp, mode, labels), progress);

    /// <summary>One asset by its key; nothing when there is none.</summary>
    public Task<T?> LoadModResource<T>(NamespaceID? id) where T : class =>
        id is null ? Task.FromResult<T?>(null) : LoadModResource<T>(id.SpaceName, id.Path);

    public async Task<T?> LoadModResource<T>(string nsp, string path) where T : class =>
        GetLocator(nsp).Locate(path, typeof(T)) is [var location, ..] ? (T)await Main.Catalogue.LoadAsync(location) : null;

    private async Task<(NamespaceID, T)?> LoadResource<T>(ResourceLocation location)
    {
        try
        {
            return (NamespaceID.Parse(location.Key, Main.BuiltinNamespace), (T)await Main.Catalogue.LoadAsync(location));
        }
        catch (Exception error)
        {
            Log.LogError($"资源（{typeof(T).Name}）{location.Key}加载失败：{error.Message}");
            return null;
        }
    }

    private IResourceLocator GetLocator(string nsp) =>
        Main.ModManager.GetModInfo(nsp)?.ResourceLocator ?? throw new ArgumentException($"There is no mod {nsp}.", nameof(nsp));

    private static Type GetLocatorType(Type type) => type switch
    {
        { IsArray: true } => type.GetElementType()!,
        { IsConstructedGenericType: true } when type.GetGenericTypeDefinition() == typeof(IList<>) => type.GetGenericArguments()[0],
        _ => type,
    };
}
