/*
 * Reads one map with its presets, stages and talks, leaving the nested elements to their own
 * readers. An invalid id gives null for the whole map.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A world map with the stages on it.</summary>
public sealed class MapMeta
{
    public required string id { get; init; }
    public Vector2 size { get; init; }
    public NamespaceID? area { get; init; }
    /// <summary>Stories that can be heard again here.</summary>
    public LoreTalkMetaList? loreTalks { get; init; }
    /// <summary>
    /// Empty if the map has no such section, as are the stages, whereas loreTalks is then null.
    /// </summary>
    public required MapPreset[] presets { get; init; }
    public required MapStageMeta[] stages { get; init; }
    /// <summary>
    /// Written as the "endless" attribute of the stages section itself, so a map without that
    /// section has none.
    /// </summary>
    public NamespaceID? endlessStage { get; init; }

    public static MapMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The id of a MapMeta is invalid.", out var id))
            return null;
        var stages = node.GetChild("stages");
        // Width and height have separate defaults: a map that gives only a width of 5000 is 5000
        // by 2400.
        return new MapMeta
        {
            id = id,
            size = new Vector2(node.GetAttributeFloat("width") ?? 4080, node.GetAttributeFloat("height") ?? 2400),
            area = node.GetAttributeNamespaceID("area", defaultNsp),
            loreTalks = node.GetChild("talks") is { } talks ? LoreTalkMetaList.FromXmlNode(talks, defaultNsp) : null,
            presets = node.GetChild("presets")?.GetChildren().ReadEach(n => MapPreset.FromXmlNode(n, defaultNsp)) ?? [],
            stages = stages?.GetChildren().ReadEach(n => MapStageMeta.FromXmlNode(n, defaultNsp)) ?? [],
            endlessStage = stages?.GetAttributeNamespaceID("endless", defaultNsp),
        };
    }
}
