/*
 * Builds an entity from its element, the template it names and the edits in its "behaviours"
 * child. FromXmlNode gathers behaviours and properties in two local collections, which the
 * XMLHelper calls fill one after another, and sorts the behaviours at the end. The templates must
 * therefore be loaded before the first entity is read.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>An entity as its document describes it.</summary>
public sealed class EntityMeta
{
    /// <summary>
    /// Comes from the template; without one it is EntityTypes.EFFECT. The entity's own element has
    /// no say in it.
    /// </summary>
    public int Type { get; private init; }
    public required string ID { get; init; }
    public required string Name { get; init; }
    /// <summary>Told to the player who loses to this entity.</summary>
    public required string DeathMessage { get; init; }
    public required string Tooltip { get; init; }
    public XMLConditionList? Unlock { get; init; }
    /// <summary>The place among all entries of the document.</summary>
    public int Order { get; private init; }
    /// <summary>In the order in which they run.</summary>
    public required NamespaceID[] Behaviours { get; init; }
    /// <summary>The values by full property name.</summary>
    public required IReadOnlyDictionary<string, object?> Properties { get; init; }

    public static EntityMeta? FromXmlNode(
        string modNamespace, XElement node, string defaultNsp, IReadOnlyList<EntityMetaTemplate> templates, int order)
    {
        if (!node.TryGetAttributeName("id", "The ID of an EntityMeta is empty.", out var id))
            return null;
        var templateID = node.GetAttribute("template");
        // Without a template attribute templateID is null, which equals no template's id, so
        // nothing is found and nothing reported.
        var template = templates.FirstOrDefault(t => t.id == templateID);
        if (template is null && !string.IsNullOrEmpty(templateID))
            node.ReportMistake($"there is no template {templateID}");
        else if (template?.type == EntityMetaTemplate.NO_TYPE)
            node.ReportMistake($"the template {templateID} has no type");

        List<BehaviourItem> behaviours = [];
        // Filled in three steps: own properties, then the template's, then those that come with
        // the behaviours. A later step meets the values of the earlier ones, so changing the order
        // can change the result.
        Dictionary<string, object?> properties = [];
        XMLHelper.LoadPropertiesFromNode(node.GetChild("properties"), defaultNsp, EngineDefinitionTypes.ENTITY, properties);
        if (template is not null)
            XMLHelper.LoadBehavioursAndPropertiesFromTemplate(defaultNsp, EngineDefinitionTypes.ENTITY_BEHAVIOUR, template, behaviours, properties);
        var edits = node.GetChild("behaviours");
        XMLHelper.LoadBehavioursFromNode(edits, defaultNsp, EngineDefinitionTypes.ENTITY_BEHAVIOUR, behaviours, properties);
        // Only an explicit false leaves out the entity's own behaviour; a missing node or
        // attribute gives null, which counts as true. It is added after the edits, so they cannot
        // touch it. OrderBy is stable: loaded priorities 5 and 0 give 0, own, 5.
        if (edits?.GetAttributeBool("includeSelf") != false)
            behaviours.Add(new BehaviourItem(new NamespaceID(modNamespace, id), 0));

        return new EntityMeta
        {
            Type = template?.type ?? EntityTypes.EFFECT,
            ID = id,
            Name = node.GetAttribute("name") ?? string.Empty,
            DeathMessage = ReadLines(node.GetAttribute("deathMessage")),
            Tooltip = ReadLines(node.GetAttribute("tooltip")),
            Unlock = XMLHelper.GetUnlockConditionsOrObsolete(node, "unlock", "unlock", defaultNsp),
            Order = order,
            Behaviours = [.. behaviours.OrderBy(b => b.priority).Select(b => b.id)],
            Properties = properties,
        };
    }

    /// <summary>An attribute cannot hold a line break, so "\n" stands for one.</summary>
    private static string ReadLines(string? text) => text?.Replace("\\n", "\n") ?? string.Empty;
}
