/*
 * Reads one achievement from XML; only the id is required, and without a valid one no object is
 * made.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Something to be proud of.</summary>
public sealed class AchievementMeta
{
    public required string ID { get; init; }
    public required string Name { get; init; }
    public required string Description { get; init; }
    public SpriteReference? Icon { get; init; }
    public XMLConditionList? Unlock { get; init; }

    public static AchievementMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        // The id is checked before anything is built, so callers must expect null. A missing name
        // or description does not reject the node; it becomes an empty string.
        if (!node.TryGetAttributeName("id", "The ID of an AchievementMeta is invalid.", out var id))
            return null;
        return new AchievementMeta
        {
            ID = id,
            Name = node.GetAttribute("name") ?? string.Empty,
            Description = node.GetAttribute("description") ?? string.Empty,
            Icon = node.GetAttributeSpriteReference("icon", defaultNsp),
            Unlock = XMLHelper.GetUnlockConditionsOrObsolete(node, "unlock", "unlock", defaultNsp),
        };
    }
}
