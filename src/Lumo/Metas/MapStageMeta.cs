using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A stage on a map, and the area it is played in.</summary>
public sealed record MapStageMeta(NamespaceID stage, NamespaceID? area)
{
    public static MapStageMeta? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetRequiredNamespaceID("id", defaultNsp, "The stage of a MapStageMeta is invalid.", out var id)
            ? new MapStageMeta(id, node.GetAttributeNamespaceID("area", defaultNsp))
            : null;
}
