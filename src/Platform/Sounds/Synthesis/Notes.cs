/*
 * Turns a written pitch into a key number and hertz; TryParseHertz tries a note name first and a
 * plain number after.
 */
using System.Globalization;
using Lumo.Platform.Documents;

namespace Lumo.Platform.Sounds.Synthesis;

/// <summary>Pitches as people write them: "a4", "c#5", "eb3", or plain hertz.</summary>
internal static class Notes
{
    /// <summary>
    /// The index of a letter is its distance from c in semitones, and the spaces fill the keys
    /// between: d is 2, a is 9.
    /// </summary>
    private const string LETTERS = "c d ef g a b";

    public static float ToHertz(int key) => 440 * MathF.Pow(2, (key - 69) / 12f);

    public static bool TryParseHertz(string text, out float hertz)
    {
        if (TryParseKey(text, out var key))
        {
            hertz = ToHertz(key);
            return true;
        }
        return Numbers.TryRead(text, out hertz) && hertz > 0;
    }

    /// <summary>The number of a note, 60 for c4.</summary>
    public static bool TryParseKey(ReadOnlySpan<char> text, out int key)
    {
        key = 0;
        if (text.Length < 2 || text[0] == ' ' || LETTERS.IndexOf(text[0]) is var letter && letter < 0)
            return false;
        var shift = text[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        // NumberStyles.None refuses signs and spaces, so octaves run from 0 to 9.
        if (!int.TryParse(text[(shift == 0 ? 1 : 2)..], NumberStyles.None, CultureInfo.InvariantCulture, out var octave) || octave > 9)
            return false;
        // "a4" gives 12 * 5 + 9 = 69, which ToHertz turns into 440.
        key = 12 * (octave + 1) + letter + shift;
        return true;
    }
}
