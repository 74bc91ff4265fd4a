/*
 * Reads the templates that map elements refer to by name. LoadTemplate creates an empty template
 * and lets XMLHelper fill its two collections in place; the getters hand out these same
 * collections, not copies.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>What map elements of a sort have in common.</summary>
public sealed class MapElementMetaTemplate : IMetaTemplate
{
    private readonly List<BehaviourItem> behaviours = [];
    private readonly Dictionary<string, object?> properties = [];

    private MapElementMetaTemplate(string id) => this.id = id;

    public string id { get; }

    public IReadOnlyList<BehaviourItem> GetBehaviours() => behaviours;
    public IReadOnlyDictionary<string, object?> GetProperties() => properties;

    public static MapElementMetaTemplate[] LoadTemplates(XElement templates, string defaultNsp) =>
        templates.GetChildren().ReadEach(n => LoadTemplate(n, defaultNsp, templates));

    public static MapElementMetaTemplate LoadTemplate(XElement node, string defaultNsp, XElement templates)
    {
        var template = new MapElementMetaTemplate(node.Name.LocalName);
        XMLReadingReport.Of(node)?.CheckUnique(node, nameof(MapElementMetaTemplate), template.id);
        // Gets the whole templates section besides the node, so that other templates are within
        // the helper's reach whatever order they are written in.
        XMLHelper.LoadTemplatePropertiesFromNode(
            node, defaultNsp, templates, LogicDefinitionTypes.MAP_ELEMENT_BEHAVIOUR, LogicPropertyRegions.mapElement,
            template.behaviours, template.properties);
        return template;
    }
}
