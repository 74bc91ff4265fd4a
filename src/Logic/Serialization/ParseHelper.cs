using System.Globalization;

namespace Lumo.Logic.Serialization;

/// <summary>Reads numbers, and vectors such as "[1.5, 2]", the same way in every language.</summary>
public static class ParseHelper
{
    public static int ParseInt(string str) => int.Parse(str, NumberStyles.Integer, CultureInfo.InvariantCulture);
    public static float ParseFloat(string str) => float.Parse(str, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture);

    public static bool TryParseInt(string? str, out int value) => int.TryParse(str, NumberStyles.Integer, CultureInfo.InvariantCulture, out value);
    public static bool TryParseLong(string? str, out long value) => long.TryParse(str, NumberStyles.Integer, CultureInfo.InvariantCulture, out value);
    public static bool TryParseFloat(string? str, out float value) => float.TryParse(str, NumberStyles.Float, CultureInfo.InvariantCulture, out value);
    public static bool TryParseDouble(string? str, out double value) => double.TryParse(str, NumberStyles.Float, CultureInfo.InvariantCulture, out value);

    /// <summary>What stands between the brackets, split at the commas. A missing bracket counts as the end of the text.</summary>
    public static string[] GetVectorNumberStrings(string str)
    {
        var start = str.IndexOf('[') + 1;
        var end = str.IndexOf(']', start);
        return str[start..(end < 0 ? str.Length : end)].Split(',');
    }

    /// <summary>On failure, the components before the bad one keep their value.</summary>
    public static bool TryParseVector2(string str, out Vector2 value)
    {
        var parsed = TryParseAll<float>(str, 2, TryParseFloat, out var numbers);
        value = new(numbers[0], numbers[1]);
        return parsed;
    }

    /// <inheritdoc cref="TryParseVector2"/>
    public static bool TryParseVector3(string str, out Vector3 value)
    {
        var parsed = TryParseAll<float>(str, 3, TryParseFloat, out var numbers);
        value = new(numbers[0], numbers[1], numbers[2]);
        return parsed;
    }

    /// <inheritdoc cref="TryParseVector2"/>
    public static bool TryParseVector2Int(string str, out Vector2Int value)
    {
        var parsed = TryParseAll<int>(str, 2, TryParseInt, out var numbers);
        value = new(numbers[0], numbers[1]);
        return parsed;
    }

    /// <inheritdoc cref="TryParseVector2"/>
    public static bool TryParseVector3Int(string str, out Vector3Int value)
    {
        var parsed = TryParseAll<int>(str, 3, TryParseInt, out var numbers);
        value = new(numbers[0], numbers[1], numbers[2]);
        return parsed;
    }

    private delegate bool Parser<T>(string? text, out T value);

    private static bool TryParseAll<T>(string str, int count, Parser<T> parser, out T[] values)
    {
        values = new T[count];
        var texts = GetVectorNumberStrings(str);
        if (texts.Length != count)
            return false;
        for (var i = 0; i < count; i++)
        {
            if (!parser(texts[i].Trim(), out values[i]))
                return false;
        }
        return true;
    }
}
