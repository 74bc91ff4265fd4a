/*
 * Reads one conveyor entry from XML; the result is null without a usable blueprint id, while count
 * and minCount each become 1 when missing.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A blueprint that a stage's conveyor brings.</summary>
public sealed record ConveyorPoolEntry(NamespaceID ID, int Count, int MinCount) : IConveyorPoolEntry
{
    public static ConveyorPoolEntry? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetRequiredNamespaceID("id", defaultNsp, "The ID of a ConveyorPoolEntry is invalid.", out var id)
            ? new ConveyorPoolEntry(id, node.GetAttributeInt("count") ?? 1, node.GetAttributeInt("minCount") ?? 1)
            : null;
}
