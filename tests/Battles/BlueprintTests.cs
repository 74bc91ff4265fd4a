using Lumo.Vanilla.GameContent.Pickups;

namespace Lumo.Battles.Tests;

/// <summary>The road from a card to the lawn, and back when somebody objects.</summary>
public class BlueprintTests
{
    private readonly Battle battle = new();

    public BlueprintTests() => Level.SetEnergy(50);

    private LevelEngine Level => battle.Level;

    [Fact]
    public void Plants_on_a_free_cell_and_pays()
    {
        battle.GiveBlueprints(VanillaContraptionID.furnace);

        battle.Player.PressCard(0);
        Assert.True(Level.IsHoldingClassicBlueprint(0));
        var energy = Level.Energy;

        battle.Player.PressCell(3, 2);
        var furnace = Assert.Single(Level.GetGrid(3, 2)!.GetEntities());
        Assert.Equal(VanillaContraptionID.furnace, furnace.GetDefinitionID());
        Assert.Equal(energy - furnace.GetCost(), Level.Energy);
        Assert.False(Level.IsHoldingItem());
    }

    [Fact]
    public void Tells_why_a_cell_refuses()
    {
        battle.GiveBlueprints(VanillaContraptionID.furnace);
        battle.Spawn(VanillaContraptionID.obsidian, 3, 2);

        battle.Player.Plant(0, 3, 2);

        Assert.NotEmpty(Assert.Single(battle.Advice.Shown).Text);
        Assert.Single(Level.GetGrid(3, 2)!.GetEntities());
        Assert.Equal(50, Level.Energy);
        Assert.True(Level.IsHoldingClassicBlueprint(0));
    }

    [Fact]
    public void Refuses_a_blueprint_that_costs_too_much()
    {
        battle.GiveBlueprints(VanillaContraptionID.dispenser);

        battle.Player.PressCard(0);

        Assert.False(Level.IsHoldingItem());
        Assert.Equal(LogicBlueprintErrors.notEnoughEnergy, Level.GetSeedPackAt(0).GetPickError());
        Assert.Equal([VanillaSoundID.buzzer], battle.Sounds.Played);
    }

    [Theory]
    [InlineData("halloween", "dispenser furnace", 1)]
    [InlineData("halloween", "dispenser furnace glowstone", 0)]
    [InlineData("day", "dispenser furnace", 0)]
    public void Warns_of_ghosts_who_would_come_in_the_dark(string area, string choice, int warnings)
    {
        using var night = new Battle(VanillaStageID.Get("halloween_3"), VanillaAreaID.Get(area));
        var chosen = choice.Split(' ').Select(VanillaContraptionID.Get).ToArray();

        Assert.Equal(warnings, GetWarnings(night, chosen, chosen).Count);
    }

    [Theory]
    [InlineData("dispenser", 1)]
    [InlineData("gunpowder_barrel", 0)]
    public void Warns_of_a_choice_that_makes_no_energy(string choice, int warnings)
    {
        var chosen = VanillaContraptionID.Get(choice);

        Assert.Equal(warnings, GetWarnings(battle, [VanillaContraptionID.furnace, chosen], [chosen]).Count);
    }

    [Fact]
    public void Energy_and_charge_come_back_when_somebody_objects()
    {
        battle.GiveBlueprints(VanillaContraptionID.furnace);
        Object();

        battle.Player.Plant(0, 3, 2);

        Assert.True(Level.GetGrid(3, 2)!.IsEmpty());
        Assert.Equal(50, Level.Energy);
        Assert.True(Level.GetSeedPackAt(0).CanPick());
    }

    [Fact]
    public void A_card_comes_back_to_its_place_on_the_belt()
    {
        Level.SetConveyorMode(true);
        Level.AddConveyorSeedPack(VanillaContraptionID.furnace);
        Level.AddConveyorSeedPack(VanillaContraptionID.dispenser);
        var cards = Level.GetAllConveyorSeedPacks();
        Object();

        battle.Player.PressConveyorCard(0);
        battle.Player.PressCell(3, 2);

        Assert.True(Level.GetGrid(3, 2)!.IsEmpty());
        Assert.Equal(cards, Level.GetAllConveyorSeedPacks());
    }

    [Fact]
    public void A_blueprint_from_the_lawn_stays_there()
    {
        var pickup = battle.Spawn(VanillaPickupID.blueprintPickup, 5, 1);
        BlueprintPickup.SetBlueprintID(pickup, VanillaContraptionID.furnace);
        Object();

        battle.Player.PressEntity(pickup);
        Assert.True(Level.IsHoldingEntity(pickup));
        battle.Player.PressCell(3, 2);

        Assert.True(Level.GetGrid(3, 2)!.IsEmpty());
        Assert.True(pickup.Exists());
    }

    private static List<string> GetWarnings(Battle battle, NamespaceID[] available, NamespaceID[] chosen)
    {
        var warnings = new List<string>();
        battle.Game.RunCallback(LogicLevelCallbacks.GET_BLUEPRINT_WARNINGS,
            new(battle.Level, available, [.. chosen.Select(static id => new BlueprintChooseItem(id))], warnings));
        return warnings;
    }

    private void Object() => Level.AddTrigger(LogicLevelCallbacks.PRE_PLACE_ENTITY, static (_, result) => result.SetFinalValue(false));
}
