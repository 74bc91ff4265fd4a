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
        };
    }
}
