namespace Lumo.ContentCheck;

/// <summary>Something that is named, and that nobody has made.</summary>
/// <param name="Table">The class that names it, if it is the code that does.</param>
public sealed record MissingContent(string Kind, string Name, string? Table = null, string File = "", int Line = 0)
{
    /// <summary>With the line of the code that names it.</summary>
    public MissingContent Locate(string root)
    {
        if (Table is null || !Directory.Exists($"{root}/src") || Directory.EnumerateFiles($"{root}/src", $"{Table}.cs", SearchOption.AllDirectories).FirstOrDefault() is not { } file)
            return this;
        // Models stand there without their kind.
        var lines = System.IO.File.ReadAllLines(file);
        var line = Array.FindIndex(lines, l => l.Contains($"\"{Name}\"", StringComparison.Ordinal) || l.Contains($"\"{Name[(Name.IndexOf('.') + 1)..]}\"", StringComparison.Ordinal));
        return this with { File = Path.GetRelativePath(root, file), Line = line + 1 };
    }

    public ContentMistake ToMistake() => new(File, Line, Kind, $"nobody has made {Name}");
}
