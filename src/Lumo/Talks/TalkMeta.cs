/*
 * Reads a document of talks and writes it back. FromXmlDocument throws when the root element has
 * another name than expected, then leaves the building of the groups to FromXmlNode.
 */
using System.Xml.Linq;
using Lumo.Platform.Documents;

namespace Lumo.Talks;

/// <summary>A document of talks.</summary>
public sealed class TalkMeta
{
    private const string ROOT = "talks";

    public int order { get; init; }
    public required List<TalkGroup> groups { get; init; }

    public static TalkMeta FromXmlDocument(XDocument document, string defaultNsp)
    {
        var root = document.Root!;
        if (root.Name.LocalName != ROOT)
            throw new InvalidDataException(new Mistake(root, $"the root element is {root.Name.LocalName}, not {ROOT}").ToString());
        XMLReadingReport.Of(root)?.Ask(root);
        return FromXmlNode(root, defaultNsp);
    }

    public static TalkMeta FromXmlNode(XElement node, string defaultNsp)
    {
        // A missing order counts as 0, and each group receives the value as its documentOrder.
        var order = node.GetAttributeInt("order") ?? 0;
        // A child without a usable id gives null and is dropped by OfType, but only after
        // numbering: if the second of three fails, the others keep 0 and 2 as their groupOrder.
        return new TalkMeta
        {
            order = order,
            groups = [.. node.GetChildren().Select((n, i) => TalkGroup.FromXmlNode(n, defaultNsp, order, i)).OfType<TalkGroup>()],
        };
    }

    public XDocument ToXmlDocument() => new(ToXmlNode());

    public XElement ToXmlNode()
    {
        var node = new XElement(ROOT, new XAttribute("order", order));
        foreach (var group in groups)
        {
            XMLHelper.AddComment(node, group.archive.name);
            node.Add(group.ToXmlNode());
        }
        return node;
    }
}
