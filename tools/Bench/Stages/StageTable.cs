using Lumo.Playthrough;

namespace Lumo.Bench.Stages;

/// <summary>Plays the beginning of the game with a careful player and with nobody, and prints who wins and how hard it was.</summary>
internal static class StageTable
{
    private const int SEEDS = 10;

    public static void Print(string[] names)
    {
        Console.WriteLine($"{"stage",-20} {"won",5} {"idle",5} {"minutes",8} {"carts",6} {"lost",6} {"last",6} {"nearest",8} {"crowd",6}");
        foreach (var stage in Match.Beginning.Concat(Match.Later).Where(stage => names.Length == 0 || names.Any(name => stage.Path.Contains(name, StringComparison.Ordinal))))
        {
            var careful = Play(stage, true);
            var idle = Play(stage, false);
            Console.WriteLine(
                $"{stage.Path,-20} {careful.Count(o => o.Won),2}/{SEEDS,-2} {idle.Count(o => o.Won),2}/{SEEDS,-2} {careful.Average(o => o.Seconds) / 60,8:0.0} "
                + $"{careful.Average(o => o.Carts),6:0.0} {careful.Average(o => o.Losses),6:0.0} {careful.Average(o => o.LastLosses),6:0.0} "
                + $"{careful.Average(o => o.LastDistance),8:0.0} {careful.Average(o => o.Crowd),6:0.0}"
                + string.Concat(careful.Select((o, i) => o.Won ? "" : $"  lost {i + 1}")));
        }
    }

    private static Outcome[] Play(NamespaceID stage, bool careful) =>
        [.. Enumerable.Range(1, SEEDS).Select(seed => Match.Play(stage, seed, careful))];
}
