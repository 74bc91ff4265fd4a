using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Alternatives, of which one that is met is enough. An empty list is never met.</summary>
public sealed class XMLConditionList(XMLCondition[] conditions) : IConditionList
{
    public XMLCondition[] Conditions { get; } = conditions;

    public static XMLConditionList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren("condition").ReadEach(n => XMLCondition.FromXmlNode(n, defaultNsp)));

    /// <summary>The list in a child, if there is one.</summary>
    public static XMLConditionList? FromParent(XElement parent, string childName, string defaultNsp) =>
        parent.GetChild(childName) is { } node ? FromXmlNode(node, defaultNsp) : null;

    public static XMLConditionList FromSingle(NamespaceID id) => new([XMLCondition.FromSingle(id)]);
    public static XMLConditionList FromMultiple(NamespaceID[] ids) => new([XMLCondition.FromMultiple(ids)]);

    public bool MeetsConditions(IGlobalSaveData save) => Array.Exists(Conditions, c => c.MeetsCondition(save));

    public XElement ToXmlNode(string name) => new(name, Conditions.Select(c => c.ToXmlNode("condition")));
}
