/*
 * Runs a buffer through three band filters whose frequencies follow a curve of vowel places, where
 * the place of a vowel is its index in LETTERS.
 */
namespace Lumo.Platform.Sounds.Synthesis;

/// <summary>What a throat makes of a buzz: its resonances move from one vowel to the next.</summary>
internal static class Vowels
{
    private const string LETTERS = "uoaei";

    // The first three resonances in hertz.
    private static readonly float[][] vowels = [[310, 870, 2250], [480, 860, 2410], [740, 1150, 2440], [520, 1800, 2500], [290, 2250, 3000]];
    private static readonly float[] strengths = [1, 0.55f, 0.22f];

    public static bool TryParse(string text, out float place)
    {
        // Unknown letters give -1 and fail, as do longer texts; "a" gives 2.
        place = text.Length == 1 ? LETTERS.IndexOf(text[0]) : -1;
        return place >= 0;
    }

    public static void Apply(Span<float> buffer, Curve vowel)
    {
        Span<Filter> filters = stackalloc Filter[3];
        for (var i = 0; i < buffer.Length; i++)
        {
            // Retunes once in 32 samples, while the filters carry on in between.
            if (i % 32 == 0)
            {
                var place = vowel.At(i / (float)AudioClip.RATE);
                // Stops at the last but one, as from + 1 is read too: place 4 blends fully from
                // "e" to "i".
                var from = Math.Min((int)place, LETTERS.Length - 2);
                for (var f = 0; f < 3; f++)
                    filters[f].Tune(float.Lerp(vowels[from][f], vowels[from + 1][f], place - from), 7 + f * 2);
            }
            // A little of the plain buzz stays under the resonances.
            var sum = buffer[i] * 0.04f;
            for (var f = 0; f < 3; f++)
                sum += filters[f].Next(buffer[i]).Band * strengths[f];
            buffer[i] = sum * 2;
        }
    }
}
