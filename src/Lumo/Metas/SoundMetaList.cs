using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The sounds of a mod.</summary>
public sealed class SoundMetaList(SoundMeta[] metas)
{
    public SoundMeta[] metas { get; } = metas;

    public static SoundMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren().ReadEach(n => SoundMeta.FromXmlNode(n, defaultNsp)));
}
