using Lumo.Platform.Pointers;
using Lumo.Platform.Rendering;

namespace Lumo.Entities;

// What pointers and held items find here.
public sealed partial class EntityController
{
    private static readonly int cartLayer = SortingLayer.GetID(SortingLayers.ground);

    private EntityCursorSource? _cursorSource;

    public bool IsHovered() => holdStreakHandler?.IsHovered() ?? false;
    public bool IsPressed() => holdStreakHandler?.IsPressed() ?? false;
    public int GetHoveredPointerCount() => holdStreakHandler?.GetHoveredPointerCount() ?? 0;
    public PointerEvent GetHoveredPointerData(int index) => holdStreakHandler!.GetHoveredPointerEventData(index);

    /// <summary>Lets pointers touch the model only while the held item is for entities of its type.</summary>
    public void UpdateModelColliderActive(HeldTargetFlag mask) => Model?.SetColliderActive(((int)mask >> (Entity.Type - 1) & 1) != 0);

    /// <summary>A point of the scene as shares of the entity's box, from its lower left.</summary>
    public Vector2 TransformWorld2ColliderPosition(Vector2 position)
    {
        if (Model?.Collider is not BoxCollider collider)
            return Vector2.Zero;
        var place = collider.Object;
        var center = place.Position.XY + Vector2.Scale(collider.Offset, place.Scale.XY);
        var size = Vector2.Scale(collider.Size, place.Scale.XY);
        return new Vector2((position.X - center.X) / size.X + 0.5f, (position.Y - center.Y) / size.Y + 0.5f);
    }

    public HeldItemTargetEntity GetHeldItemTarget(Vector2 worldPosition, Vector3 screenPosition) =>
        new(Entity, TransformWorld2ColliderPosition(worldPosition), screenPosition);
    public HeldItemTargetEntity GetHeldItemTarget(PointerEvent pointer) => GetHeldItemTarget(pointer.Hit.WorldPosition, pointer.Hit.ScreenPosition);

    bool ILevelRaycastReceiver.IsValidReceiver(LevelEngine level, HeldItemDefinition? definition, IHeldItemData? data, PointerEvent pointer) =>
        Entity.IsPreviewEnemy()
        || (definition is not null && data is not null
            && definition.IsValidFor(GetHeldItemTarget(pointer), data, InputHelper.GetPointerDataFromPointerId(pointer.PointerId)));

    // A waiting cart reaches into the first cell, which comes first there.
    int ILevelRaycastReceiver.GetSortingLayer() => Entity.Type == EntityTypes.CART ? cartLayer : Model?.SortingLayerID ?? 0;
    int ILevelRaycastReceiver.GetSortingOrder() => Model?.SortingOrder ?? 0;

    private void UpdateCursor()
    {
        if (!IsHovered() || !Level.IsGameRunning() || Entity.Level.IsHoldingItem())
            RemoveCursorSource();
        else if (_cursorSource is null)
            Main.CursorManager.AddCursorSource(_cursorSource = new EntityCursorSource(this, CursorType.Point, 0));
    }

    private void RemoveCursorSource()
    {
        if (_cursorSource is null)
            return;
        Main.CursorManager.RemoveCursorSource(_cursorSource);
        _cursorSource = null;
    }
}
