using Lumo.Platform.Pointers;
using Lumo.Platform.Rendering;

namespace Lumo.Levels;

/// <summary>Lets pointers touch only those things of the lawn that the held item is for. All others are air.</summary>
public sealed class LevelRaycaster : ColliderRaycaster
{
    private LevelEngine? level;
    private HeldItemDefinition? heldItemDefinition;
    private IHeldItemData? heldItemData;

    public void Init(LevelEngine engine) => level = engine;

    /// <param name="radius">How near the pointer must come, in scene units.</param>
    public void SetHeldItem(HeldItemDefinition? definition, IHeldItemData? data, float radius)
    {
        (heldItemDefinition, heldItemData) = (definition, data);
        castRadius = radius;
    }

    protected override PointerHit? GetHit(SceneCollider collider, PointerHit hit, PointerEvent pointer)
    {
        if (level is null || collider.Object.GetInParents<ILevelRaycastReceiver>() is not { } receiver)
            return null;
        // The receiver asks where it would be touched.
        var before = pointer.Hit;
        pointer.Hit = hit;
        var isValid = receiver.IsValidReceiver(level, heldItemDefinition, heldItemData, pointer);
        pointer.Hit = before;
        return isValid
            ? hit with
            {
                Object = ((Platform.Scenes.Component)receiver).Object,
                Order = new DrawOrder(receiver.GetSortingLayer(), receiver.GetSortingOrder(), hit.Object.Depth),
            }
            : null;
    }
}
