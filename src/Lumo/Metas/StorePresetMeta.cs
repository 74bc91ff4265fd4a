/*
 * Reads a look of the store from XML; only the id is required.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A look of the store. Of those whose conditions are met, the one with the highest priority is shown.</summary>
public sealed class StorePresetMeta
{
    public required string ID { get; init; }
    public NamespaceID? Character { get; init; }
    public SpriteReference? Background { get; init; }
    public NamespaceID? Music { get; init; }
    /// <summary>
    /// It is 0 when absent, so a preset needs a negative number to rank below the ones that give
    /// none.
    /// </summary>
    public int Priority { get; init; }
    /// <summary>
    /// Null when there is no "conditions" child, which differs from a child without conditions:
    /// that is an empty list and is never met.
    /// </summary>
    public XMLConditionList? Conditions { get; init; }

    public static StorePresetMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The id of a StorePresetMeta is invalid.", out var id))
            return null;
        return new StorePresetMeta
        {
            ID = id,
            Character = node.GetAttributeNamespaceID("character", defaultNsp),
            Background = node.GetAttributeSpriteReference("background", defaultNsp),
            Music = node.GetAttributeNamespaceID("music", defaultNsp),
            Priority = node.GetAttributeInt("priority") ?? 0,
            Conditions = XMLConditionList.FromParent(node, "conditions", defaultNsp),
        };
    }
}
