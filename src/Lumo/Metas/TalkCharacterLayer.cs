using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A part of a character's picture. Its place is in pixels from the upper left.</summary>
public sealed record TalkCharacterLayer(SpriteReference? sprite, int positionX, int positionY)
{
    public static TalkCharacterLayer FromXmlNode(XElement node, string defaultNsp) => new(
        node.GetAttributeSpriteReference("sprite", defaultNsp), node.GetAttributeInt("positionX") ?? 0, node.GetAttributeInt("positionY") ?? 0);
}
