using System.Xml;
using System.Xml.Linq;
using Lumo.Platform.Documents;

namespace Lumo.Metas;

/// <summary>
/// A document as it lies in the content folder: in as many files as its authors like. Everything under "metas/entities" is the one
/// document "entities"; talks are documents of their own.
/// </summary>
public sealed class MetaSource
{
    private const string TALKS = "talks/";

    private readonly ReadAhead<XDocument> document;

    private MetaSource(string path, IEnumerable<string> files)
    {
        Path = path;
        Files = [.. files];
        document = new(JoinFiles);
    }

    public string Path { get; }
    public IReadOnlyList<string> Files { get; }

    /// <summary>The documents in a folder, and the files of each, in the order of their names.</summary>
    public static MetaSource[] FindAll(string folder)
    {
        var files = Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories)
            .Select(file => (File: file, Name: System.IO.Path.ChangeExtension(System.IO.Path.GetRelativePath(folder, file), null).Replace('\\', '/')))
            .OrderBy(f => f.Name, StringComparer.Ordinal);
        return [.. files.GroupBy(f => GetPath(f.Name), f => f.File).Select(g => new MetaSource(g.Key, g))];
    }

    /// <summary>Begins to read on another thread what <see cref="Read"/> will be asked for.</summary>
    public void Begin() => document.Begin();

    /// <summary>A document of its own for each caller.</summary>
    public XDocument Read() => document.Take();

    // Sections of one name become one, and items follow each other.
    private XDocument JoinFiles()
    {
        var whole = ReadFile(Files[0]);
        foreach (var file in Files.Skip(1))
        {
            var part = ReadFile(file);
            if (part.Root!.Name != whole.Root!.Name)
                throw new InvalidDataException($"{file}: The root element is {part.Root.Name}, but {whole.Root.Name} in {Files[0]}.");
            foreach (var child in part.Root.Elements().ToArray())
            {
                // Items have names; what has no attribute is a section.
                var section = child.HasAttributes ? null : whole.Root.Elements(child.Name).FirstOrDefault(e => !e.HasAttributes);
                Move(section is null ? [child] : [.. child.Nodes()], section ?? whole.Root, new DocumentSource(file));
            }
        }
        return whole;
    }

    private static void Move(XNode[] nodes, XElement target, DocumentSource source)
    {
        foreach (var node in nodes)
        {
            // Taken out first, or a copy would be added, which no longer knows its line.
            node.Remove();
            node.AddAnnotation(source);
            target.Add(node);
        }
    }

    private static string GetPath(string name) =>
        name.StartsWith(TALKS, StringComparison.Ordinal) || !name.Contains('/') ? name : name[..name.IndexOf('/')];

    private static XDocument ReadFile(string file)
    {
        try
        {
            using var stream = File.OpenRead(file);
            var document = XMLHelper.ReadXmlDocument(stream);
            document.Root!.AddAnnotation(new DocumentSource(file));
            return document;
        }
        catch (XmlException error)
        {
            throw new InvalidDataException($"{file}:{error.LineNumber}: {error.Message}", error);
        }
    }
}
