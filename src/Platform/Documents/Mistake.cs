using System.Xml;
using System.Xml.Linq;

namespace Lumo.Platform.Documents;

/// <summary>Something wrong in a document, and where.</summary>
public sealed record Mistake(string File, int Line, string Element, string Message)
{
    public Mistake(XObject at, string message)
        : this(DocumentSource.GetFile(at), ((IXmlLineInfo)at).LineNumber, Describe(at as XElement ?? at.Parent), message)
    {
    }

    public string Place => File.Length == 0 ? $"line {Line}" : Line > 0 ? $"{File}:{Line}" : File;

    public override string ToString() => Element.Length == 0 ? $"{Place}: {Message}" : $"{Place}: {Element}: {Message}";

    private static string Describe(XElement? node) =>
        (node?.Attribute("id") ?? node?.Attribute("name")) is { } name ? $"<{node!.Name.LocalName} {name.Value}>" : $"<{node?.Name.LocalName}>";
}
