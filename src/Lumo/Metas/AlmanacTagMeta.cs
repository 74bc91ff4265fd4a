/*
 * Reads a tag's texts, priority and sprites from XML. The id, name, description, priority and enum
 * are attributes of the node itself, while icon, background and mark are optional children with
 * their own sprite attributes.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A badge that almanac entries can wear.</summary>
public sealed class AlmanacTagMeta
{
    /// <summary>
    /// An opaque middle grey, used both here and by AlmanacTagEnumValueMeta when no background
    /// colour is given.
    /// </summary>
    public static readonly Color DEFAULT_BACKGROUND = new(0.5f, 0.5f, 0.5f, 1);

    public required string id { get; init; }
    public required string name { get; init; }
    public required string description { get; init; }
    public int priority { get; private init; }
    /// <summary>What the entry's value of the tag stands for.</summary>
    public NamespaceID? enumType { get; private init; }
    public SpriteReference? iconSprite { get; private init; }
    public SpriteReference? backgroundSprite { get; private init; }
    public Color backgroundColor { get; private init; }
    public SpriteReference? markSprite { get; private init; }

    public static AlmanacTagMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        // Only the id can reject a tag. Other missing texts become empty, a missing priority is 0
        // and missing sprites are left null.
        if (!node.TryGetAttributeName("id", "The ID of an AlmanacTagMeta is invalid.", out var id))
            return null;
        // One optional child supplies both sprite and colour; without it the sprite is null and
        // the colour is the default.
        var background = node.GetChild("background");
        return new AlmanacTagMeta
        {
            id = id,
            name = node.GetAttribute("name") ?? string.Empty,
            description = node.GetAttribute("description") ?? string.Empty,
            priority = node.GetAttributeInt("priority") ?? 0,
            enumType = node.GetAttributeNamespaceID("enum", defaultNsp),
            iconSprite = node.GetChild("icon")?.GetAttributeSpriteReference("sprite", defaultNsp),
            backgroundSprite = background?.GetAttributeSpriteReference("sprite", defaultNsp),
            backgroundColor = background?.GetAttributeColor("color") ?? DEFAULT_BACKGROUND,
            markSprite = node.GetChild("mark")?.GetAttributeSpriteReference("sprite", defaultNsp),
        };
    }
}
