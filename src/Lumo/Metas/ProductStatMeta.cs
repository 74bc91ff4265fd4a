using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>What buying adds to the statistics.</summary>
public sealed record ProductStatMeta(NamespaceID? Category, NamespaceID Entry, long Value)
{
    public static ProductStatMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (node.GetAttributeNamespaceID("entry", defaultNsp) is not { } entry)
        {
            node.ReportMistake("a statistic needs an entry");
            return null;
        }
        return new ProductStatMeta(node.GetAttributeNamespaceID("category", defaultNsp), entry, node.GetAttributeLong("value") ?? 0);
    }
}
