using System.Globalization;
using Lumo.Playthrough;

namespace Lumo.Bench.Stages;

/// <summary>Plays stages with a careful player and with nobody, and prints who wins and how hard it was.</summary>
internal static class StageTable
{
    private const int SEEDS = 10;
    private const int POWER_SEEDS = 4;

    /// <summary>The beginning of the game.</summary>
    public static void Print(string[] names) => Print(Match.Beginning.Concat(Match.Later), names, SEEDS);

    /// <summary>One stage with waves of different strength, to find out which it needs.</summary>
    public static void PrintPowers(NamespaceID stage, IEnumerable<float> powers)
    {
        PrintHead();
        foreach (var power in powers)
        {
            FullGame.Find<StageDefinition>(stage)!.SetSpawnPointPower(power);
            PrintRow($"{stage.Path} {power}", Play(stage, POWER_SEEDS, true), []);
        }
    }

    // A number among the names asks for fewer games.
    private static void Print(IEnumerable<NamespaceID> stages, string[] words, int seeds)
    {
        var names = words.Where(static word => !int.TryParse(word, CultureInfo.InvariantCulture, out _)).ToArray();
        seeds = words.Except(names).Select(static word => int.Parse(word, CultureInfo.InvariantCulture)).DefaultIfEmpty(seeds).First();
        PrintHead();
        foreach (var stage in stages.Where(stage => names.Length == 0 || names.Any(name => stage.Path.Contains(name, StringComparison.Ordinal))))
            PrintRow(stage.Path, Play(stage, seeds, true), Play(stage, seeds, false));
    }

    private static void PrintHead() => Console.WriteLine(
        $"{"stage",-20} {"won",5} {"idle",5} {"minutes",8} {"waves",6} {"carts",6} {"lost",6} {"last",6} {"nearest",8} {"crowd",6}");

    private static void PrintRow(string name, Outcome[] careful, Outcome[] idle) => Console.WriteLine(
        $"{name,-20} {careful.Count(o => o.Won),2}/{careful.Length,-2} {idle.Count(o => o.Won),2}/{idle.Length,-2} "
        + $"{careful.Average(o => o.Seconds) / 60,8:0.0} "
        + $"{careful.Average(o => o.Waves),6:0.0} {careful.Average(o => o.Carts),6:0.0} {careful.Average(o => o.Losses),6:0.0} "
        + $"{careful.Average(o => o.LastLosses),6:0.0} {careful.Average(o => o.LastDistance),8:0.0} {careful.Average(o => o.Crowd),6:0.0}"
        + TellFights([.. careful.Where(static o => o.FightSeconds > 0)])
        + string.Concat(careful.SelectMany(static o => o.Bosses).GroupBy(static fight => fight.Boss)
            .Select(static fights =>
                $"  {fights.Key.Path} {fights.Min(static fight => fight.Seconds) / 60:0.0} to {fights.Max(static fight => fight.Seconds) / 60:0.0} min"))
        + string.Concat(careful.Select((o, i) => o.Won ? "" : $"  {i + 1} {(o.Lost ? "lost to" : "stuck with")} {o.Winner?.Path}")));

    private static string TellFights(Outcome[] fights) => fights.Length == 0
        ? ""
        : $"  fight {fights.Min(static o => o.FightSeconds) / 60:0.0} to {fights.Max(static o => o.FightSeconds) / 60:0.0} min:";

    private static Outcome[] Play(NamespaceID stage, int seeds, bool careful) =>
        [.. Enumerable.Range(1, seeds).AsParallel().AsOrdered().Select(seed => Match.Play(stage, seed, careful))];
}
