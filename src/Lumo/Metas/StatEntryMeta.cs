using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A number of the statistics that belongs to no entity or stage.</summary>
public sealed record StatEntryMeta(string ID, string Name)
{
    public static StatEntryMeta? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetAttributeName("id", "The id of a StatEntryMeta is invalid.", out var id)
            ? new StatEntryMeta(id, node.GetAttribute("name") ?? string.Empty)
            : null;
}
