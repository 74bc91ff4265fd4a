namespace Lumo.Foundation.Collections;

/// <summary>
/// Lends scratch lists for walks during which anything may happen. Every nested walk gets a list of its own:
/// <c>using (ListPool&lt;Buff&gt;.Rent(out var buffs)) { ... }</c>
/// </summary>
public static class ListPool<T>
{
    [ThreadStatic]
    private static Stack<List<T>>? free;

    /// <summary>The list is empty, and goes back when the lease is disposed of.</summary>
    public static Lease Rent(out List<T> list)
    {
        free ??= [];
        if (!free.TryPop(out list!))
            list = [];
        return new Lease(list);
    }

    public readonly ref struct Lease(List<T> list)
    {
        public void Dispose()
        {
            list.Clear();
            free!.Push(list);
        }
    }
}
