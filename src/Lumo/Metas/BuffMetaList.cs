using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>How a mod's buffs, which code defines, count for what removes or resists them.</summary>
public sealed class BuffMetaList(BuffMeta[] metas)
{
    public BuffMeta[] metas { get; } = metas;

    public static BuffMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren().ReadEach(n => BuffMeta.FromXmlNode(n, defaultNsp)));
}
