using System.Xml.Linq;

namespace Lumo.Metas;

public sealed record ShapeArmorMetaItem(NamespaceID? ArmorID, NamespaceID? ArmorType, NamespaceID? ArmorSlot, Vector3 Position, Vector3 Scale) : IArmorPlace
{
    public static ShapeArmorMetaItem FromXmlNode(XElement node, string defaultNsp) => new(
        node.GetAttributeNamespaceID("id", defaultNsp),
        node.GetAttributeNamespaceID("type", defaultNsp),
        node.GetAttributeNamespaceID("slot", defaultNsp),
        node.GetChild("position")?.GetAttributeVector3() ?? Vector3.Zero,
        node.GetChild("scale")?.GetAttributeVector3() ?? Vector3.One);
}
