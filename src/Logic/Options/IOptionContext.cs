/*
 * Separates choosing an option from applying it: a Cache method takes the pending value, the
 * TryGet method of the same type tells whether one is waiting, and FlushCachedOptions is given the
 * options that are to receive them.
 */
namespace Lumo.Logic.Options;

/// <summary>One opening of the options dialog. What needs a reload waits here until the dialog closes.</summary>
public interface IOptionContext
{
    void CacheOptionBool(NamespaceID id, bool value);
    void CacheOptionInt(NamespaceID id, int value);
    void CacheOptionFloat(NamespaceID id, float value);
    void CacheOptionString(NamespaceID id, string value);
    void CacheOptionID(NamespaceID id, NamespaceID value);

    bool TryGetCachedOptionBool(NamespaceID id, out bool value);
    bool TryGetCachedOptionInt(NamespaceID id, out int value);
    bool TryGetCachedOptionFloat(NamespaceID id, out float value);
    bool TryGetCachedOptionString(NamespaceID id, out string? value);
    bool TryGetCachedOptionID(NamespaceID id, out NamespaceID? value);

    void FlushCachedOptions(IGlobalOptions options);
    /// <summary>
    /// Nothing in this interface takes the request back.
    /// </summary>
    void SetNeedReload();
    bool NeedsReload();
}
