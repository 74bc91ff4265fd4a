using System.Text.RegularExpressions;
using Lumo.Platform.Documents;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Animation;

/// <summary>What a value is at a moment, as a document says it: "0.4: 12 out". Without a time the keys are spread evenly.</summary>
internal readonly partial record struct Key(float? Time, string Value, Ease? Ease)
{
    /// <summary>Reads keys separated by commas. Times may be a share of the length: "50%".</summary>
    public static List<Key> ReadAll(string text, float length) =>
        [.. text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(part => Read(part, length))];

    /// <summary>The latest moment in seconds that a text names.</summary>
    public static float LastTime(string text) => ReadAll(text, 0).Max(k => k.Time) ?? 0;

    private static Key Read(string text, float length)
    {
        float? time = null;
        if (KeyTime().Match(text) is { Success: true } match && Numbers.TryRead(match.Groups[1].Value, out var moment))
        {
            time = match.Groups[2].Length > 0 ? moment / 100 * length : moment;
            text = text[match.Length..];
        }
        var space = text.LastIndexOf(' ');
        return space > 0 && Enum.TryParse<Ease>(text[(space + 1)..], true, out var ease) && char.IsLetter(text[space + 1])
            ? new(time, text[..space].Trim(), ease)
            : new(time, text, null);
    }

    [GeneratedRegex(@"^([\d.]+)(%?)\s*:\s*")]
    private static partial Regex KeyTime();
}
