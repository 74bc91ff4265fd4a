namespace Lumo.Bench.Battle;

/// <summary>
/// How fast a battle runs on one core. It is held against a physics library that only looks for boxes that touch, by turns with it: their ratio
/// is the same on a slow machine, and on one that has much else to do.
/// </summary>
internal sealed class TickRate : Measurement
{
    private const int TICKS = 100;
    private const int ROUNDS = 75, WARMUP = 100;

    /// <summary>A tick, with all its rules, may take as long as so many searches.</summary>
    private const double SEARCHES = 2.5;

    private double search;

    public override string Name => "battle of 500 entities";
    public override string Unit => "ticks/s";
    public override Line Line => Line.AtLeast(1000 / (SEARCHES * search));

    public override double Measure()
    {
        using var lawn = new CrowdedLawn(Crowd.Of(1));
        var boxes = new BattleScene(Crowd.Of(1, settled: true));
        boxes.Tick(1000);
        var searcher = new BoxSearch(boxes.Level);
        var (ours, theirs) = (new double[ROUNDS], new double[ROUNDS]);
        for (var round = -WARMUP; round < ROUNDS; round++)
        {
            var tick = Clock.Time(() => lawn.Tick(TICKS)) / TICKS;
            var looking = 0d;
            for (var i = 0; i < TICKS; i++)
            {
                boxes.Tick(1);
                looking += Clock.Time(searcher.Run) / TICKS;
            }
            if (round >= 0)
                (ours[round], theirs[round]) = (tick, looking);
        }
        search = theirs.Order().ElementAt(ROUNDS / 2);
        return 1000 / ours.Order().ElementAt(ROUNDS / 2);
    }
}
