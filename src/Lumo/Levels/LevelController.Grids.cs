/*
 * Builds the views of the lawn's cells, puts them in place and saves and restores them. SetUpGrids
 * connects the layout with the pointers; CreateGridControllers later needs the engine, since it
 * asks it for the size of the lawn and for each cell. Reading a saved level goes the same way
 * first and then lays the saved state over the new views.
 */
namespace Lumo.Levels;

public sealed partial class LevelController
{
    public GridLayoutController? gridLayout;

    /// <summary>Of the row and the column of a cell under a finger, which covers the cell itself.</summary>
    public Color gridColorTransparent = new(1, 1, 1, 0.5f);

    /// <summary>Of cells that have no picture of their own.</summary>
    public Sprite? defaultGridSprite;

    private void SetUpGrids()
    {
        // Has to exist before the next lines, which call it and hand its callback to the layout.
        pointers = new LawnPointers(this);
        pointers.ClearGridHighlight();
        gridLayout!.OnPointerInteraction += pointers.UI_OnGridPointerInteractionCallback;
    }

    private void InitGridControllers()
    {
        var builder = new ModelBuilder(VanillaModelID.gridPlaceHolder, GetCamera(), 0);
        var lanes = new GridInitData[level.GetMaxLaneCount()][];
        for (var lane = 0; lane < lanes.Length; lane++)
        {
            lanes[lane] = new GridInitData[level.GetMaxColumnCount()];
            for (var column = 0; column < lanes[lane].Length; column++)
            {
                // The engine may have no cell at a place within the bounds; its entry then keeps
                // the default value.
                if (level.GetGrid(column, lane) is { } grid)
                    lanes[lane][column] = new GridInitData(this, grid, builder);
            }
        }
        gridLayout!.InitGridViews(lanes);
    }

    private void CreateGridControllers()
    {
        InitGridControllers();
        // The area's list is ordered by grid index. An area without such data, or with a list that
        // is too short, gives a height offset of 0.
        var cells = Resources.GetAreaMeta(level.AreaID)?.Grids ?? [];
        foreach (var view in gridLayout!.GetGrids())
        {
            if (level.GetGrid(view.Column, view.Lane) is { } grid)
                PlaceGrid(view, grid, cells.ElementAtOrDefault(level.GetGridIndex(view.Column, view.Lane))?.YOffset ?? 0);
        }
    }

    private void PlaceGrid(GridController view, LawnGrid grid, float height)
    {
        grid.SetModelInterface(new GridModelInterface(view));
        // Half a cell is added to reach the middle: a column that begins at 100 and is 80 wide has
        // its middle at 140.
        var x = level.GetColumnX(view.Column) + level.GetGridWidth() / 2;
        var z = level.GetLaneZ(view.Lane) + level.GetGridHeight() / 2;
        var overlay = grid.GetOverlaySprite();
        var sprite = SpriteReference.IsValid(overlay) ? Main.GetFinalSprite(overlay) : Main.GetFinalSprite(defaultGridSprite);
        // Depth is added to the height as well, so a cell with a greater z also stands higher on
        // the screen. Position and slope are scaled alike to fit the scene.
        view.UpdateGridController(new GridControllerData(new Vector3(x, z + height, z) * LawnToTransScale, sprite, grid.GetSlope() * LawnToTransScale));
        view.UpdateFrame(0);
    }

    private void UpdateGridsFrame(float deltaTime)
    {
        foreach (var view in gridLayout!.GetGrids())
            view.UpdateFrame(deltaTime);
    }

    private void WriteToSerializable_Grids(SerializableLevelController seri) =>
        seri.grids = [.. gridLayout!.GetGrids().Select(static view => view.ToSerializable())];

    private void ReadFromSerializable_Grids(SerializableLevelController seri)
    {
        // Comes first, as there are no views to load into before.
        CreateGridControllers();
        // Pairs views and saved cells by position alone, so GetGrids must give the same order when
        // saving and loading. Surplus ones on either side are ignored.
        foreach (var (view, saved) in gridLayout!.GetGrids().Zip(seri.grids ?? []))
        {
            if (saved is not null)
                view.LoadFromSerializable(saved);
        }
    }
}
