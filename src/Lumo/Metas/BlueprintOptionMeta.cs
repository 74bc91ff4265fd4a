/*
 * Holds what a card needs for an option blueprint: cost, name, tooltip and icon. FromXmlNode gives
 * null without a usable id, and fills in 0 or an empty string for a missing cost or text.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Cost, texts and pictures of a blueprint that is an option, which code defines.</summary>
public sealed class BlueprintOptionMeta
{
    public required string ID { get; init; }
    public int Cost { get; init; }
    public required string Name { get; init; }
    public required string Tooltip { get; init; }
    public BlueprintMetaIcon? Icon { get; init; }

    public static BlueprintOptionMeta? FromXmlNode(string modNamespace, XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The ID of a BlueprintOptionMeta is invalid.", out var id))
            return null;
        return new BlueprintOptionMeta
        {
            ID = id,
            Cost = node.GetAttributeInt("cost") ?? 0,
            Name = node.GetAttribute("name") ?? string.Empty,
            Tooltip = node.GetAttribute("tooltip") ?? string.Empty,
            Icon = BlueprintMetaIcon.FromParent(modNamespace, id, node, defaultNsp),
        };
    }

    /// <summary>
    /// Without an icon element these getters give null. With one, the mobile picture falls back to
    /// a path built from the blueprint's id, while the sprite and the model may still be null.
    /// </summary>
    public SpriteReference? GetIcon() => Icon?.Sprite;
    public SpriteReference? GetMobileIcon() => Icon?.Mobile;
    public NamespaceID? GetModelID() => Icon?.ModelID;
}
