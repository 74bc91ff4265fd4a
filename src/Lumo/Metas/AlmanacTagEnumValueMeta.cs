/*
 * Describes the look of one tag value; the type comes from the enclosing enum, which later
 * searches by the parsed value.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>How a tag looks with one of its values.</summary>
public sealed class AlmanacTagEnumValueMeta
{
    public required string name { get; init; }
    public required string description { get; init; }
    public SpriteReference? iconSprite { get; private init; }
    public Color backgroundColor { get; private init; }
    /// <summary>
    /// Null when the node cannot be read as the enum's type. Such an entry is kept in the list, but
    /// FindValueByString cannot reach it.
    /// </summary>
    public object? value { get; private init; }

    public static AlmanacTagEnumValueMeta FromXmlNode(XElement node, string type, string defaultNsp) => new()
    {
        name = node.GetAttribute("name") ?? string.Empty,
        description = node.GetAttribute("description") ?? string.Empty,
        iconSprite = node.GetAttributeSpriteReference("sprite", defaultNsp),
        backgroundColor = node.GetAttributeColor("backgroundColor") ?? AlmanacTagMeta.DEFAULT_BACKGROUND,
        value = XMLHelper.TryToProperty(node, type, defaultNsp, out var value) ? value : null,
    };
}
