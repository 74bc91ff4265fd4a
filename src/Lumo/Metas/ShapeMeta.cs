using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The shape of a body, by which armor is fitted.</summary>
public sealed record ShapeMeta(string ID, ShapeArmorMeta? Armors)
{
    public static ShapeMeta? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetAttributeName("id", "The id of a ShapeMeta is invalid.", out var id)
            ? new ShapeMeta(id, node.GetChildren("armors").Select(n => ShapeArmorMeta.FromXmlNode(n, defaultNsp)).LastOrDefault())
            : null;
}
