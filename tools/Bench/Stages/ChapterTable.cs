using System.Globalization;
using Lumo.Playthrough;

namespace Lumo.Bench.Stages;

/// <summary>
/// Plays the nights of the story by four plans, and by none. Says how long they take, how long energy lay about, whether it helps to look who
/// comes, and what is lost when the card of the day before stays at home.
/// </summary>
internal static class ChapterTable
{
    private const int SEEDS = 10;

    private static readonly Plan without = Plan.Alert with { LeavesNewCard = true };

    private static readonly Plan?[] plans = [Plan.Alert, Plan.Careful, Plan.Habit, without, null];

    private static readonly NamespaceID[] stages =
    [
        .. Story.Chapters.SelectMany(Story.GetDays),
        .. Story.Chapters.Select(static chapter => VanillaStageID.Get(chapter.Path + "_endless")),
        .. Story.Arcade.Where(static stage => FullGame.Find<StageDefinition>(stage)!.GetStageType() == StageTypes.TYPE_BOSS),
    ];

    public static Plan FindPlan(string? name) => name switch
    {
        null or "careful" => Plan.Careful,
        "alert" => Plan.Alert,
        "without" => without,
        "habit" => Plan.Habit,
        _ => throw new ArgumentException($"Nobody plays by a plan named {name}: careful, alert, without and habit are known."),
    };

    /// <param name="words">Chapters, stages, plans, or a number of games for each plan.</param>
    public static void Print(string[] words)
    {
        string[] planNames = ["alert", "careful", "habit", "without", "idle"];
        var names = words.Except(planNames).Where(static word => !int.TryParse(word, CultureInfo.InvariantCulture, out _)).ToArray();
        var seeds = words.Except(planNames).Except(names).Select(static word => int.Parse(word, CultureInfo.InvariantCulture)).DefaultIfEmpty(SEEDS).First();
        var chosen = plans.Where((_, i) => !words.Intersect(planNames).Any() || words.Contains(planNames[i])).ToArray();
        Console.WriteLine($"{"",-21} {"who answers",-33} {"careful",-28} {"the same lawn",-17} {"without the new card",-30}");
        Console.WriteLine(
            $"{"stage",-21} {"won",5} {"minutes",7} {"spare",5} {"carts",5} {"lost",6}  {"won",5} {"spare",5} {"carts",5} {"lost",6}    "
            + $"{"won",5} {"carts",5} {"lost",5} {"won",5} {"carts",5} {"lost",6} {"felt",6}      {"idle",3}");
        foreach (var stage in stages.Where(stage => names.Length == 0 || names.Any(name => IsMeant(stage, name))))
            PrintRow(stage, Play(stage, chosen, seeds));
    }

    // The first night is not also the tenth.
    private static bool IsMeant(NamespaceID stage, string name) =>
        stage.Path == name || (!stages.Any(other => other.Path == name) && stage.Path.Contains(name, StringComparison.Ordinal));

    private static Outcome[][] Play(NamespaceID stage, Plan?[] chosen, int seeds)
    {
        // Where the cards are given, nobody can leave one at home or bring his own lawn.
        var games = from plan in chosen
                    where plan is null || plan == Plan.Careful || plan == Plan.Alert
                        || (plan == Plan.Habit ? Story.HasChoice(stage) : Story.FindNewCards(stage).Length > 0)
                    from seed in Enumerable.Range(1, seeds)
                    select (Plan: plan, Seed: seed);
        var outcomes = games.ToArray().AsParallel().AsOrdered()
            .Select(game => (game.Plan, Outcome: game.Plan is null ? Match.Play(stage, game.Seed, careful: false) : Match.Play(stage, game.Seed, game.Plan)))
            .ToArray();
        return [.. plans.Select(plan => outcomes.Where(played => played.Plan == plan).Select(static played => played.Outcome).ToArray())];
    }

    private static void PrintRow(NamespaceID stage, Outcome[][] played)
    {
        var (alert, careful, habit, homely, idle) = (played[0], played[1], played[2], played[3], played[4]);
        Console.WriteLine(
            $"{stage.Path,-21} {TellWins(alert)} {TellMinutes(alert)} {TellSpare(alert)} {TellLosses(alert)}  "
            + $"{TellWins(careful)} {TellSpare(careful)} {TellLosses(careful)}    {TellWins(habit)} {TellLosses(habit)} "
            + $"{TellWins(homely)} {TellLosses(homely)} {TellFelt(alert, homely)}  {TellWins(idle)}"
            + string.Concat(Story.FindNewCards(stage).Select(static card => $"  {card.Path}"))
            + string.Concat(alert.SelectMany(static o => o.Bosses).GroupBy(static fight => fight.Boss)
                .Select(static fights =>
                    $"  {fights.Key.Path} {fights.Min(static fight => fight.Seconds) / 60:0.0} to {fights.Max(static fight => fight.Seconds) / 60:0.0} min"))
            + string.Concat(alert.Select(static (o, i) => o.Won ? "" : $"  {i + 1} {(o.Lost ? "lost to" : "stuck with")} {o.Winner?.Path}")));
    }

    private static string TellWins(Outcome[] played) => played.Length == 0 ? "     " : $"{played.Count(static o => o.Won),2}/{played.Length,-2}";

    private static string TellMinutes(Outcome[] played) => played.Length == 0 ? "       " : $"{played.Average(static o => o.Seconds) / 60,7:0.0}";

    // The part of the night in which energy lay there unused.
    private static string TellSpare(Outcome[] played) =>
        played.Length == 0 ? "     " : $"{played.Sum(static o => o.SpareSeconds) / played.Sum(static o => o.Seconds),5:0%}";

    private static string TellLosses(Outcome[] played) =>
        played.Length == 0 ? "            " : $"{played.Average(static o => o.Carts),5:0.0} {played.Average(static o => o.Losses),6:0.0}";

    // How much harder the night is without the new card, in carts. Below a half it may be chance.
    private static string TellFelt(Outcome[] alert, Outcome[] homely) => alert.Length == 0 || homely.Length == 0
        ? "      " : $"{homely.Average(static o => o.Trouble) - alert.Average(static o => o.Trouble),6:+0.0;-0.0;0.0}";
}
