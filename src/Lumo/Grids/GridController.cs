using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.Grids;

/// <summary>Shows one cell of the lawn, and takes what the player does to it.</summary>
public sealed class GridController : Component, ILevelRaycastReceiver
{
    private readonly GridHPBarSource hpBarSource;
    private LawnGrid? grid;

    public GridView? view;

    /// <summary>In scene units.</summary>
    public Vector2 size = new(0.8f, 0.8f);

    public GridController() => hpBarSource = new GridHPBarSource(this);

    public event Action<GridController, PointerEvent, PointerInteraction>? OnPointerInteraction;

    public ILevelViewOwner? Level { get; private set; }
    public int Lane { get; internal set; }
    public int Column { get; internal set; }
    public float BevelHeight { get; private set; }

    public void Init(GridInitData data)
    {
        Unbind();
        Level = data.levelController;
        grid = data.grid;
        view!.BuildModel(data.modelBuilder);
        grid.OnModelInsertionAdded += OnModelInsertionAddedCallback;
        grid.OnModelInsertionRemoved += OnModelInsertionRemovedCallback;
        UpdateModelInsertions();
        Level.AddHPBarSource(hpBarSource);
    }

    public void UpdateGridController(GridControllerData data)
    {
        view!.SetPosition(data.position);
        view.SetSprite(data.sprite);
        SetBevel(data.slope);
        SetDisplaySection(0, 1);
    }

    public void UpdateFixed() => view!.UpdateFixed();

    public void UpdateFrame(float deltaTime)
    {
        view!.UpdateFrame(deltaTime);
        if (grid is not null)
            view.SetModelSortingLayerAndOrder(grid.GetSortingLayer() ?? string.Empty, grid.GetSortingOrder());
    }

    public void SetBevel(float height)
    {
        view!.SetColliderBevel(size, height);
        BevelHeight = height;
    }

    /// <summary>Shows a band of the cell only, from and to a share of its height.</summary>
    public void SetDisplaySection(float start, float end) => view!.SetDisplaySection(start, end, size, BevelHeight);
    public void SetColor(Color color) => view!.SetColor(color);

    /// <summary>A point of the scene as shares of the cell, from its lower left; the ground may be slanted.</summary>
    public Vector2 TransformWorld2ColliderPosition(Vector2 worldPosition)
    {
        var whole = Vector2.Scale(size, Object.Scale.XY);
        var local = worldPosition - Object.Position.XY + whole / 2;
        return new Vector2(local.X / whole.X, (local.Y + BevelHeight / size.X * local.X) / whole.Y);
    }

    public Model? GetModel() => view?.GetModel();
    public LawnGrid? GetLawnGrid() => grid;

    public SerializableGridController ToSerializable() => new() { model = GetModel()?.ToSerializable() };

    public void LoadFromSerializable(SerializableGridController saved)
    {
        if (saved.model is null || GetModel() is not { } model)
            return;
        model.LoadFromSerializable(saved.model);
        model.UpdateFrame(0);
        UpdateModelInsertions();
    }

    bool ILevelRaycastReceiver.IsValidReceiver(LevelEngine level, HeldItemDefinition? definition, IHeldItemData? data, PointerEvent pointer)
    {
        if (definition is null || data is null || level.GetGrid(Column, Lane) is not { } target)
            return false;
        var hit = pointer.Hit;
        return definition.IsValidFor(new HeldItemTargetGrid(target, TransformWorld2ColliderPosition(hit.WorldPosition), hit.ScreenPosition), data,
            InputHelper.GetPointerDataFromPointerId(pointer.PointerId));
    }

    int ILevelRaycastReceiver.GetSortingLayer() => view!.GetSortingLayerID();
    int ILevelRaycastReceiver.GetSortingOrder() => view!.GetSortingOrder();

    protected override void OnCreate() => view?.OnPointerInteraction += (_, pointer, interaction) => OnPointerInteraction?.Invoke(this, pointer, interaction);

    // A view that shows another cell must not follow the old one any longer.
    private void Unbind()
    {
        if (grid is null)
            return;
        grid.OnModelInsertionAdded -= OnModelInsertionAddedCallback;
        grid.OnModelInsertionRemoved -= OnModelInsertionRemovedCallback;
    }

    private void UpdateModelInsertions() => view!.UpdateModelInsertions(grid!.GetModelInsertions());
    private void OnModelInsertionAddedCallback(ModelInsertion insertion) => GetModel()?.AddModelInsertion(insertion);
    private void OnModelInsertionRemovedCallback(ModelInsertion insertion) => GetModel()?.RemoveModelInsertion(insertion.key);
}
