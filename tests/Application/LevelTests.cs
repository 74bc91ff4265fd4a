namespace Lumo.Application.Tests;

/// <summary>Levels as players meet them: everything goes through the mouse and the screen.</summary>
public class LevelTests(RunningGame game) : IClassFixture<RunningGame>
{
    private readonly LevelSession session = game.Session;

    [Fact]
    public void A_card_and_a_cell_make_a_contraption()
    {
        session.EnterBattle(VanillaStageID.prologue);
        var slot = Array.FindIndex(session.Level.GetAllSeedPacks(), pack => pack?.GetDefinitionID() == VanillaContraptionID.furnace);

        session.Plant(slot, column: 1, lane: 2);

        var furnace = Assert.Single(session.Level.FindEntities(VanillaContraptionID.furnace));
        Assert.Equal((1, 2), (furnace.GetColumn(), furnace.GetLane()));
        Assert.NotNull(session.Controller.GetEntityController(furnace)?.Model);
        Assert.Equal(0, session.Level.Energy);
    }
}
