using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>What entities of a sort have in common. Its type is its own: parents do not hand theirs down.</summary>
public sealed class EntityMetaTemplate : IMetaTemplate
{
    /// <summary>Of a template that gives none. No entity can be of it, so only other templates can use such a one.</summary>
    public const int NO_TYPE = -1;

    private readonly List<BehaviourItem> behaviours = [];
    private readonly Dictionary<string, object?> properties = [];

    private EntityMetaTemplate(string id, int type)
    {
        this.id = id;
        this.type = type;
    }

    public string id { get; }
    public int type { get; }

    public IReadOnlyList<BehaviourItem> GetBehaviours() => behaviours;
    public IReadOnlyDictionary<string, object?> GetProperties() => properties;

    public static EntityMetaTemplate[] LoadChildrenTemplates(XElement templates, string defaultNsp) =>
        templates.GetChildren().ReadEach(n => LoadTemplateFromNode(n, defaultNsp, templates));

    public static EntityMetaTemplate LoadTemplateFromNode(XElement node, string defaultNsp, XElement templates)
    {
        var template = new EntityMetaTemplate(node.Name.LocalName, node.GetAttributeInt("type") ?? NO_TYPE);
        XMLReadingReport.Of(node)?.CheckUnique(node, nameof(EntityMetaTemplate), template.id);
        XMLHelper.LoadTemplatePropertiesFromNode(
            node, defaultNsp, templates, EngineDefinitionTypes.ENTITY_BEHAVIOUR, EngineDefinitionTypes.ENTITY, template.behaviours, template.properties);
        return template;
    }
}
