/*
 * Reads each child element of a node, whatever its name, as one stage and keeps the results.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The stages of a mod.</summary>
public sealed class StageMetaList(StageMeta[] metas)
{
    public StageMeta[] metas { get; } = metas;

    public static StageMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren().ReadEach(n => StageMeta.FromXmlNode(n, defaultNsp)));
}
