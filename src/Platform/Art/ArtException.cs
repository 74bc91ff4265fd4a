using System.Xml;
using System.Xml.Linq;

namespace Lumo.Platform.Art;

/// <summary>A drawing that cannot be read; the message names file, line and element.</summary>
public sealed class ArtException(string message) : Exception(message)
{
    public ArtException(string file, XObject at, string problem)
        : this($"{file}({(at as IXmlLineInfo)?.LineNumber ?? 0}): <{((at as XElement) ?? at.Parent)?.Name.LocalName}>: {problem}")
    {
    }
}
