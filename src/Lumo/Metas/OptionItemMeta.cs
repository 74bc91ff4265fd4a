using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>An option, and its value until the player sets another.</summary>
public sealed record OptionItemMeta(OptionItemType Type, string ID, object? DefaultValue)
{
    private static readonly Dictionary<string, OptionItemType> types = new()
    {
        ["bool"] = OptionItemType.Boolean,
        ["int"] = OptionItemType.Int,
        ["float"] = OptionItemType.Float,
        ["string"] = OptionItemType.String,
        ["id"] = OptionItemType.ID,
    };

    public static OptionItemMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The id of a OptionItemMeta is invalid.", out var id))
            return null;
        if (!types.TryGetValue(node.Name.LocalName, out var type))
            node.ReportMistake($"there are no options of the type {node.Name.LocalName}");
        return new OptionItemMeta(type, id, GetDefaultValue(node, type, defaultNsp));
    }

    private static object? GetDefaultValue(XElement node, OptionItemType type, string defaultNsp) => type switch
    {
        OptionItemType.Int => node.GetAttributeInt("defaultValue") ?? 0,
        OptionItemType.Float => node.GetAttributeFloat("defaultValue") ?? 0,
        OptionItemType.String => node.GetAttribute("defaultValue") ?? string.Empty,
        OptionItemType.ID => node.GetAttributeNamespaceID("defaultValue", defaultNsp),
        _ => node.GetAttributeBool("defaultValue") ?? false,
    };
}
