/*
 * Uses Replay to show that battles depend on nothing but seed and moves, that saving and restoring
 * leaves no trace, and that Replay itself reports differences properly.
 */
namespace Lumo.Engine.Tests.Battles;

public class ReplayTests
{
    [Fact]
    public void The_same_seed_and_moves_give_the_same_battle()
    {
        var battle = new Battle(seed: 3);
        AssertNone(Replay.FindDifference(battle, new Battle(seed: 3), 1200));

        // Otherwise the comparison would show nothing.
        Assert.InRange(battle.Level.GetProperty(BattleProps.KILLS), 5, 40);
        // Another seed has to show within 10 ticks.
        Assert.NotNull(Replay.FindDifference(new Battle(seed: 3), new Battle(seed: 4), 10));
    }

    /// <summary>
    /// Interval 1 restores before every tick; 47 lets state build up between restores.
    /// </summary>
    [Theory]
    [InlineData(1, 200)]
    [InlineData(47, 1200)]
    public void A_battle_goes_on_from_its_save_as_if_nothing_had_happened(int interval, int ticks) =>
        AssertNone(Replay.FindDifference(
            new Battle(seed: 3), new Battle(seed: 3), ticks, (tick, battle) => tick % interval == 0 ? battle.SaveAndRestore() : battle));

    [Fact]
    public void A_difference_is_told_by_tick_and_field()
    {
        var difference = Replay.FindDifference(new Battle(seed: 3), new Battle(seed: 3), 100, (tick, battle) =>
        {
            // The change comes before tick 60 is played, so that is the first tick to differ.
            if (tick == 60)
                battle.Level.FindEntityByID(2)!.Health -= 1;
            return battle;
        });
        Assert.Matches(@"^tick 60: entities\[\d\]\(id 2\)\.health: ", difference);
    }

    private static void AssertNone(string? difference) => Assert.True(difference is null, difference);
}
