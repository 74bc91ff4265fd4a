/*
 * Classifies a buff by polarity and level, read from XML, turning the polarity word into a number
 * through polarityDict.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Whether a buff is good for who has it, and how strong it is.</summary>
public sealed class BuffMeta
{
    public const int DEFAULT_LEVEL = 9;

    /// <summary>
    /// The numbers start at 1 because GetPolarity returns 0 for a word that is not listed; an entry
    /// of 0 would be reported as a mistake.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, int> polarityDict = new Dictionary<string, int>
    {
        ["positive"] = 1,
        ["negative"] = 2,
        ["mixed"] = 3,
    };

    public required string ID { get; init; }
    public int Polarity { get; init; }
    public int Level { get; init; }

    public static BuffMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The ID of a BuffMeta is invalid", out var id))
            return null;
        var polarity = node.GetAttribute("polarity");
        // A missing polarity passes silently as 0. An unlisted word is reported, yet the buff is
        // still created with 0.
        if (!string.IsNullOrEmpty(polarity) && GetPolarity(polarity) == 0)
            node.ReportMistake($"there is no polarity {polarity}");
        return new BuffMeta { ID = id, Polarity = GetPolarity(polarity), Level = node.GetAttributeInt("level") ?? DEFAULT_LEVEL };
    }

    /// <summary>
    /// Null becomes an empty string first, since a dictionary lookup with a null key throws.
    /// </summary>
    public static int GetPolarity(string? text) => polarityDict.GetValueOrDefault(text ?? string.Empty);

    public override string ToString() => ID;
}
