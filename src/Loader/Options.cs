using System.Globalization;

namespace Lumo.Loader;

/// <summary>What the program was asked on its command line.</summary>
internal sealed record Options(float? Seconds, string? Picture)
{
    public const string Usage = "./play [--for SECONDS] [--picture OUT.png]";

    /// <summary>Null when the words make no sense.</summary>
    public static Options? Read(string[] words)
    {
        var options = new Options(null, null);
        for (var i = 0; i < words.Length; i += 2)
        {
            var value = i + 1 < words.Length ? words[i + 1] : null;
            if (words[i] == "--for" && float.TryParse(value, CultureInfo.InvariantCulture, out var seconds))
                options = options with { Seconds = seconds };
            else if (words[i] == "--picture" && value is not null)
                options = options with { Picture = value };
            else
                return null;
        }
        return options;
    }
}
