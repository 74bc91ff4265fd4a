using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>By what the archive of a mod sorts its talks.</summary>
public sealed class ArchiveMetaList(ArchiveTagMeta[] tags)
{
    public ArchiveTagMeta[] Tags { get; } = tags;

    public static ArchiveMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChild("tags")?.GetChildren("tag").ReadEach(n => ArchiveTagMeta.FromXmlNode(n, defaultNsp)) ?? []);
}
