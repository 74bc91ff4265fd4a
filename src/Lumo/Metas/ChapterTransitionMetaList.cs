using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>What is shown between the chapters of a mod.</summary>
public sealed class ChapterTransitionMetaList(ChapterTransitionMeta[] metas)
{
    public ChapterTransitionMeta[] Metas { get; } = metas;

    public static ChapterTransitionMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren("transition").ReadEach(n => ChapterTransitionMeta.FromXmlNode(n, defaultNsp)));
}
