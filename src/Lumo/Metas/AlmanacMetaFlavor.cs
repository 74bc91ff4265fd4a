using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A story told below an almanac entry, perhaps only from some day on.</summary>
public sealed class AlmanacMetaFlavor(XMLConditionList? conditions, string text)
{
    public XMLConditionList? conditions { get; } = conditions;
    public string text { get; } = text;

    public static AlmanacMetaFlavor FromXmlNode(XElement node, string defaultNsp) =>
        new(XMLConditionList.FromParent(node, "conditions", defaultNsp), XMLHelper.ConcatNodeParagraphs(node));
}
