/*
 * Reads one lawn cell from XML; an id that cannot be read gives null, a missing yOffset gives 0.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>One cell of an area's lawn.</summary>
public sealed record AreaGrid(NamespaceID ID, float YOffset)
{
    public static AreaGrid? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetRequiredNamespaceID("id", defaultNsp, "The ID of an AreaGrid is invalid.", out var id)
            ? new AreaGrid(id, node.GetAttributeFloat("yOffset") ?? 0)
            : null;
}
