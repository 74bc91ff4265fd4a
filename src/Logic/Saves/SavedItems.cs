namespace Lumo.Logic.Saves;

internal static class SavedItems
{
    /// <summary>Reads a list that may be absent, without the items that cannot be read.</summary>
    public static IEnumerable<T> Restore<TSaved, T>(this TSaved?[]? items, Func<TSaved, T?> restore) where TSaved : class where T : class =>
        (items ?? []).OfType<TSaved>().Select(restore).OfType<T>();
}
