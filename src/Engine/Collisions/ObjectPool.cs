namespace Lumo.Engine.Collisions;

/// <summary>Keeps up to a number of objects for reuse.</summary>
internal sealed class ObjectPool<T>(Func<T> create, Action<T>? onRelease = null, int maxSize = 128) where T : class
{
    private readonly Stack<T> free = new(10);

    public T Get() => free.TryPop(out var item) ? item : create();

    public void Release(T item)
    {
        onRelease?.Invoke(item);
        if (free.Count < maxSize)
            free.Push(item);
    }
}
