using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>One step of a product: what it costs and gives.</summary>
public sealed class ProductStageMeta
{
    public required string Text { get; init; }
    public int Price { get; init; }
    public NamespaceID? Unlocks { get; init; }
    public XMLConditionList? Conditions { get; init; }
    public required ProductStatMeta[] Stats { get; init; }

    public static ProductStageMeta FromXmlNode(XElement node, string defaultNsp) => new()
    {
        Text = node.GetAttribute("text") ?? string.Empty,
        Price = node.GetAttributeInt("price") ?? 0,
        Unlocks = node.GetAttributeNamespaceID("unlocks", defaultNsp),
        Conditions = XMLConditionList.FromParent(node, "conditions", defaultNsp),
        Stats = node.GetChildren("stat").ReadEach(n => ProductStatMeta.FromXmlNode(n, defaultNsp)),
    };
}
