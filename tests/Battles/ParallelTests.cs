namespace Lumo.Battles.Tests;

public class ParallelTests
{
    /// <summary>All battles share the definitions, which must therefore remember nothing of any of them.</summary>
    [Fact]
    public async Task Battles_at_the_same_time_do_not_disturb_each_other()
    {
        var results = await Task.WhenAll(Enumerable.Range(0, 16).Select(_ => Task.Run(Play)));
        Assert.All(results, result => Assert.Equal(results[0], result));
    }

    private static string Play()
    {
        var battle = new Battle(seed: 7, prepare: battle => battle.Level.PrepareForBattle());
        NamespaceID[] contraptions =
        [
            VanillaContraptionID.spikeBlock, VanillaContraptionID.punchton, VanillaContraptionID.thunderDrum, VanillaContraptionID.gravityPad,
            VanillaContraptionID.dispenser,
        ];
        for (var lane = 0; lane < contraptions.Length; lane++)
        {
            for (var column = 0; column < 4; column++)
                battle.Spawn(contraptions[(lane + column) % contraptions.Length], column, lane);
            battle.Spawn(VanillaEnemyID.zombie, 4, lane);
            battle.Spawn(VanillaEnemyID.leatherCappedZombie, 5, lane);
        }
        battle.Run(400);
        return battle.Save();
    }
}
