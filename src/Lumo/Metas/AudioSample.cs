using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>One of the recordings that a sound picks from.</summary>
public sealed record AudioSample(NamespaceID path, float weight)
{
    public static AudioSample? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetRequiredNamespaceID("path", defaultNsp, "The path of an AudioSample is invalid.", out var path)
            ? new AudioSample(path, node.GetAttributeFloat("weight") ?? 1)
            : null;
}
