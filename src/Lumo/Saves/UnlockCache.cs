namespace Lumo.Saves;

/// <summary>Unlocked content, in the order of the game's lists.</summary>
internal sealed class UnlockCache
{
    private readonly HashSet<NamespaceID> known = [];
    private NamespaceID[] ids = [];

    public bool Contains(NamespaceID? id) => id is not null && known.Contains(id);
    public NamespaceID[] ToArray() => [.. ids];

    public void Set(IEnumerable<NamespaceID> unlocked)
    {
        ids = [.. unlocked];
        known.Clear();
        known.UnionWith(ids);
    }
}
