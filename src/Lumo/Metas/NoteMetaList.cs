using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The notes of a mod, which code defines.</summary>
public sealed class NoteMetaList(NoteMeta[] metas)
{
    public NoteMeta[] metas { get; } = metas;

    public static NoteMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren().ReadEach(n => NoteMeta.FromXmlNode(n, defaultNsp)));
}
