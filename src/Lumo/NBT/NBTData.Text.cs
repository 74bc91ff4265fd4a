/*
 * Writes a value as text, calling itself for nested values. ToString puts the type in front,
 * ToValueString leaves it out for the outermost value, and ToJson leaves it out for the entries of
 * compounds too. With an Int 5 named "a" they give (compound){"a": (int)5}, {"a": (int)5} and
 * {"a":5}.
 */
using System.Globalization;

namespace Lumo.NBT;

// For logs.
public sealed partial class NBTData
{
    public string ToValueString() => value switch
    {
        string text => $"\"{text}\"",
        byte[] bytes => Join(bytes, static element => ToText(element)),
        int[] ints => Join(ints, static element => ToText(element)),
        long[] longs => Join(longs, static element => ToText(element)),
        List<NBTData> list => Join(list, static element => element.ToValueString()),
        OrderedDictionary<string, NBTData> compound => $"{{{string.Join(',', compound.Select(static entry => $"\"{entry.Key}\": {entry.Value}"))}}}",
        IFormattable number => ToText(number),
        _ => "null",
    };

    public string ToJson() => value is OrderedDictionary<string, NBTData> compound
        ? $"{{{string.Join(',', compound.Select(static entry => $"\"{entry.Key}\":{entry.Value.ToJson()}"))}}}"
        : ToValueString();

    public override string ToString() => $"({NBTTypeConvert.ToString(DataType, listType)}){ToValueString()}";

    private static string Join<T>(IEnumerable<T> elements, Func<T, string> toText) => $"[{string.Join(',', elements.Select(toText))}]";
    /// <summary>
    /// The invariant culture keeps the decimal sign a point, so that it cannot be taken for the
    /// comma between elements.
    /// </summary>
    private static string ToText(IFormattable number) => number.ToString(null, CultureInfo.InvariantCulture);
}
