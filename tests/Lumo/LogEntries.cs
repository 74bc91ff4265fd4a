namespace Lumo.Tests;

/// <summary>What the calling thread logs while this is there.</summary>
internal sealed class LogEntries : IDisposable
{
    private readonly int thread = Environment.CurrentManagedThreadId;
    private readonly List<string> entries = [];

    public LogEntries() => Log.Written += Add;

    public IReadOnlyList<string> All => entries;

    public void Dispose() => Log.Written -= Add;

    private void Add(LogType type, string message, Exception? exception)
    {
        if (Environment.CurrentManagedThreadId == thread)
            entries.Add(message);
    }
}
