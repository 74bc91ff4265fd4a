namespace Lumo.Logic.Tests.Battles;

public class WaveTests
{
    private const int WAVES = 10;
    private static readonly TestSpawn[] pool =
        [new("runner", points: 1, weight: 2), new("brute", points: 2, weight: 1, fromWave: 6), new("guest", points: 1, weight: 0)];

    private readonly Battle battle = new(
        new NamespaceID("lumo", "waves"),
        with: [new WaveStage(flags: 2, pool), .. pool, .. pool.Select(spawn => new SmallEntity(EntityTypes.ENEMY, spawn.Name))]);
    private readonly List<(int Wave, string Name, int Lane)> arrivals = [];

    public WaveTests() => battle.Level.AddTrigger(LevelCallbacks.POST_ENEMY_SPAWNED, (param, _) =>
        arrivals.Add((battle.Level.CurrentWave, param.entity.Definition.Name, param.entity.GetLane())));

    [Fact]
    public void Spend_their_budget_up_to_the_last_wave()
    {
        battle.RunSeconds(WAVES + 5);

        Assert.Equal(WAVES, battle.Level.CurrentWave);
        Assert.Equal(WAVES, arrivals[^1].Wave);
        for (var wave = 1; wave <= WAVES; wave++)
        {
            var budget = (int)(wave * 0.8f) / 2 + 1;
            Assert.Equal(budget, arrivals.Where(arrival => arrival.Wave == wave && arrival.Name != "guest").Sum(arrival => arrival.Name == "brute" ? 2 : 1));
        }
    }

    [Fact]
    public void Bring_enemies_by_weight_and_in_their_time()
    {
        battle.RunSeconds(WAVES + 5);

        Assert.All(arrivals.Where(arrival => arrival.Name == "brute"), arrival => Assert.InRange(arrival.Wave, 6, WAVES));
        Assert.Contains(arrivals, arrival => arrival.Name == "brute");
        // Nobody draws the guest, but all must have come in the end.
        Assert.Equal(WAVES, Assert.Single(arrivals, arrival => arrival.Name == "guest").Wave);
    }

    [Fact]
    public void Fill_all_lanes_before_they_repeat_one()
    {
        battle.RunSeconds(WAVES + 5);

        foreach (var round in arrivals.Chunk(5).Where(round => round.Length == 5))
            Assert.Equal([0, 1, 2, 3, 4], round.Select(arrival => arrival.Lane).Order());
    }
}
