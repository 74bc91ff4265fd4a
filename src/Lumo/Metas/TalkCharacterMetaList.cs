/*
 * Reads each child element of a node as a character and passes the default namespace on to it.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Who talks in a mod's stories.</summary>
public sealed class TalkCharacterMetaList(TalkCharacterMeta[] metas)
{
    public TalkCharacterMeta[] metas { get; } = metas;

    public static TalkCharacterMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren().ReadEach(n => TalkCharacterMeta.FromXmlNode(n, defaultNsp)));
}
