namespace Lumo.Logic.Tests.Battles;

public class BlueprintTests
{
    [Fact]
    public void PlantsAndPays()
    {
        var battle = new Battle();
        battle.GiveBlueprints(SmallMod.BLOCK);
        battle.Player.Plant(0, column: 3, lane: 2);

        Assert.Single(battle.Level.GetGrid(3, 2)!.GetEntities());
        Assert.Equal(50, battle.Level.Energy);
    }
}
