namespace Lumo.Bench.Battle;

/// <summary>
/// Our whole collision step, contacts and their rules included, against the mere search for overlapping boxes by a physics library.
/// </summary>
internal sealed class CollisionRatio : Measurement
{
    public override string Name => "collision step of 500 entities against Jitter's search";
    public override string Unit => "x time";

    public override double Measure()
    {
        var scene = new BattleScene(Crowd.Of(1, settled: true));
        scene.Tick(1000);
        var search = new BoxSearch(scene.Level);

        var (ours, theirs) = (new double[1000], new double[1000]);
        for (var i = 0; i < 2 * ours.Length; i++)
        {
            scene.TickAround(() =>
            {
                ours[i % ours.Length] = Clock.Time(scene.Collisions.Update);
                theirs[i % ours.Length] = Clock.Time(search.Run);
            });
        }
        return search.HasFound ? ours.Order().ElementAt(500) / theirs.Order().ElementAt(500) : throw new InvalidOperationException("Nothing met.");
    }
}
