using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The music of a mod.</summary>
public sealed class MusicMetaList(MusicMeta[] metas)
{
    public MusicMeta[] metas { get; } = metas;

    public static MusicMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren().ReadEach(n => MusicMeta.FromXmlNode(n, defaultNsp)));
}
