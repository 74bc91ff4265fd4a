/*
 * Checks the lawn's geometry and which entities hold which cells. The numbers follow from
 * TestArea: cells of 80 by 80, columns counted from x = 260 to the right and lanes from z = 400
 * downwards. Cells and entities refer to each other, so the tests look at both sides after taking,
 * releasing and restoring.
 */
namespace Lumo.Engine.Tests.Grids;

public class LawnTests
{
    private static readonly NamespaceID main = new NamespaceID("test", "main");
    private static readonly NamespaceID carrier = new NamespaceID("test", "carrier");

    private readonly TestGame game = new(new TestEntity("plant", EntityTypes.PLANT));
    private readonly LevelEngine level;

    public LawnTests() => level = game.CreateLevel();

    /// <summary>
    /// The lane is (400 - z) / 80 rounded down: 320.5 gives 0 and 320 gives 1. Results off the
    /// lawn, -1 and 5, are not clamped.
    /// </summary>
    [Theory]
    [InlineData(400f, 0)]
    [InlineData(320.5f, 0)]
    [InlineData(320f, 1)]
    [InlineData(0.5f, 4)]
    [InlineData(0f, 5)]
    [InlineData(400.5f, -1)]
    public void A_lanes_bottom_edge_belongs_to_the_lane_below(float z, int lane) => Assert.Equal(lane, level.GetLane(z));

    /// <summary>
    /// The column is (x - 260) / 80 rounded down, again without clamping.
    /// </summary>
    [Theory]
    [InlineData(259f, -1)]
    [InlineData(260f, 0)]
    [InlineData(979.5f, 8)]
    [InlineData(980f, 9)]
    public void A_columns_left_edge_is_its_own(float x, int column) => Assert.Equal(column, level.GetColumn(x));

    [Fact]
    public void Cells_are_numbered_lane_by_lane_from_the_top()
    {
        var engine = level;
        // The middle of the first column is 260 + 40, and entities stand 16 above the lane's lower
        // edge, 320 + 16.
        Assert.Equal(new Vector3(300, 0, 336), engine.GetEntityGridPosition(0, 0));
        Assert.Equal(0, engine.GetNearestEntityLane(297));
        // Entities of the first two lanes stand at 336 and 256; the midpoint 296 goes to the lower
        // lane.
        Assert.Equal(1, engine.GetNearestEntityLane(296));
        Assert.Null(engine.GetGrid(9, 0));
        Assert.Null(engine.GetGrid(45));
        Assert.Null(engine.GetGrid(-1));

        var grid = engine.GetGridAt(new Vector3(821, 0, 161))!;
        // Column (821 - 260) / 80 gives 7 and lane (400 - 161) / 80 gives 2, so the index is 2 * 9
        // + 7 = 25.
        Assert.Equal((2, 7, 25), (grid.Lane, grid.Column, grid.GetIndex()));
        Assert.Equal("LawnGrid_2x7", grid.ToString());
        Assert.Equal(new Vector3(860, 0, 200), grid.GetCenterPosition());
        Assert.Equal(engine.GetEntityGridPositionByIndex(25), grid.GetEntityPosition());
        Assert.True(engine.HasLevelObjectReference(grid));
        Assert.Equal(new GridSourceReference(grid), new GridSourceReference(25, main));
    }

    [Fact]
    public void A_cell_forgets_layers_without_entities()
    {
        var grid = level.GetGrid(3)!;
        var (first, second) = (level.Spawn("plant"), level.Spawn("plant"));
        first.TakeGrid(grid, main);
        first.TakeGrid(grid, carrier);
        second.TakeGrid(grid, main);
        // Two entities share the layer, and the one that took it first is returned.
        Assert.Same(first, grid.GetLayerEntity(main));
        Assert.Equal([main, carrier], first.GetTakingGridLayers(grid));

        first.ReleaseGrid(grid, carrier);
        Assert.Equal([main], grid.GetLayers());
        // The cell stays taken until the entity's last layer on it is released.
        Assert.Equal([grid], first.GetTakenGrids());
        first.ReleaseGrid(grid, main);
        Assert.False(first.HasTakenGrid());
        Assert.Equal([second], grid.GetEntities());

        second.ClearTakenGrids();
        Assert.True(grid.IsEmpty());
    }

    [Fact]
    public void A_restored_cell_drops_who_is_gone()
    {
        var grid = level.GetGrid(3)!;
        var (first, second) = (level.Spawn("plant"), level.Spawn("plant"));
        first.TakeGrid(grid, main);
        second.TakeGrid(grid, carrier);
        first.Remove();
        level.Update();

        var copy = game.Restore(level.ToSerializable()).GetGrid(3)!;
        Assert.Equal([carrier], copy.GetLayers());
        Assert.Equal(second.ID, copy.GetLayerEntity(carrier)?.ID);
        // The link from the entity back to its cell is restored as well.
        Assert.Equal([copy], copy.GetLayerEntity(carrier)!.GetTakenGrids());

        // Saves once held one entity a layer.
        var old = level.ToSerializable();
        // Without the lists, the restore reads the single entities. No entity has the identifier
        // 99, so the carrier layer is dropped.
        old.grids![3]!.layerEntityLists = null;
        old.grids[3]!.layerEntities = new() { ["test:main"] = second.ID, ["test:carrier"] = 99 };
        copy = game.Restore(old).GetGrid(3)!;
        Assert.Equal([main], copy.GetLayers());
    }

    [Fact]
    public void Cells_without_a_known_kind_stay_empty()
    {
        var area = new TestArea("cave");
        area.SetGridLayout([null, new NamespaceID("test", "lava"), new NamespaceID("test", "grass")]);
        game.Add(area);
        // Built by hand because CreateLevel always uses the lawn.
        var engine = new LevelEngine(game.Content, game.Triggers, TestGame.CreateCollisionSystem());
        engine.Init(area.GetID(), TestGame.PEACE, new LevelOption(), 1);
        // The null and the unknown kind leave gaps, and grass keeps its index 2 instead of moving
        // up.
        Assert.Equal([2], engine.GetAllGrids().OfType<LawnGrid>().Select(grid => grid.GetIndex()));
        // The update has to get past the empty cells, and the save keeps them as null so that the
        // indexes still match.
        engine.Update();
        Assert.Null(engine.ToSerializable().grids![1]);
    }
}
