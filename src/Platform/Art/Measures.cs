/*
 * Reads measures from attributes or text, and throws a FormatException where they are malformed or
 * their count is wrong.
 */
using System.Xml.Linq;
using Lumo.Platform.Documents;

namespace Lumo.Platform.Art;

/// <summary>Numbers as drawings write them, with commas between some.</summary>
internal static class Measures
{
    /// <summary>
    /// The standard stands in only for a missing attribute; one that is there must hold exactly one
    /// number.
    /// </summary>
    public static float Read(XElement e, string name, float standard = 0) => e.Attribute(name) is { } a ? Read(a.Value, 1)[0] : standard;

    public static float[] Read(string text) => Numbers.ReadAll(text.Replace(',', ' ')) ?? throw new FormatException($"'{text}' holds more than numbers");

    public static float[] Read(string text, int count) =>
        Read(text) is { } numbers && numbers.Length == count ? numbers : throw new FormatException($"'{text}' should be {count} numbers");
}
