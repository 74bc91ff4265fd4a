using System.Globalization;
using Lumo.Platform.Sounds;

namespace Lumo.Bench.Sounds;

/// <summary>Plays a night of each chapter and prints how loud it is, and whether its warnings can be heard.</summary>
internal static class LoudnessTable
{
    private const double LEAST = -20, MOST = -16, PEAK = -1;
    private const string CONTENT = "content/lumo";
    private static readonly TimeSpan longest = TimeSpan.FromMinutes(10);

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
        var chosen = names.Length == 0 ? stages : [.. Story.Chapters.SelectMany(Story.GetDays).Select(static stage => stage.Path).Prepend(VanillaStageNames.prologue).Where(stage => names.Any(stage.Contains))];
        foreach (var stage in chosen)
            PrintRow(stage);
    }

    private static void PrintRow(string stage)
    {
        var whole = new HeardBattle(VanillaStageID.Get(stage), hasWarnings: true);
        whole.Run(longest);
        var rest = new HeardBattle(VanillaStageID.Get(stage), hasWarnings: false);
        rest.Run(longest);
        var (loudness, peak) = (whole.Meter.MeasureAll(), whole.Meter.TruePeak);
        // What ends the battle has nothing to be heard against.
        var warnings = rest.Warnings.Where(warning => warning.Start + warning.Length < rest.Meter.Seconds * 10).Select(warning => (warning.Sound, Above: warning.Measure() - rest.Meter.Measure(warning.Start, warning.Length)))
            .GroupBy(static warning => warning.Sound, static warning => warning.Above).Select(static group => (Sound: group.Key, Least: group.Min())).ToArray();
        var holds = loudness is >= LEAST and <= MOST && peak < PEAK && Array.TrueForAll(warnings, static warning => warning.Least > 0);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{stage,-16} {whole.End,-5} {whole.Meter.Seconds / 60,8:0.0} {loudness,6:0.0} {peak,6:0.0}   {string.Join(", ", warnings.Select(static warning => string.Create(CultureInfo.InvariantCulture, $"{warning.Sound.Path} {warning.Least:0.0}")))}{(holds ? "" : "  MISSED")}"));
    }
}
