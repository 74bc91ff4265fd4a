using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The colours that fragments of something are drawn from.</summary>
public sealed record FragmentMeta(string ID, Gradient Gradient)
{
    public static FragmentMeta? FromXmlNode(XElement node) =>
        node.TryGetAttributeName("name", "The name of a FragmentMeta is invalid.", out var name)
            ? new FragmentMeta(name, XMLHelper.ToGradient(node))
            : null;
}
