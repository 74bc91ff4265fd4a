namespace Lumo.Levels.Parts;

/// <summary>The cells of the lawn, as they are seen.</summary>
public sealed class LawnGrids : LevelControllerPart
{
    public GridLayoutController? gridLayout;

    /// <summary>Of the row and the column of a cell under a finger, which covers the cell itself.</summary>
    public Color gridColorTransparent = new(1, 1, 1, 0.5f);

    /// <summary>Of cells that have no picture of their own.</summary>
    public Sprite? defaultGridSprite;

    public override void Init(LevelController controller)
    {
        base.Init(controller);
        controller.OnSave += WriteToSerializable_Grids;
        controller.OnLoad += ReadFromSerializable_Grids;
    }

    public void CreateGridControllers()
    {
        InitGridControllers();
        var cells = Main.ResourceManager.GetAreaMeta(Level.AreaID)?.Grids ?? [];
        foreach (var view in gridLayout!.GetGrids())
        {
            if (Level.GetGrid(view.Column, view.Lane) is { } grid)
                PlaceGrid(view, grid, cells.ElementAtOrDefault(Level.GetGridIndex(view.Column, view.Lane))?.YOffset ?? 0);
        }
    }

    public override void UpdateLogic()
    {
        foreach (var view in gridLayout!.GetGrids())
            view.UpdateFixed();
    }

    public override void UpdateFrame(float deltaTime, float simulationSpeed) => UpdateGridsFrame(deltaTime);

    private void InitGridControllers()
    {
        var builder = new ModelBuilder(Main.ResourceManager, VanillaModelID.gridPlaceHolder, Controller.GetCamera(), 0);
        var lanes = new GridInitData[Level.GetMaxLaneCount()][];
        for (var lane = 0; lane < lanes.Length; lane++)
        {
            lanes[lane] = new GridInitData[Level.GetMaxColumnCount()];
            for (var column = 0; column < lanes[lane].Length; column++)
            {
                if (Level.GetGrid(column, lane) is { } grid)
                    lanes[lane][column] = new GridInitData(Controller, grid, builder);
            }
        }
        gridLayout!.InitGridViews(lanes);
    }

    private void PlaceGrid(GridController view, LawnGrid grid, float height)
    {
        grid.SetModelInterface(new GridModelInterface(view));
        var x = Level.GetColumnX(view.Column) + Level.GetGridWidth() / 2;
        var z = Level.GetLaneZ(view.Lane) + Level.GetGridHeight() / 2;
        var overlay = grid.GetOverlaySprite();
        var sprite = SpriteReference.IsValid(overlay) ? Main.GetFinalSprite(overlay) : Main.GetFinalSprite(defaultGridSprite);
        var scale = Controller.LawnToTransScale;
        view.UpdateGridController(new GridControllerData(new Vector3(x, z + height, z) * scale, sprite, grid.GetSlope() * scale));
        view.UpdateFrame(0);
    }

    // Cells are seen to move though the level is paused.
    private void UpdateGridsFrame(float deltaTime)
    {
        foreach (var view in gridLayout!.GetGrids())
            view.UpdateFrame(deltaTime);
    }

    private void WriteToSerializable_Grids(SerializableLevelController seri) =>
        seri.grids = [.. gridLayout!.GetGrids().Select(static view => view.ToSerializable())];

    private void ReadFromSerializable_Grids(SerializableLevelController seri)
    {
        CreateGridControllers();
        foreach (var (view, saved) in gridLayout!.GetGrids().Zip(seri.grids ?? []))
        {
            if (saved is not null)
                view.LoadFromSerializable(saved);
        }
    }
}
