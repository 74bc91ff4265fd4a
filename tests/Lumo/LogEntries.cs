using System.Collections.Concurrent;

namespace Lumo.Tests;

/// <summary>What the calling thread logs while this is there; or all threads, those of other tests too.</summary>
internal sealed class LogEntries : IDisposable
{
    private readonly int? thread;
    private readonly ConcurrentQueue<string> entries = [];

    public LogEntries(bool ofAllThreads = false)
    {
        thread = ofAllThreads ? null : Environment.CurrentManagedThreadId;
        Log.Written += Add;
    }

    public IReadOnlyList<string> All => [.. entries];

    public void Dispose() => Log.Written -= Add;

    private void Add(LogType type, string message, Exception? exception)
    {
        if (thread is null || Environment.CurrentManagedThreadId == thread)
            entries.Enqueue(message);
    }
}
