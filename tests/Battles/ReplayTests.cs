namespace Lumo.Battles.Tests;

/// <summary>The same moves on the same seed make the same battle, from the first countdown to the last pickup.</summary>
public class ReplayTests
{
    private const int SEED = 5;

    [Fact]
    public void Recorded_battle_goes_the_same_way_again_and_after_a_save()
    {
        var first = new StageGame(VanillaStageID.halloween1, SEED);
        var gardener = new Gardener(first);
        var second = new StageGame(VanillaStageID.halloween1, SEED);
        StageGame? saved = null;
        while (!first.IsOver)
        {
            gardener.Act();
            Follow(first, second);
            if (saved is not null)
                Follow(first, saved);
            first.Tick();
            second.Tick();
            saved?.Tick();
            AssertSame(first, second, "The second run");
            if (saved is not null)
                AssertSame(first, saved, "The saved battle");
            if (saved is null && first.Level.CurrentWave == 5)
                saved = first.SaveAndRestore();
        }
        Assert.True(first.IsWon && second.IsWon && saved?.IsWon == true);
    }

    /// <summary>Makes the moves that the other one has made since.</summary>
    private static void Follow(StageGame leader, StageGame follower)
    {
        foreach (var (_, move) in leader.Moves.Skip(follower.Moves.Count).ToArray())
            follower.Play(move);
    }

    private static void AssertSame(StageGame expected, StageGame actual, string name)
    {
        var (right, left) = (expected.Level.ToSerializable(), actual.Level.ToSerializable());
        if (StateInspector.Hash(right) != StateInspector.Hash(left))
            Assert.Fail($"{name} differs at tick {expected.Level.GetLevelTime()}: {StateInspector.FindDifference(right, left)}");
    }
}
