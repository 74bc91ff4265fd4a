/*
 * Holds one talk as read from its XML element and writes it back. FromXmlNode returns null when
 * the id cannot be used, and TalkMeta drops such a group. The two orders come from the caller
 * instead of the element, so ToXmlNode does not write them.
 */
using System.Xml.Linq;

namespace Lumo.Talks;

/// <summary>One talk, such as the one before a stage.</summary>
public sealed class TalkGroup
{
    public required string id { get; init; }
    public int documentOrder { get; init; }
    /// <summary>The place in its document.</summary>
    public int groupOrder { get; init; }
    /// <summary>By what the archive filters it.</summary>
    public NamespaceID[] tags { get; init; } = [];
    public TalkGroupArchiveInfo archive { get; init; } = new();
    public required TalkSection[] sections { get; init; }

    public static TalkGroup? FromXmlNode(XElement node, string defaultNsp, int documentOrder, int groupOrder)
    {
        if (!node.TryGetAttributeName("id", "The id of a TalkGroup is invalid.", out var id))
            return null;
        // Of several archive elements the last one counts, and without one the archive info keeps
        // its defaults. Sections stay in the order of the document.
        return new TalkGroup
        {
            id = id,
            documentOrder = documentOrder,
            groupOrder = groupOrder,
            tags = node.GetAttributeNamespaceIDArray("tags", defaultNsp) ?? [],
            archive = node.GetChildren("archive").LastOrDefault() is { } archive ? TalkGroupArchiveInfo.FromXmlNode(archive, defaultNsp) : new(),
            sections = [.. node.GetChildren("section").Select(n => TalkSection.FromXmlNode(n, defaultNsp))],
        };
    }

    public XElement ToXmlNode()
    {
        var node = new XElement("group", new XAttribute("id", id));
        // No attribute is written for empty tags; several are joined by semicolons.
        if (tags.Length > 0)
            node.Add(new XAttribute("tags", string.Join<NamespaceID>(';', tags)));
        node.Add(archive.ToXmlNode());
        foreach (var section in sections)
        {
            XMLHelper.AddComment(node, section.archiveText);
            node.Add(section.ToXmlNode());
        }
        return node;
    }
}
