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

    public override Blueprint CreateBlueprint() => blueprints!.CreateItem().Get<Blueprint>()!;

    public override void InsertBlueprint(int index, Blueprint? blueprint)
    {
        if (blueprint is null)
            return;
        blueprints!.Insert(index, blueprint.Object);
        Listen(blueprint);
    }

    public override bool RemoveBlueprint(Blueprint? blueprint)
    {
        if (blueprint is null || !blueprints!.Remove(blueprint.Object))
            return false;
        Ignore(blueprint);
        return true;
    }

    public override Blueprint? GetBlueprintAt(int index) => blueprints!.getElement<Blueprint>(index);
    public override int GetBlueprintIndex(Blueprint? blueprint) => blueprint is null ? -1 : blueprints!.indexOf(blueprint);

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
