using System.Runtime.CompilerServices;

namespace YomriI18n;

/// <summary>Marks a text in code that players read, so that it gets into the list for translators.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class TranslateMsgAttribute(
    string? comment = null,
    string? context = null,
    string? plural = null,
    bool selfPlural = false,
    [CallerFilePath] string path = "",
    [CallerLineNumber] int line = 0) : Attribute
{
    public string? Comment { get; } = comment;
    public string? Context { get; } = context;
    public string? Plural { get; } = plural;
    /// <summary>The text is its own plural.</summary>
    public bool SelfPlural { get; } = selfPlural;
    /// <summary>File and line of the text.</summary>
    public string Reference { get; } = $"{GetRelativePath(path)}:{line}";

    // The files are where the program was built, which is not where it runs.
    private static string GetRelativePath(string path) =>
        path.Replace('\\', '/') is var file && file.IndexOf("/src/", StringComparison.Ordinal) is var start and >= 0 ? file[(start + 1)..] : file;
}
