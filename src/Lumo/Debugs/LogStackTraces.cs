using System.Diagnostics;

namespace Lumo.Debugs;

/// <summary>How much the log tells of where an entry comes from: nothing for information, our own methods for warnings, all for errors.</summary>
internal static class LogStackTraces
{
    public static string Get(LogType type, Exception? exception) => exception is not null ? exception.ToString() : type switch
    {
        LogType.Information => string.Empty,
        LogType.Warning => Describe(frame => frame.GetMethod()?.DeclaringType?.Namespace?.StartsWith(nameof(Lumo), StringComparison.Ordinal) == true),
        _ => Describe(_ => true),
    };

    private static string Describe(Func<StackFrame, bool> isShown)
    {
        var frames = new StackTrace(true).GetFrames()
            .SkipWhile(frame => frame.GetMethod()?.DeclaringType is { } type && (type == typeof(Log) || type.Namespace == typeof(LogStackTraces).Namespace));
        return string.Concat(frames.Where(isShown).Select(frame => new StackTrace(frame).ToString()));
    }
}
