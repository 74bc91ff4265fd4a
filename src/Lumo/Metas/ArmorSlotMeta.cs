using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A place on an entity's body for one piece of armor.</summary>
public sealed class ArmorSlotMeta
{
    public required string Name { get; init; }
    /// <summary>The point of the model that the armor hangs on.</summary>
    public required string Anchor { get; init; }
    public Color HPBarColor { get; init; }
    public SpriteReference? HPBarIcon { get; init; }

    public static ArmorSlotMeta FromXmlNode(XElement node, string defaultNsp)
    {
        var name = node.GetAttribute("name") ?? string.Empty;
        XMLReadingReport.Of(node)?.CheckUnique(node, nameof(ArmorSlotMeta), name);
        var bar = node.GetChild("hpBar");
        return new ArmorSlotMeta
        {
            Name = name,
            Anchor = node.GetAttribute("anchor") ?? string.Empty,
            HPBarColor = bar?.GetAttributeColor("color") ?? Color.Red,
            HPBarIcon = bar?.GetAttributeSpriteReference("icon", defaultNsp),
        };
    }
}
