using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>How the progress bars of a mod's bosses look.</summary>
public sealed class ProgressBarMetaList(ProgressBarMeta[] metas)
{
    public ProgressBarMeta[] metas { get; } = metas;

    public static ProgressBarMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren().ReadEach(n => ProgressBarMeta.FromXmlNode(n, defaultNsp)));
}
