/*
 * Reads one look of a map from its element. An invalid id gives null; model, music and the rest
 * may be missing.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A look of a map. Of those whose conditions are met, the one with the highest priority is shown.</summary>
public sealed class MapPreset
{
    public required NamespaceID id { get; init; }
    public NamespaceID? model { get; init; }
    public NamespaceID? music { get; init; }
    /// <summary>
    /// 0 if not given, so a preset with a negative priority ranks below those that give none.
    /// </summary>
    public int priority { get; init; }
    public XMLConditionList? conditions { get; init; }
    public Color backgroundColor { get; init; }

    public static MapPreset? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetRequiredNamespaceID("id", defaultNsp, "The id of a MapPreset is invalid.", out var id))
            return null;
        // Conditions are stored, not evaluated, as the preset is read without a player's save. A
        // missing background colour becomes black.
        return new MapPreset
        {
            id = id,
            model = node.GetAttributeNamespaceID("model", defaultNsp),
            music = node.GetAttributeNamespaceID("music", defaultNsp),
            priority = node.GetAttributeInt("priority") ?? 0,
            conditions = XMLConditionList.FromParent(node, "conditions", defaultNsp),
            backgroundColor = node.GetAttributeColor("backgroundColor") ?? Color.Black,
        };
    }
}
