/*
 * Reads an area from one XML element. Identity, model, music and tags come from the element's own
 * attributes, while positions, lights and the lawn come from three optional child elements.
 * FromXmlNode gives null when the id is unusable and otherwise fills gaps in the numbers and
 * colours with defaults.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A place where levels are played: its lawn, its lights and its looks.</summary>
public sealed class AreaMeta
{
    public required string ID { get; init; }
    public NamespaceID? ModelID { get; init; }
    public NamespaceID? MusicID { get; init; }
    /// <summary>What stands at the end of each lane and runs over the first enemy to get there.</summary>
    public NamespaceID? Cart { get; init; }
    /// <summary>
    /// Can be null, unlike Grids, which falls back to an empty array.
    /// </summary>
    public NamespaceID[]? Tags { get; init; }
    public SpriteReference? StarshardIcon { get; init; }

    public float EnemySpawnX { get; init; }
    public float DoorZ { get; init; }

    public Color BackgroundLight { get; init; }
    /// <summary>Falls on everything but the background.</summary>
    public Color GlobalLight { get; init; }

    public float GridWidth { get; init; }
    public float GridHeight { get; init; }
    public float GridLeftX { get; init; }
    public float GridBottomZ { get; init; }
    /// <summary>How far entities stand from the edge of their lane.</summary>
    public float EntityLaneZOffset { get; init; }
    public int Lanes { get; init; }
    public int Columns { get; init; }
    /// <summary>
    /// Read independently of Lanes and Columns: their defaults of 5 and 9 apply even when no cell
    /// is listed, and then this array is empty.
    /// </summary>
    public required AreaGrid[] Grids { get; init; }

    public static AreaMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The ID of an AreaMeta is invalid.", out var id))
            return null;
        // Each of these three may be null. The ?. calls below then yield null and ?? supplies the
        // default, so a missing section and a missing attribute end in the same value: without a
        // grids element, or with one that lacks width, GridWidth is 80.
        var positions = node.GetChild("positions");
        var lighting = node.GetChild("lighting");
        var grids = node.GetChild("grids");
        return new AreaMeta
        {
            ID = id,
            ModelID = node.GetAttributeNamespaceID("model", defaultNsp),
            MusicID = node.GetAttributeNamespaceID("music", defaultNsp),
            Cart = node.GetAttributeNamespaceID("cart", defaultNsp),
            Tags = node.GetAttributeNamespaceIDArray("tags", defaultNsp),
            StarshardIcon = node.GetAttributeSpriteReference("starshard", defaultNsp),
            EnemySpawnX = positions?.GetAttributeFloat("enemySpawnX") ?? 1080,
            DoorZ = positions?.GetAttributeFloat("doorZ") ?? 240,
            BackgroundLight = lighting?.GetAttributeColor("background") ?? Color.White,
            GlobalLight = lighting?.GetAttributeColor("global") ?? Color.White,
            GridWidth = grids?.GetAttributeFloat("width") ?? 80,
            GridHeight = grids?.GetAttributeFloat("height") ?? 80,
            GridLeftX = grids?.GetAttributeFloat("leftX") ?? 260,
            GridBottomZ = grids?.GetAttributeFloat("bottomZ") ?? 80,
            EntityLaneZOffset = grids?.GetAttributeInt("entityZOffset") ?? 16,
            Lanes = grids?.GetAttributeInt("lanes") ?? 5,
            Columns = grids?.GetAttributeInt("columns") ?? 9,
            Grids = grids?.GetChildren("grid").ReadEach(n => AreaGrid.FromXmlNode(n, defaultNsp)) ?? [],
        };
    }
}
