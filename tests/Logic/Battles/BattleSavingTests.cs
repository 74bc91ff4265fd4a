namespace Lumo.Logic.Tests.Battles;

public class BattleSavingTests
{
    [Fact]
    public void Goes_on_the_same_after_a_save_in_the_middle()
    {
        TestSpawn[] pool = [new("runner", points: 1, weight: 2), new("brute", points: 2, weight: 1)];
        var battle = new Battle(
            new NamespaceID("lumo", "waves"),
            with: [new WaveStage(flags: 4, pool), .. pool, .. pool.Select(spawn => new SmallEntity(EntityTypes.ENEMY, spawn.Name, new WalkBehaviour()))]);
        battle.GiveBlueprints(SmallMod.BLOCK);
        battle.Spawn(SmallMod.BLOCK, 3, 2);
        battle.RunSeconds(7.5f);

        var saved = battle.Save();
        var restored = battle.Restore(saved);
        Assert.Null(StateInspector.FindDifference(battle.Level.ToSerializable(), restored.Level.ToSerializable()));
        Assert.Equal(saved, restored.Save());

        foreach (var run in new[] { battle, restored })
        {
            run.RunSeconds(2);
            run.Spawn(SmallMod.BLOCK, 5, 1);
            run.RunSeconds(5);
        }
        Assert.True(battle.Level.CurrentWave > 10);
        Assert.Null(StateInspector.FindDifference(battle.Level.ToSerializable(), restored.Level.ToSerializable()));
    }
}
