using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Blueprints;

/// <summary>Cards that ride on a belt to where they can be taken.</summary>
public sealed class Conveyor : BlueprintSet
{
    public ElementList? blueprints;

    /// <summary>The parts of the belt, one for each slot.</summary>
    public ElementList? structureList;
    public SceneObject? startPositionAnchor;
    public SceneObject? endPositionAnchor;

    private int slotCount;

    protected override IElements Cards => blueprints!;

    public void SetSlotCount(int count)
    {
        slotCount = count;
        structureList!.updateList(count);
        // The anchors must lie right before any card is placed between them.
        Object.Get<Box>()?.Rebuild();
    }

    /// <param name="position">In slots: 0 is the first one, and what lies beyond the last is off the belt.</param>
    public void SetBlueprintNormalizedPosition(int index, float position)
    {
        if (GetBlueprintAt(index) is not { } card)
            return;
        Vector3 start = startPositionAnchor!.Position, end = endPositionAnchor!.Position;
        card.Object.Position = start + (end - start) * (position / Math.Max(1, slotCount - 1));
    }
}
