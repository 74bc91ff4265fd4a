/*
 * Sorts the children of a node by element name into categories and entries and reads each kind
 * with its own reader; children with other names are left out.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>What the statistics page shows.</summary>
public sealed class StatMetaList(StatCategoryMeta[] categories, StatEntryMeta[] entries)
{
    public StatCategoryMeta[] categories { get; } = categories;
    public StatEntryMeta[] entries { get; } = entries;

    public static StatMetaList FromXmlNode(XElement node, string defaultNsp) => new(
        node.GetChildren("category").ReadEach(n => StatCategoryMeta.FromXmlNode(n, defaultNsp)),
        node.GetChildren("entry").ReadEach(n => StatEntryMeta.FromXmlNode(n, defaultNsp)));
}
