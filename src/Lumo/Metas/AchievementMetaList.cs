/*
 * Reads the achievement children of a node into one array, leaving each child to
 * AchievementMeta.FromXmlNode.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The achievements of a mod.</summary>
public sealed class AchievementMetaList(AchievementMeta[] metas)
{
    public AchievementMeta[] metas { get; } = metas;

    public static AchievementMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren("achievement").ReadEach(n => AchievementMeta.FromXmlNode(n, defaultNsp)));
}
