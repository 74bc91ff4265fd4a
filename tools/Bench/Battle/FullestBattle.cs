namespace Lumo.Bench.Battle;

/// <summary>How fast one of the game's own stages runs while most is going on, with a careful player. The best of several equal games.</summary>
internal sealed class FullestBattle(NamespaceID stage) : Measurement
{
    private const int GAMES = 3;
    private const int WINDOW = 300;
    private const int LONGEST_MINUTES = 45;

    // After so many rounds an endless mode is as full as it gets.
    private const int ROUNDS = 20;

    public override string Name => $"battle of {stage.Path}, its fullest ten seconds";
    public override string Unit => "ticks/s";
    public override Line Line => Line.AtLeast(3000);

    public override double Measure() => Enumerable.Range(0, GAMES).Max(_ => PlayToEnd(new StageGame(stage, 1)).Rate);

    /// <summary>When the fullest ten seconds begin, and how many ticks a second they run.</summary>
    public static (long Start, double Rate) PlayToEnd(StageGame game)
    {
        var act = Match.ChoosePlayer(game);
        var (most, start, rate) = (0L, 0L, 0d);
        while (!IsThrough(game))
        {
            var (entities, time) = (0L, 0d);
            for (var i = 0; i < WINDOW; i++)
            {
                act();
                time += Clock.Time(game.Tick);
                entities += game.Level.GetEntityCount(static _ => true);
            }
            if (entities > most)
                (most, start, rate) = (entities, game.Level.GetLevelTime() - WINDOW, WINDOW * 1000 / time);
        }
        return (start, rate);
    }

    private static bool IsThrough(StageGame game) =>
        game.IsOver || game.Level.CurrentFlag >= ROUNDS || game.Level.GetLevelTime() >= LONGEST_MINUTES * 60 * game.Level.TPS;
}
