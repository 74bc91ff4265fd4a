/*
 * Describes one character of a talk section and converts it from and to XML with the same
 * attributes on both ways.
 */
using System.Xml.Linq;

namespace Lumo.Talks;

/// <summary>Somebody on stage when a section starts.</summary>
public sealed class TalkCharacter
{
    public required NamespaceID id { get; init; }
    /// <summary>The portrait; nothing for the character's first.</summary>
    public NamespaceID? variant { get; init; }
    /// <summary>"left", "right" or "self".</summary>
    public string side { get; init; } = string.Empty;

    /// <summary>
    /// Null if the id is missing or invalid. The variant may be absent, and an absent side becomes
    /// an empty string.
    /// </summary>
    public static TalkCharacter? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetRequiredNamespaceID("id", defaultNsp, "The id of a TalkCharacter is invalid.", out var id))
            return null;
        return new TalkCharacter
        {
            id = id,
            variant = node.GetAttributeNamespaceID("variant", defaultNsp),
            side = node.GetAttribute("side") ?? string.Empty,
        };
    }

    public XElement ToXmlNode()
    {
        var node = new XElement("character");
        node.AddID("id", id);
        node.AddID("variant", variant);
        // Written even when empty; side is not checked against its three words here.
        node.Add(new XAttribute("side", side));
        return node;
    }
}
