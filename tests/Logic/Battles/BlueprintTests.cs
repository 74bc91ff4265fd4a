namespace Lumo.Logic.Tests.Battles;

/// <summary>The road from a card to the lawn.</summary>
public class BlueprintTests
{
    private readonly Battle battle = new();

    public BlueprintTests() => battle.GiveBlueprints(SmallMod.BLOCK);

    [Fact]
    public void PlantsOnAFreeCellAndPays()
    {
        battle.Player.PressCard(0);
        Assert.True(battle.Level.IsHoldingClassicBlueprint(0));
        Assert.Equal(100, battle.Level.Energy);

        battle.Player.PressCell(3, 2);
        Assert.Equal(SmallMod.BLOCK, Assert.Single(battle.Level.GetGrid(3, 2)!.GetEntities()).GetDefinitionID());
        Assert.Equal(50, battle.Level.Energy);
        Assert.False(battle.Level.IsHoldingItem());
    }

    [Fact]
    public void TellsWhyACellRefuses()
    {
        battle.Player.Plant(0, 3, 2);
        battle.Player.Plant(0, 3, 2);

        Assert.Equal("Something stands there.", Assert.Single(battle.Advice.Shown).Text);
        Assert.Single(battle.Level.GetGrid(3, 2)!.GetEntities());
        Assert.Equal(50, battle.Level.Energy);
        Assert.True(battle.Level.IsHoldingClassicBlueprint(0));
    }

    [Fact]
    public void TakesNothingWhenSomebodyObjects()
    {
        battle.Level.AddTrigger(
            LogicLevelCallbacks.PRE_PLACE_ENTITY, static (_, result) => result.SetFinalValue(false), filter: SmallMod.BLOCK);
        battle.Player.Plant(0, 3, 2);

        Assert.True(battle.Level.GetGrid(3, 2)!.IsEmpty());
        Assert.Equal(100, battle.Level.Energy);
        Assert.True(battle.Level.GetSeedPackAt(0).CanPick());
    }

    [Fact]
    public void RefusesABlueprintThatCostsTooMuch()
    {
        battle.Level.AddEnergy(-60);
        battle.Player.PressCard(0);

        Assert.False(battle.Level.IsHoldingItem());
        Assert.Equal(LogicBlueprintErrors.notEnoughEnergy, battle.Level.GetSeedPackAt(0).GetPickError());
        Assert.Equal([LogicSoundID.buzzer], battle.Sounds.Played);
    }
}
