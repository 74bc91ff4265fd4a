using System.Xml.Linq;

namespace Lumo.Metas;

/// <param name="Offset">In units of the lawn.</param>
/// <param name="Anchor">The point of the model that the armor hangs on.</param>
public sealed record ModelArmorConfigMetaItem(NamespaceID? ArmorID, NamespaceID? ArmorType, NamespaceID? ArmorSlot, Vector3 Offset, string Anchor) : IArmorPlace
{
    public static ModelArmorConfigMetaItem FromXmlNode(XElement node, string defaultNsp) => new(
        node.GetAttributeNamespaceID("id", defaultNsp),
        node.GetAttributeNamespaceID("type", defaultNsp),
        node.GetAttributeNamespaceID("slot", defaultNsp),
        node.GetChild("offset")?.GetAttributeVector3() ?? Vector3.Zero,
        node.GetChild("anchor")?.GetInnerText() ?? string.Empty);
}
