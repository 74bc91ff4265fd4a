using System.Xml.Linq;

namespace Lumo.Metas;

public sealed record ProductTalkMeta(NamespaceID Character, string Text)
{
    public static ProductTalkMeta? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetRequiredNamespaceID("character", defaultNsp, "The character of a ProductTalkMeta is invalid.", out var character)
            ? new ProductTalkMeta(character, node.GetInnerText())
            : null;
}
