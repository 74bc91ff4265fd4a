using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Looks and slope of a kind of cell, which code defines.</summary>
public sealed record GridMeta(string ID, float Slope, SpriteReference? OverlaySprite)
{
    public static GridMeta? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetAttributeName("id", "The id of a GridMeta is invalid.", out var id)
            ? new GridMeta(id, node.GetAttributeFloat("slope") ?? 0, node.GetAttributeSpriteReference("overlaySprite", defaultNsp))
            : null;
}
