/*
 * Describes a difficulty through its value, the buffs that apply it, the money it pays and the
 * pictures that show it. FromXmlNode takes the id, name and value from the element itself and the
 * rest from the optional children buff, clear, button and icon. Only an unusable id makes the
 * result null.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>How hard the game is, what it pays for that, and how it shows it.</summary>
public sealed class DifficultyMeta
{
    public required string ID { get; init; }
    public required string Name { get; init; }
    public int Value { get; init; }
    /// <summary>What makes levels harder or easier.</summary>
    public NamespaceID? BuffID { get; init; }
    /// <summary>The same for levels in which the player places the enemies.</summary>
    public NamespaceID? IZombieBuffID { get; init; }
    /// <summary>For each lane cart that is left at the end.</summary>
    public int CartConvertMoney { get; init; }
    /// <summary>
    /// The defaults differ: 0 here, 250 for a rerun and 1000 for a puzzle, so a document without a
    /// clear element still sets money for the latter two.
    /// </summary>
    public int ClearMoney { get; init; }
    public int RerunClearMoney { get; init; }
    public int PuzzleMoney { get; init; }
    /// <summary>
    /// This and the other pictures have no fallback and stay null when the document names none.
    /// </summary>
    public SpriteReference? MapButtonBorderBack { get; init; }
    public SpriteReference? MapButtonBorderBottom { get; init; }
    public SpriteReference? MapButtonBorderOverlay { get; init; }
    public SpriteReference? ArcadeIcon { get; init; }

    public static DifficultyMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The id of a DifficultyMeta is invalid.", out var id))
            return null;
        // Each child may be null, which makes its attributes null as well. Ids then stay null,
        // while amounts take their defaults one by one: a clear element with only clearMoney 100
        // gives 100, and leaves 50 for a cart.
        var buff = node.GetChild("buff");
        var clear = node.GetChild("clear");
        var button = node.GetChild("button");
        return new DifficultyMeta
        {
            ID = id,
            Name = node.GetAttribute("name") ?? string.Empty,
            Value = node.GetAttributeInt("value") ?? 0,
            BuffID = buff?.GetAttributeNamespaceID("id", defaultNsp),
            IZombieBuffID = buff?.GetAttributeNamespaceID("iZombie", defaultNsp),
            CartConvertMoney = clear?.GetAttributeInt("cartMoney") ?? 50,
            ClearMoney = clear?.GetAttributeInt("clearMoney") ?? 0,
            RerunClearMoney = clear?.GetAttributeInt("rerunMoney") ?? 250,
            PuzzleMoney = clear?.GetAttributeInt("puzzleMoney") ?? 1000,
            MapButtonBorderBack = button?.GetAttributeSpriteReference("back", defaultNsp),
            MapButtonBorderBottom = button?.GetAttributeSpriteReference("bottom", defaultNsp),
            MapButtonBorderOverlay = button?.GetAttributeSpriteReference("overlay", defaultNsp),
            ArcadeIcon = node.GetChild("icon")?.GetAttributeSpriteReference("arcade", defaultNsp),
        };
    }
}
