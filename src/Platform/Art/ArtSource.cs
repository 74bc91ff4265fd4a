using System.Xml;
using System.Xml.Linq;
using Lumo.Platform.Documents;

namespace Lumo.Platform.Art;

/// <summary>The folder that holds the drawings, one folder a subject, and their style.</summary>
public sealed class ArtSource(string folder)
{
    private ArtStyle? style;

    public string Folder { get; } = folder;

    public ArtStyle Style => style ??= new(Load("style.xml"));

    /// <summary>Every drawing, as "subject/name", in ordinal order.</summary>
    public IReadOnlyList<string> Names() =>
        [.. Directory.EnumerateFiles(Folder, "*.svg", SearchOption.AllDirectories)
            .Select(f => Path.GetRelativePath(Folder, f).Replace('\\', '/')[..^4]).Order(StringComparer.Ordinal)];

    public string FileOf(string name) => FileIn(name + ".svg");

    /// <summary>The root of a drawing; null when there is none of that name.</summary>
    public XElement? Read(string name) => File.Exists(Path.Combine(Folder, name + ".svg")) ? Load(name + ".svg") : null;

    private string FileIn(string name) => $"{Path.GetFileName(Folder.TrimEnd('/', '\\'))}/{name}";

    private XElement Load(string name)
    {
        try
        {
            var document = XDocument.Load(Path.Combine(Folder, name), LoadOptions.SetLineInfo);
            document.AddAnnotation(new DocumentSource(FileIn(name)));
            return document.Root!;
        }
        catch (XmlException e)
        {
            throw new DocumentException(FileIn(name), e.Message, e.LineNumber);
        }
    }
}
