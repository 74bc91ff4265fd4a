namespace Lumo.Host.SmallGame;

/// <summary>5 lanes of 9 cells of grass.</summary>
public class Lawn : AreaDefinition
{
    private const int LANES = 5;
    private const int COLUMNS = 9;

    public Lawn(string name) : base(GameSetup.NAMESPACE, name)
    {
        SetProperty(EngineAreaProps.GRID_WIDTH, LevelPositions.GRID_SIZE);
        SetProperty(EngineAreaProps.GRID_HEIGHT, LevelPositions.GRID_SIZE);
        SetProperty(EngineAreaProps.GRID_LEFT_X, 260f);
        SetProperty(EngineAreaProps.ENTITY_LANE_Z_OFFSET, 16f);
        SetProperty(EngineAreaProps.ENEMY_SPAWN_X, LevelPositions.ENEMY_RIGHT_BORDER);
        SetProperty(EngineAreaProps.MAX_LANE_COUNT, LANES);
        SetProperty(EngineAreaProps.MAX_COLUMN_COUNT, COLUMNS);
        SetGridLayout([.. Enumerable.Repeat(SmallMod.Get(Grass.NAME), LANES * COLUMNS)]);
    }
}
