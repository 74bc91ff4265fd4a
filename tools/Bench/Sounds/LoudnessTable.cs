using Lumo.Platform.Sounds;

namespace Lumo.Bench.Sounds;

/// <summary>Plays a night of each chapter and prints how loud it is, and whether its warnings can be heard.</summary>
internal static class LoudnessTable
{
    private const double LEAST = -20, MOST = -16, PEAK = -1;
    private const string CONTENT = "content/lumo";
    private static readonly TimeSpan longest = TimeSpan.FromMinutes(15);

    private static readonly string[] stages =
    [
        VanillaStageNames.prologue, VanillaStageNames.halloween8, VanillaStageNames.dream9, VanillaStageNames.castle8, VanillaStageNames.mausoleum9,
        VanillaStageNames.ship8, VanillaStageNames.palace9, VanillaStageNames.dream11,
    ];

    /// <summary>Those, or all whose names have one of the words in them.</summary>
    public static void Print(string[] names)
    {
        FullGame.StartWithSounds(new AudioLibrary(FullGame.FindFile(CONTENT), AudioLibrary.DefaultCache));
        Console.WriteLine($"{"stage",-16} {"",-5} {"minutes",8} {"LUFS",6} {"peak",6}   each warning above the rest, in decibels");
        var all = Story.Chapters.SelectMany(Story.GetDays).Select(static stage => stage.Path).Prepend(VanillaStageNames.prologue);
        var chosen = names.Length == 0 ? stages : all.Where(stage => names.Any(stage.Contains));
        foreach (var stage in chosen)
            PrintRow(stage);
    }

    private static void PrintRow(string stage)
    {
        var whole = new HeardBattle(VanillaStageID.Get(stage), hasWarnings: true);
        whole.Run(longest);
        var rest = new HeardBattle(VanillaStageID.Get(stage), hasWarnings: false);
        rest.Run(longest);
        var (loudness, peak, warnings) = (whole.Meter.MeasureAll(), whole.Meter.TruePeak, Compare(rest).ToArray());
        var holds = loudness is >= LEAST and <= MOST && peak < PEAK && Array.TrueForAll(warnings, static warning => warning.Above > 0);
        Console.WriteLine(FormattableString.Invariant($"{stage,-16} {whole.End,-5} {whole.Meter.Seconds / 60,8:0.0} {loudness,6:0.0} {peak,6:0.0}   ")
            + string.Join(", ", warnings.Select(static warning => FormattableString.Invariant($"{warning.Sound.Path} {warning.Above:0.0}")))
            + (holds ? "" : "  MISSED"));
    }

    /// <summary>Each warning where it had most to be heard against.</summary>
    private static IEnumerable<(NamespaceID Sound, double Above)> Compare(HeardBattle rest) =>
        from warning in rest.Warnings
        // What ends the battle has nothing to be heard against.
        where warning.Start + warning.Length < rest.Meter.Seconds * 10
        group warning.Measure() - rest.Meter.Measure(warning.Start, warning.Length) by warning.Sound into above
        select (above.Key, above.Min());
}
