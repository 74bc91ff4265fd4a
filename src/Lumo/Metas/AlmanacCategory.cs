using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A page of the almanac, named by its element: contraptions, enemies, artifacts or misc.</summary>
public sealed class AlmanacCategory(string name, AlmanacMetaGroup[] groups, AlmanacMetaEntry[] entries)
{
    public string name { get; } = name;
    public AlmanacMetaGroup[] groups { get; } = groups;
    public AlmanacMetaEntry[] entries { get; } = entries;

    public static AlmanacCategory FromXmlNode(XElement node, string defaultNsp) => new(
        node.Name.LocalName,
        node.GetChildren("group").ReadEach(n => AlmanacMetaGroup.FromXmlNode(n, defaultNsp)),
        AlmanacMetaEntry.ReadEntries(node, defaultNsp));
}
