using System.Xml;
using System.Xml.Linq;

namespace Lumo.Platform.Sounds.Synthesis;

/// <summary>A sound or a piece of music that cannot be read; the message names file, line and element.</summary>
public sealed class SoundException(string message) : Exception(message)
{
    public SoundException(XObject at, string problem)
        : this($"{FileOf(at)}({(at as IXmlLineInfo)?.LineNumber ?? 0}): <{((at as XElement) ?? at.Parent)?.Name.LocalName}>: {problem}")
    {
    }

    private static string FileOf(XObject at) => at.Document?.Annotation<string>() ?? "sound";
}
