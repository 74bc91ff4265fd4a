/*
 * Reads a titled group of almanac entries, using the same ReadEntries as a category, so indices
 * count from 0 within the group.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Almanac entries under a title of their own.</summary>
public sealed class AlmanacMetaGroup
{
    public required NamespaceID id { get; init; }
    public required string name { get; init; }
    public int order { get; private init; }
    public required AlmanacMetaEntry[] entries { get; init; }

    public static AlmanacMetaGroup? FromXmlNode(XElement node, string defaultNsp)
    {
        // Without a valid id the result is null and the entries inside are not read. A missing
        // order counts as 0.
        if (!node.TryGetRequiredNamespaceID("id", defaultNsp, "The ID of an AlmanacMetaGroup is invalid.", out var id))
            return null;
        return new AlmanacMetaGroup
        {
            id = id,
            name = node.GetAttribute("name") ?? string.Empty,
            order = node.GetAttributeInt("order") ?? 0,
            entries = AlmanacMetaEntry.ReadEntries(node, defaultNsp),
        };
    }
}
