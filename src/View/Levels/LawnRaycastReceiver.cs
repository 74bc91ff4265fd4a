using Lumo.Platform.Pointers;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.View.Entities;

namespace Lumo.View.Levels;

/// <summary>An unseen part of the screen that held items can be aimed at: the lawn, or what lies beside it.</summary>
public sealed class LawnRaycastReceiver : Component, ILevelRaycastReceiver
{
    /// <summary>Decides what lies over it.</summary>
    public SortingGroup? canvas;
    public LawnArea area;
    public LevelPointerInteractionHandler? holdStreakHandler;

    public event Action<LawnRaycastReceiver, PointerEvent, PointerInteraction>? OnPointerInteraction;

    public LawnArea GetArea() => area;

    public bool IsValidReceiver(LevelEngine level, HeldItemDefinition? definition, IHeldItemData? data, PointerEvent pointer) =>
        definition is not null && data is not null
        && definition.IsValidFor(new HeldItemTargetLawn(level, area), data, InputHelper.GetPointerDataFromPointerId(pointer.PointerId));

    public int GetSortingLayer() => canvas!.SortingLayerID;
    public int GetSortingOrder() => canvas!.SortingOrder;

    protected override void OnCreate() =>
        holdStreakHandler!.OnPointerInteraction += (_, pointer, interaction) => OnPointerInteraction?.Invoke(this, pointer, interaction);
}
