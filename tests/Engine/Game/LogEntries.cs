/*
 * Collects messages by listening to the shared Log.Written event while the action runs.
 */
namespace Lumo.Engine.Tests.Game;

/// <summary>What the current thread writes to the log during an action.</summary>
public static class LogEntries
{
    public static List<string> During(Action action)
    {
        var entries = new List<string>();
        var thread = Environment.CurrentManagedThreadId;
        void Add(LogType type, string message, Exception? exception)
        {
            // Tests on other threads may log at the same time, so their messages are left out.
            if (Environment.CurrentManagedThreadId == thread)
                entries.Add(message);
        }

        Log.Written += Add;
        try
        {
            action();
        }
        finally
        {
            // Unsubscribes even when the action throws.
            Log.Written -= Add;
        }
        return entries;
    }
}
