/*
 * Reads one chapter transition from XML: an id, an angle, a mode and an optional text picture.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The turn of the sky at the start of a chapter.</summary>
public sealed record ChapterTransitionMeta(string ID, float Angle, int Mode, SpriteReference? TextSprite)
{
    /// <summary>
    /// The mode attribute is written as one of these numbers, so changing them alters existing
    /// documents. A missing mode means MODE_ROTATE.
    /// </summary>
    public const int MODE_ROTATE = 0;
    public const int MODE_NO_ROTATE = 1;
    public const int MODE_END = 2;

    public static ChapterTransitionMeta? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetAttributeName("id", "The ID of a ChapterTransitionMeta is invalid.", out var id)
            ? new ChapterTransitionMeta(
                id, node.GetAttributeFloat("angle") ?? 0, node.GetAttributeInt("mode") ?? MODE_ROTATE,
                node.GetAttributeSpriteReference("textSprite", defaultNsp))
            : null;
}
