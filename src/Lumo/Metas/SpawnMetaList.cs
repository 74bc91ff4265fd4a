using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The enemies of a mod as waves bring them.</summary>
public sealed class SpawnMetaList(SpawnMeta[] metas)
{
    public SpawnMeta[] Metas { get; } = metas;

    public static SpawnMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren().ReadEach(n => SpawnMeta.FromXmlNode(n, defaultNsp)));
}
