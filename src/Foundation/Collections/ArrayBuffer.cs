namespace Lumo.Foundation.Collections;

/// <summary>
/// A growing array that is cleared and refilled without allocating. Made for walking a copy by index while the original changes; what
/// lies at or beyond <see cref="Count"/> is stale.
/// </summary>
public class ArrayBuffer<T>(int length)
{
    private int currentIndex;
    private T[] array = new T[length];

    public int Count => currentIndex;
    public T this[int index] => array[index];

    public void Add(T item)
    {
        if (currentIndex >= array.Length)
            Expand();
        array[currentIndex++] = item;
    }

    /// <summary>Appends; clear first for a fresh copy.</summary>
    public void CopyFrom(IEnumerable<T> source)
    {
        foreach (var item in source)
            Add(item);
    }

    public void Clear() => currentIndex = 0;

    public void Expand() => Array.Resize(ref array, array.Length * 2);
}
