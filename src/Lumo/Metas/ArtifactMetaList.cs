using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Texts and pictures of a mod's artifacts, which code defines.</summary>
public sealed class ArtifactMetaList(ArtifactMeta[] metas)
{
    public ArtifactMeta[] metas { get; } = metas;

    public static ArtifactMetaList FromXmlNode(XElement node, string defaultNsp)
    {
        var order = 0;
        return new ArtifactMetaList(node.GetChildren().ReadEach(n => ArtifactMeta.FromXmlNode(n, defaultNsp, order++)));
    }
}
