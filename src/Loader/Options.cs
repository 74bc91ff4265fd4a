using System.Globalization;

namespace Lumo.Loader;

/// <summary>What the program was asked on its command line.</summary>
internal sealed class Options
{
    public const string USAGE = "./play [--for SECONDS] [--press WORDS | --click X Y | --type TEXT ...] [--picture OUT.png]";

    private Options()
    {
    }

    /// <summary>What is done before the game ends by itself; nothing lets it go on until the player leaves.</summary>
    public List<Step> Steps { get; } = [];

    public string? Picture { get; private set; }

    /// <summary>Null when the words make no sense.</summary>
    public static Options? Read(string[] words)
    {
        var options = new Options();
        for (var rest = words.AsSpan(); rest.Length > 0;)
        {
            var used = options.Take(rest);
            if (used == 0)
                return null;
            rest = rest[used..];
        }
        return options;
    }

    private int Take(ReadOnlySpan<string> rest)
    {
        switch (rest)
        {
            case ["--for", var time, ..] when Number(time) is { } seconds:
                Steps.Add(new(seconds));
                return 2;
            case ["--click", var left, var top, ..] when Number(left) is { } x && Number(top) is { } y:
                Steps.Add(new(0, new(x, y)));
                return 3;
            case ["--press", var words, ..]:
                Steps.Add(new(0, Press: words));
                return 2;
            case ["--type", var text, ..]:
                Steps.Add(new(0, Text: text));
                return 2;
            case ["--picture", var path, ..]:
                Picture = path;
                return 2;
            default:
                return 0;
        }
    }

    private static float? Number(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;
}
