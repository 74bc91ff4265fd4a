/*
 * Turns the children of an XML element into arcade entries, numbered separately for each tag name.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>What the arcade of a mod offers.</summary>
public sealed class ArcadeMetaList(ArcadeMeta[] metas)
{
    public ArcadeMeta[] metas { get; } = metas;

    public static ArcadeMetaList FromXmlNode(XElement node, string defaultNsp)
    {
        Dictionary<string, int> counts = [];
        return new ArcadeMetaList(node.GetChildren().ReadEach(n =>
        {
            // A tag not met before counts as 0, so children a, a, b get 0, 1, 0.
            var index = counts.GetValueOrDefault(n.Name.LocalName);
            counts[n.Name.LocalName] = index + 1;
            return ArcadeMeta.FromXmlNode(n, defaultNsp, index);
        }));
    }
}
