namespace Lumo.Foundation;

/// <summary>How grave a log entry is.</summary>
public enum LogType
{
    Information,
    Warning,
    Error,
    Exception,
}

/// <summary>The game's log. Whoever runs the game decides where the entries go.</summary>
public static class Log
{
    /// <summary>Raised for each entry, on the thread that wrote it; the exception is there for exceptions only.</summary>
    public static event Action<LogType, string, Exception?>? Written;

    public static void LogMessage(object? message) => Write(LogType.Information, message);
    public static void LogWarning(object? message) => Write(LogType.Warning, message);
    public static void LogError(object? message) => Write(LogType.Error, message);
    public static void LogException(Exception exception) => Written?.Invoke(LogType.Exception, exception.Message, exception);

    private static void Write(LogType type, object? message) => Written?.Invoke(type, message?.ToString() ?? string.Empty, null);
}
