using System.Xml.Linq;

namespace Lumo.ContentCheck;

/// <summary>Something that one side of the game counts on, and that the other side lacks.</summary>
/// <param name="Table">The class that names it, if it is the code that does.</param>
/// <param name="Message">What is the matter. As a rule, nobody has made it.</param>
public sealed record MissingContent(string Kind, string Name, string? Table = null, string File = "", int Line = 0, string? Message = null)
{
    public static MissingContent At(XElement node, string kind, string name, string? message = null)
    {
        var place = new ContentMistake(node, string.Empty);
        return new MissingContent(kind, name, File: place.File, Line: place.Line, Message: message);
    }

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

    public ContentMistake ToMistake() => new(File, Line, Kind, Message is null ? $"nobody has made {Name}" : $"{Name}: {Message}");
}
