namespace Lumo.Bench.Battle;

/// <summary>Five lanes of nine cells. The walkers hold the half on the right.</summary>
internal sealed class Garden : AreaDefinition
{
    public const int LANES = 5, COLUMNS = 9;
    public const float CELL = 80, LEFT = 260, MIDDLE = LEFT + 4 * CELL, RIGHT = LEFT + COLUMNS * CELL;

    public Garden() : base(BattleScene.NAMESPACE, "garden")
    {
        SetProperty(EngineAreaProps.MAX_LANE_COUNT, LANES);
        SetProperty(EngineAreaProps.MAX_COLUMN_COUNT, COLUMNS);
        SetProperty(EngineAreaProps.GRID_WIDTH, CELL);
        SetProperty(EngineAreaProps.GRID_HEIGHT, CELL);
        SetProperty(EngineAreaProps.GRID_LEFT_X, LEFT);
        SetProperty(EngineAreaProps.GRID_BOTTOM_Z, 80);
        SetProperty(EngineAreaProps.ENTITY_LANE_Z_OFFSET, 16);
        SetGridLayout([.. Enumerable.Repeat(new NamespaceID(BattleScene.NAMESPACE, "grass"), LANES * COLUMNS)]);
    }
}
