namespace Lumo.Catalogue;

/// <summary>Something from the disk, which another thread may read before it is asked for. Whoever asks gets one of their own.</summary>
public sealed class ReadAhead<T>(Func<T> read)
{
    private Task<T>? ahead;

    public void Begin() => ahead = Task.Run(read);
    public T Take() => Interlocked.Exchange(ref ahead, null) is { } reading ? reading.GetAwaiter().GetResult() : read();
}
