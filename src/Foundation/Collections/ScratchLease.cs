namespace Lumo.Foundation.Collections;

/// <summary>A collection that is lent for a walk, and goes back empty when the lease is disposed of.</summary>
public readonly ref struct ScratchLease<TCollection, T> where TCollection : class, ICollection<T>, new()
{
    [ThreadStatic]
    private static Stack<TCollection>? free;

    private readonly TCollection lent;

    internal ScratchLease(out TCollection lent)
    {
        free ??= [];
        if (!free.TryPop(out lent!))
            lent = new TCollection();
        this.lent = lent;
    }

    public void Dispose()
    {
        lent.Clear();
        free!.Push(lent);
    }
}
