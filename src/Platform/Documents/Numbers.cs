using System.Globalization;

namespace Lumo.Platform.Documents;

/// <summary>Numbers as all documents write them.</summary>
public static class Numbers
{
    public static bool TryRead(string text, out float value) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out value) && float.IsFinite(value);

    /// <summary>Several, separated by spaces; null where one is none.</summary>
    public static float[]? ReadAll(string text)
    {
        var parts = text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[parts.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            if (!TryRead(parts[i], out numbers[i]))
                return null;
        }
        return numbers;
    }
}
