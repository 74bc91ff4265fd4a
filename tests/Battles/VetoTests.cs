/*
 * Checks that a refused placement leaves the player as before, whether the blueprint came from a
 * seed slot, the conveyor belt or a pickup on the lawn. The constructor registers a trigger that
 * answers false to each placement, and each test then plays through battle.Player and looks at the
 * cell and at the source of the blueprint.
 */
using Lumo.Vanilla.GameContent.Pickups;
using Lumo.Vanilla.Properties;

namespace Lumo.Battles.Tests;

/// <summary>When somebody objects as a blueprint is placed, the player has lost nothing.</summary>
public class VetoTests
{
    private readonly Battle battle = new();

    /// <summary>
    /// xUnit builds a new instance for each test, so each has its own battle and trigger.
    /// </summary>
    public VetoTests() => battle.Level.AddTrigger(LogicLevelCallbacks.PRE_PLACE_ENTITY, static (_, result) => result.SetFinalValue(false));

    [Fact]
    public void Energy_and_charge_come_back()
    {
        battle.GiveBlueprints(VanillaContraptionID.furnace);
        var energy = battle.Level.Energy;

        battle.Player.Plant(0, 3, 2);

        Assert.True(battle.Level.GetGrid(3, 2)!.IsEmpty());
        Assert.Equal(energy, battle.Level.Energy);
        Assert.True(battle.Level.GetSeedPackAt(0).CanPick());
    }

    [Fact]
    public void The_card_comes_back_to_its_place_on_the_belt()
    {
        battle.Level.SetConveyorMode(true);
        battle.Level.AddConveyorSeedPack(VanillaContraptionID.furnace);
        battle.Level.AddConveyorSeedPack(VanillaContraptionID.dispenser);
        var cards = battle.Level.GetAllConveyorSeedPacks();

        battle.Player.PressConveyorCard(0);
        battle.Player.PressCell(3, 2);

        Assert.True(battle.Level.GetGrid(3, 2)!.IsEmpty());
        // Compares in order: the furnace has to be back ahead of the dispenser.
        Assert.Equal(cards, battle.Level.GetAllConveyorSeedPacks());
    }

    [Fact]
    public void A_blueprint_from_the_lawn_stays_there()
    {
        var pickup = battle.Spawn(VanillaPickupID.blueprintPickup, 5, 1);
        BlueprintPickup.SetBlueprintID(pickup, VanillaContraptionID.furnace);

        battle.Player.PressEntity(pickup);
        // Without this the test would also pass if the pickup had never been picked up.
        Assert.True(battle.Level.IsHoldingEntity(pickup));
        battle.Player.PressCell(3, 2);

        Assert.True(battle.Level.GetGrid(3, 2)!.IsEmpty());
        Assert.True(pickup.Exists());
    }
}
