/*
 * Reads one view of the main menu from its element. An invalid id gives null; other attributes may
 * be missing.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A view from the main menu, once its conditions are met.</summary>
public sealed class MainmenuViewMeta
{
    public required string ID { get; init; }
    public int Priority { get; init; }
    public NamespaceID? SpritesheetID { get; init; }
    public XMLConditionList? Conditions { get; init; }

    public static MainmenuViewMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The id of a MainmenuViewMeta is invalid.", out var id))
            return null;
        // Without a priority the view gets 0, and without a spritesheet null. The conditions are
        // stored as read and not evaluated here, since they depend on the player's progress.
        return new MainmenuViewMeta
        {
            ID = id,
            Priority = node.GetAttributeInt("priority") ?? 0,
            SpritesheetID = node.GetAttributeNamespaceID("spritesheet", defaultNsp),
            Conditions = XMLConditionList.FromParent(node, "conditions", defaultNsp),
        };
    }
}
