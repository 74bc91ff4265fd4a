using System.Xml;
using System.Xml.Linq;

namespace Lumo.IO;

/// <summary>Something wrong in a document of the content, and where.</summary>
public sealed record ContentMistake(string File, int Line, string Element, string Message)
{
    public ContentMistake(XElement node, string message)
        : this(ContentSource.GetFile(node), ((IXmlLineInfo)node).LineNumber, Describe(node), message)
    {
    }

    public string Place => File.Length > 0 ? $"{File}:{Line}" : $"line {Line}";

    public override string ToString() => $"{Place}: {Element}: {Message}";

    private static string Describe(XElement node) =>
        (node.Attribute("id") ?? node.Attribute("name")) is { } name ? $"<{node.Name.LocalName} {name.Value}>" : $"<{node.Name.LocalName}>";
}
