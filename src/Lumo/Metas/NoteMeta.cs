using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A note that the player finds after a stage.</summary>
public sealed class NoteMeta
{
    public required string id { get; init; }
    public SpriteReference? sprite { get; init; }
    public SpriteReference? background { get; init; }
    public NamespaceID? startTalk { get; init; }
    /// <summary>Whether it has a back to read.</summary>
    public bool canFlip { get; init; }
    public SpriteReference? flipSprite { get; init; }
    /// <summary>What is written on the picture.</summary>
    public string text { get; init; } = string.Empty;
    public string flipText { get; init; } = string.Empty;

    public static NoteMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The id of a NoteMeta is invalid.", out var id))
            return null;
        return new NoteMeta
        {
            id = id,
            sprite = node.GetAttributeSpriteReference("sprite", defaultNsp),
            background = node.GetAttributeSpriteReference("background", defaultNsp),
            startTalk = node.GetAttributeNamespaceID("startTalk", defaultNsp),
            canFlip = node.GetAttributeBool("canFlip") ?? false,
            flipSprite = node.GetAttributeSpriteReference("flipSprite", defaultNsp),
            text = ReadText(node, "text"),
            flipText = ReadText(node, "flipText"),
        };
    }

    private static string ReadText(XElement node, string name) => node.GetChild(name) is { } text ? XMLHelper.ConcatNodeParagraphs(text) : string.Empty;
}
