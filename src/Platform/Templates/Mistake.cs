using System.Xml;
using System.Xml.Linq;

namespace Lumo.Platform.Templates;

/// <summary>Something wrong in a document, and where.</summary>
public sealed record Mistake(string File, int Line, string Element, string Message)
{
    public Mistake(XObject at, string message)
        : this(at.Document?.Annotation<string>() ?? "", (at as IXmlLineInfo)?.LineNumber ?? 0, $"<{((at as XElement) ?? at.Parent)?.Name.LocalName}>", message)
    {
    }

    public override string ToString() => Element.Length == 0 ? $"{File}:{Line}: {Message}" : $"{File}:{Line}: {Element}: {Message}";
}
