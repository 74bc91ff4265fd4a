namespace Lumo.Engine.Tests.Game;

/// <summary>5 lanes and 9 columns of cells of 80 by 80, from x = 260 and z = 0 on.</summary>
public class TestArea : AreaDefinition
{
    public TestArea(string name) : base("test", name)
    {
        SetProperty(EngineAreaProps.GRID_WIDTH, 80f);
        SetProperty(EngineAreaProps.GRID_HEIGHT, 80f);
        SetProperty(EngineAreaProps.GRID_LEFT_X, 260f);
        SetProperty(EngineAreaProps.ENTITY_LANE_Z_OFFSET, 16f);
        SetProperty(EngineAreaProps.MAX_LANE_COUNT, 5);
        SetProperty(EngineAreaProps.MAX_COLUMN_COUNT, 9);
        SetGridLayout([.. Enumerable.Repeat(new NamespaceID("test", "grass"), 45)]);
    }
}
