/*
 * Reads a chat line from the text inside its element, with an optional sound.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

public sealed record StoreChatMeta(NamespaceID? Sound, string Text)
{
    public static StoreChatMeta FromXmlNode(XElement node, string defaultNsp) => new(node.GetAttributeNamespaceID("sound", defaultNsp), node.GetInnerText());
}
