/*
 * Holds one arcade entry read from an XML element, whose tag name becomes the type. The index is
 * not in the XML: the caller counts it and hands it in.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A machine in the arcade, which plays one stage.</summary>
public sealed class ArcadeMeta
{
    public required string ID { get; init; }
    public required string Type { get; init; }
    /// <summary>The place among those of the same type.</summary>
    public int Index { get; private init; }
    public NamespaceID? AreaID { get; init; }
    public NamespaceID? StageID { get; init; }
    public SpriteReference? Icon { get; init; }
    public XMLConditionList? HiddenUntil { get; init; }

    /// <summary>
    /// A missing id becomes an empty string instead of a rejection, so each element gives an entry
    /// and the result is never null.
    /// </summary>
    public static ArcadeMeta FromXmlNode(XElement node, string defaultNsp, int index) => new()
    {
        ID = node.GetAttribute("id") ?? string.Empty,
        Type = node.Name.LocalName,
        Index = index,
        AreaID = node.GetAttributeNamespaceID("area", defaultNsp),
        StageID = node.GetAttributeNamespaceID("stage", defaultNsp),
        Icon = node.GetAttributeSpriteReference("icon", defaultNsp),
        HiddenUntil = XMLHelper.GetUnlockConditionsOrObsoleteArray(node, "hiddenUntil", "hiddenUntil", defaultNsp),
    };
}
