using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Something that is counted of entities, such as how many were defeated.</summary>
public sealed record EntityCounterMeta(string ID, string Name)
{
    public static EntityCounterMeta? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetAttributeName("id", "The id of an EntityCounterMeta is invalid.", out var id)
            ? new EntityCounterMeta(id, node.GetAttribute("name") ?? string.Empty)
            : null;
}
