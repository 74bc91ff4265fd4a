namespace Lumo.Battles.Tests;

/// <summary>A colour that goes on from the last one goes on alike after loading, wherever it was.</summary>
public class FadeTests
{
    [Theory]
    [InlineData("furnace", 90, 380)]
    [InlineData("gunpowder_barrel", 90, 380)]
    [InlineData("ghost", 1, 30)]
    [InlineData("spirit_universe", 1, 30)]
    public void A_fade_does_not_notice_that_it_was_saved(string name, int from, int to)
    {
        var battle = new Battle(seed: 7, prepare: battle => battle.Level.PrepareForBattle());
        battle.Spawn(new NamespaceID("lumo", name), 4, 2);
        battle.Run(from);
        var copy = battle;
        for (var time = from; time < to; time++)
        {
            if (time % 7 == 0)
                copy = copy.Restore(copy.Save());
            battle.Run();
            if (copy != battle)
                copy.Run();
            Assert.Null(StateInspector.FindDifference(battle.Level.ToSerializable(), copy.Level.ToSerializable()));
        }
    }
}
