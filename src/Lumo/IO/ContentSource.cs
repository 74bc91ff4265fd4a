using System.Xml.Linq;

namespace Lumo.IO;

/// <summary>The file that an element was written in; its children come from there too.</summary>
public sealed record ContentSource(string File)
{
    public static string GetFile(XElement node) =>
        node.AncestorsAndSelf().Select(n => n.Annotation<ContentSource>()).FirstOrDefault(s => s is not null)?.File ?? string.Empty;
}
