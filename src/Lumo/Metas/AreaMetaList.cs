using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Numbers and looks of a mod's areas, which code defines.</summary>
public sealed class AreaMetaList(AreaMeta[] metas)
{
    public AreaMeta[] metas { get; } = metas;

    public static AreaMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren().ReadEach(n => AreaMeta.FromXmlNode(n, defaultNsp)));
}
