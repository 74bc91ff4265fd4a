using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The shapes of bodies in a mod.</summary>
public sealed class ShapeMetaList(ShapeMeta[] metas)
{
    public ShapeMeta[] metas { get; } = metas;

    public static ShapeMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren().ReadEach(n => ShapeMeta.FromXmlNode(n, defaultNsp)));
}
