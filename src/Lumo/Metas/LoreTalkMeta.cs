using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A talk of a place, once its conditions are met.</summary>
public sealed record LoreTalkMeta(NamespaceID ID, XMLConditionList? Conditions)
{
    public static LoreTalkMeta? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetRequiredNamespaceID("id", defaultNsp, "The id of a LoreTalkMeta is invalid.", out var id)
            ? new LoreTalkMeta(id, XMLConditionList.FromParent(node, "conditions", defaultNsp))
            : null;
}
