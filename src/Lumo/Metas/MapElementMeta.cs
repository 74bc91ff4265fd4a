/*
 * Builds a map element from its own node and the template it names, if any. Properties and
 * behaviours are gathered in two local collections, which the XMLHelper calls fill in turn, and
 * the behaviours are sorted last. Templates must be loaded beforehand.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Something on a map that the player can touch.</summary>
public sealed class MapElementMeta
{
    public required string id { get; init; }
    public XMLConditionList? unlockConditions { get; init; }
    /// <summary>The values by full property name.</summary>
    public required IReadOnlyDictionary<string, object?> properties { get; init; }
    /// <summary>In the order in which they run.</summary>
    public required NamespaceID[] behaviours { get; init; }

    public static MapElementMeta? FromXmlNode(XElement node, string defaultNsp, IReadOnlyList<MapElementMetaTemplate> templates)
    {
        if (!node.TryGetAttributeName("id", "The id of a MapElementMeta is invalid.", out var id))
            return null;
        var templateID = node.GetAttribute("template");
        var template = templates.FirstOrDefault(t => t.id == templateID);
        // An unknown template is reported and the element is then read as if it named none; a
        // missing or empty attribute is no mistake.
        if (template is null && !string.IsNullOrEmpty(templateID))
            node.ReportMistake($"there is no template {templateID}");

        const string BEHAVIOUR_REGION = LogicDefinitionTypes.MAP_ELEMENT_BEHAVIOUR;
        List<BehaviourItem> behaviours = [];
        Dictionary<string, object?> properties = [];
        // Own properties come first, so the template and then the behaviours find them already in
        // the dictionary. Keep this order, as the steps share both collections.
        XMLHelper.LoadPropertiesFromNode(node.GetChild("properties"), defaultNsp, LogicPropertyRegions.mapElement, properties);
        if (template is not null)
            XMLHelper.LoadBehavioursAndPropertiesFromTemplate(defaultNsp, BEHAVIOUR_REGION, template, behaviours, properties);
        XMLHelper.LoadBehavioursFromNode(node.GetChild("behaviours"), defaultNsp, BEHAVIOUR_REGION, behaviours, properties);
        // The sort is stable: loaded priorities 2, 0, 2 become 0, 2, 2, with the two equal ones
        // still in loading order.
        return new MapElementMeta
        {
            id = id,
            unlockConditions = XMLConditionList.FromParent(node, "unlock", defaultNsp),
            properties = properties,
            behaviours = [.. behaviours.OrderBy(b => b.priority).Select(b => b.id)],
        };
    }
}
