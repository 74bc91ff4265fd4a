namespace Lumo.Options.Dialogs;

/// <summary>One opening of the options. What would disturb the dialog itself waits here until it closes.</summary>
public abstract class OptionContext : IOptionContext
{
    private readonly Dictionary<NamespaceID, bool> cacheOptionBool = [];
    private readonly Dictionary<NamespaceID, int> cacheOptionInt = [];
    private readonly Dictionary<NamespaceID, float> cacheOptionFloat = [];
    private readonly Dictionary<NamespaceID, string> cacheOptionString = [];
    private readonly Dictionary<NamespaceID, NamespaceID> cacheOptionID = [];
    private bool needReload;

    public virtual void CacheOptionBool(NamespaceID id, bool value) => cacheOptionBool[id] = value;
    public virtual void CacheOptionInt(NamespaceID id, int value) => cacheOptionInt[id] = value;
    public virtual void CacheOptionFloat(NamespaceID id, float value) => cacheOptionFloat[id] = value;
    public virtual void CacheOptionString(NamespaceID id, string value) => cacheOptionString[id] = value;
    public virtual void CacheOptionID(NamespaceID id, NamespaceID value) => cacheOptionID[id] = value;

    public virtual bool TryGetCachedOptionBool(NamespaceID id, out bool value) => cacheOptionBool.TryGetValue(id, out value);
    public virtual bool TryGetCachedOptionInt(NamespaceID id, out int value) => cacheOptionInt.TryGetValue(id, out value);
    public virtual bool TryGetCachedOptionFloat(NamespaceID id, out float value) => cacheOptionFloat.TryGetValue(id, out value);
    public virtual bool TryGetCachedOptionString(NamespaceID id, out string? value) => cacheOptionString.TryGetValue(id, out value);
    public virtual bool TryGetCachedOptionID(NamespaceID id, out NamespaceID? value) => cacheOptionID.TryGetValue(id, out value);

    public virtual void FlushCachedOptions(IGlobalOptions options)
    {
        Flush(cacheOptionBool, options.SetOptionBool);
        Flush(cacheOptionInt, options.SetOptionInt);
        Flush(cacheOptionFloat, options.SetOptionFloat);
        Flush(cacheOptionString, options.SetOptionString);
        Flush(cacheOptionID, options.SetOptionID);
    }

    public virtual void SetNeedReload() => needReload = true;
    public virtual bool NeedsReload() => needReload;

    private static void Flush<T>(Dictionary<NamespaceID, T> cache, Action<NamespaceID, T> set)
    {
        foreach (var (id, value) in cache)
            set(id, value);
        cache.Clear();
    }
}
