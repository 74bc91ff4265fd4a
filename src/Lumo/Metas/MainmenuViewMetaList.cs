using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>What can be seen from the windows of the main menu.</summary>
public sealed class MainmenuViewMetaList(MainmenuViewMeta[] metas)
{
    public MainmenuViewMeta[] Metas { get; } = metas;

    public static MainmenuViewMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren("view").ReadEach(n => MainmenuViewMeta.FromXmlNode(n, defaultNsp)));
}
