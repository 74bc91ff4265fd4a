/*
 * Ties chat lines, read from the "chat" children, to the character that says them; a group without
 * a usable character gives null.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>What a shopkeeper says while nobody asks.</summary>
public sealed record StoreChatGroupMeta(NamespaceID Character, StoreChatMeta[] Chats)
{
    public static StoreChatGroupMeta? FromXmlNode(XElement node, string defaultNsp) =>
        node.TryGetRequiredNamespaceID("character", defaultNsp, "The character of a StoreChatGroupMeta is invalid.", out var character)
            ? new StoreChatGroupMeta(character, [.. node.GetChildren("chat").Select(n => StoreChatMeta.FromXmlNode(n, defaultNsp))])
            : null;
}
