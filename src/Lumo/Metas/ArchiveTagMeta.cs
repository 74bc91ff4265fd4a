/*
 * Reads one archive tag from XML; without a usable id the result is null, while a missing name
 * becomes empty and a missing priority 0.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A tag of talks in the archive.</summary>
public sealed record ArchiveTagMeta(string ID, string Name, int Priority)
{
    public static ArchiveTagMeta? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetAttributeName("id", "The ID of an ArchiveTagMeta is invalid.", out var id)
            ? new ArchiveTagMeta(id, node.GetAttribute("name") ?? string.Empty, node.GetAttributeInt("priority") ?? 0)
            : null;
}
