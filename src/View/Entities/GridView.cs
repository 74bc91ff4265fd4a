using Lumo.Platform.Graphics;
using Lumo.Platform.Pointers;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.View.Entities;

/// <summary>What is seen of a cell of the lawn, and where pointers touch it.</summary>
public sealed class GridView : Component
{
    // The corners of the edge that follows the slope.
    private const int SLOPE_LOW = 2, SLOPE_HIGH = 3;

    public SceneObject? rendererTransform;
    public SpriteRenderer? spriteRenderer;
    public LevelPointerInteractionHandler? holdStreakHandler;
    public PolygonCollider? polygonCollider;
    public SceneObject? modelRoot;

    private Model? model;

    public event Action<GridView, PointerEvent, PointerInteraction>? OnPointerInteraction;

    public void UpdateFixed()
    {
        holdStreakHandler?.UpdateHoldAndStreak();
        GetModel()?.UpdateFixed();
    }

    public void UpdateFrame(float deltaTime)
    {
        if (GetModel() is not { } shown)
            return;
        shown.UpdateFrame(deltaTime);
        shown.UpdateAnimators(deltaTime);
    }

    public void BuildModel(IModelBuilder builder)
    {
        GetModel()?.Object.DestroyNow();
        model = builder.Build(modelRoot ?? Object);
    }

    public Model? GetModel() => model.Exists() ? model : null;
    public void UpdateModelInsertions(IEnumerable<ModelInsertion> insertions) => GetModel()?.UpdateModelInsertions(insertions);

    public void SetModelSortingLayerAndOrder(string layer, int order)
    {
        if (GetModel() is not EntityModel entity)
            return;
        entity.SortingLayerName = layer;
        entity.SortingOrder = order;
    }

    public int GetSortingLayerID() => spriteRenderer!.SortingLayerID;
    public int GetSortingOrder() => spriteRenderer!.SortingOrder;
    public void SetPosition(Vector3 position) => Object.LocalPosition = position;

    public void SetSprite(Sprite? sprite)
    {
        spriteRenderer!.Sprite = sprite;
        UpdateVisible();
    }

    public void SetColor(Color color)
    {
        spriteRenderer!.Color = color;
        UpdateVisible();
    }

    /// <summary>Shows a band of the cell only, from and to a share of its height.</summary>
    public void SetDisplaySection(float start, float end, Vector2 size, float bevelHeight)
    {
        spriteRenderer!.Size = new Vector2(GetDrawnSize().X, (end - start) * size.Y + MathF.Abs(bevelHeight));
        if (rendererTransform is not null)
            rendererTransform.LocalPosition = rendererTransform.LocalPosition with { Y = (end - 1) * size.Y };
        UpdateVisible();
    }

    /// <summary>Lets the area that pointers touch follow the slope of the ground.</summary>
    public void SetColliderBevel(Vector2 size, float height)
    {
        if (polygonCollider is not { Points: { Count: > SLOPE_HIGH } points })
            return;
        points[SLOPE_LOW] = points[SLOPE_LOW] with { Y = -size.Y / 2 - height };
        points[SLOPE_HIGH] = points[SLOPE_HIGH] with { Y = size.Y / 2 - height };
    }

    protected override void OnCreate() =>
        holdStreakHandler?.OnPointerInteraction += (_, pointer, interaction) => OnPointerInteraction?.Invoke(this, pointer, interaction);

    private Vector2 GetDrawnSize() => spriteRenderer!.Size ?? spriteRenderer.Sprite?.Bounds.Size ?? Vector2.Zero;

    private void UpdateVisible() =>
        spriteRenderer!.Enabled = spriteRenderer is { Sprite: not null, Color.A: > 0 } && GetDrawnSize().SqrMagnitude > 0;
}
