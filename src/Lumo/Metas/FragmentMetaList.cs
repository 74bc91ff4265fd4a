using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The colours of what breaks in a mod.</summary>
public sealed class FragmentMetaList(FragmentMeta[] metas)
{
    public FragmentMeta[] metas { get; } = metas;

    public static FragmentMetaList FromXmlNode(XElement node) => new(node.GetChildren().ReadEach(FragmentMeta.FromXmlNode));
}
