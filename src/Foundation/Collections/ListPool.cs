namespace Lumo.Foundation.Collections;

/// <summary>
/// Lends scratch lists for walks during which anything may happen. Every nested walk gets a list of its own:
/// <c>using (ListPool&lt;Buff&gt;.Rent(out var buffs)) { ... }</c>
/// </summary>
public static class ListPool<T>
{
    /// <summary>The list is empty, and goes back when the lease is disposed of.</summary>
    public static ScratchLease<List<T>, T> Rent(out List<T> list) => new(out list);
}

/// <summary>Lends sets as <see cref="ListPool{T}"/> lends lists.</summary>
public static class SetPool<T>
{
    public static ScratchLease<HashSet<T>, T> Rent(out HashSet<T> set) => new(out set);
}
