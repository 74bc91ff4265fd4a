using System.Xml.Linq;
using Lumo.Platform.Documents;

namespace Lumo.ContentCheck;

/// <summary>Something that one side of the game counts on, and that the other side lacks.</summary>
/// <param name="Table">The class that names it, if it is the code that does.</param>
/// <param name="Message">What is the matter. As a rule, nobody has made it.</param>
public sealed record MissingContent(string Kind, string Name, string? Table = null, string File = "", int Line = 0, string? Message = null)
{
    public static MissingContent At(XElement node, string kind, string name, string? message = null)
    {
        var place = new Mistake(node, string.Empty);
        return new MissingContent(kind, name, File: place.File, Line: place.Line, Message: message);
    }

    /// <summary>With the line of the code that names it.</summary>
    public MissingContent Locate(string root)
    {
        if (Table is null || !Directory.Exists($"{root}/src"))
            return this;
        // Identifiers are often made of names that stand in a table of their own. Both stand there without their kind.
        var name = $"\"{Name[(Name.IndexOfAny(['.', '/']) + 1)..]}\"";
        var places = from table in new[] { Table, Table.Replace("ID", "Names", StringComparison.Ordinal) }.Distinct()
                     from file in Directory.EnumerateFiles($"{root}/src", $"{table}.cs", SearchOption.AllDirectories)
                     select (File: Path.GetRelativePath(root, file),
                         Line: Array.FindIndex(System.IO.File.ReadAllLines(file), line => line.Contains(name, StringComparison.Ordinal)) + 1);
        var (found, line) = places.OrderByDescending(static place => place.Line > 0).FirstOrDefault();
        return this with { File = found ?? File, Line = line };
    }

    public Mistake ToMistake() => new(File, Line, Kind, Message is null ? $"nobody has made {Name}" : $"{Name}: {Message}");
}
