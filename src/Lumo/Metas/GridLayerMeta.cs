using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A place in a cell that one entity at a time can take, such as the ground or what protects it.</summary>
public sealed class GridLayerMeta
{
    public required string ID { get; init; }
    /// <summary>Shown in the almanac for entities of the layer.</summary>
    public NamespaceID? AlmanacTag { get; init; }
    public Color HPBarColor { get; init; }
    public SpriteReference? HPBarIcon { get; init; }

    public static GridLayerMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The id of a GridLayerMeta is invalid.", out var id))
            return null;
        var bar = node.GetChild("hpbar");
        return new GridLayerMeta
        {
            ID = id,
            AlmanacTag = node.GetChild("almanac")?.GetAttributeNamespaceID("tag", defaultNsp),
            HPBarColor = bar?.GetAttributeColor("color") ?? Color.White,
            HPBarIcon = bar?.GetAttributeSpriteReference("icon", defaultNsp),
        };
    }
}
