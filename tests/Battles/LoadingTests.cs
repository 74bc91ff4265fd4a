using Lumo.Vanilla.GameContent.Buffs.Levels;

namespace Lumo.Battles.Tests;

/// <summary>Whatever happens goes on alike after loading, in whichever tick it was saved.</summary>
public class LoadingTests
{
    private static readonly Dictionary<string, (Action<Battle> Begin, int Interval, int From, int To)> scenes = new()
    {
        ["a furnace glows"] = (Bring("furnace"), 7, 90, 380),
        ["a barrel glows"] = (Bring("gunpowder_barrel"), 7, 90, 380),
        ["a ghost fades in"] = (Bring("ghost"), 7, 1, 30),
        ["the universe fades in"] = (Bring("spirit_universe"), 7, 1, 30),
        ["the sky darkens"] = (static battle => battle.Level.AddBuff<SlendermanTransitionBuff>(), 7, 1, 30),
        ["a dullahan loses its horse"] = (static battle => battle.Spawn(VanillaEnemyID.dullahan, 6, 2).GetRidingEntity()!.Remove(), 1, 0, 30),
        ["a hermit loses his guard"] = (static battle =>
        {
            battle.Spawn(VanillaEnemyID.wickedHermitZombie, 6, 2);
            battle.Level.FindFirstEntity(VanillaEnemyID.talismanZombie)!.Remove();
        }, 1, 0, 30),
    };

    public static TheoryData<string> Scenes => [.. scenes.Keys];

    [Theory]
    [MemberData(nameof(Scenes))]
    public void Nothing_notices_that_it_was_saved(string name)
    {
        var (begin, interval, from, to) = scenes[name];
        var battle = new Battle(seed: 7, prepare: battle => battle.Level.PrepareForBattle());
        begin(battle);
        battle.Run(from);
        var copy = battle;
        for (var time = from; time < to; time++)
        {
            if (time % interval == 0)
                copy = copy.Restore(copy.Save());
            battle.Run();
            if (copy != battle)
                copy.Run();
            Assert.Null(StateInspector.FindDifference(battle.Level.ToSerializable(), copy.Level.ToSerializable()));
        }
    }

    private static Action<Battle> Bring(string name) => battle => battle.Spawn(new NamespaceID("lumo", name), 4, 2);
}
