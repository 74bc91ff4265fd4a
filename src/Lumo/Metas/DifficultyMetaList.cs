/*
 * Turns the child elements of a difficulties document into an array, handing the default namespace
 * on to DifficultyMeta for each.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The difficulties of a mod.</summary>
public sealed class DifficultyMetaList(DifficultyMeta[] metas)
{
    public DifficultyMeta[] metas { get; } = metas;

    public static DifficultyMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren().ReadEach(n => DifficultyMeta.FromXmlNode(n, defaultNsp)));
}
