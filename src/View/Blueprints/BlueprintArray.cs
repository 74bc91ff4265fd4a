namespace Lumo.View.Blueprints;

/// <summary>The cards of a level: each keeps its slot.</summary>
public sealed class BlueprintArray : ClassicBlueprintSet
{
    public ElementArray? blueprints;

    public override Blueprint CreateBlueprint() => blueprints!.CreateItem().Get<Blueprint>()!;

    public override void InsertBlueprint(int index, Blueprint? blueprint)
    {
        if (blueprint is null || index < 0 || index >= blueprints!.Count)
            return;
        // Whoever stood there is no longer heard.
        if (GetBlueprintAt(index) is { } before)
            RemoveBlueprint(before);
        blueprints.Insert(index, blueprint.Object);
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
    public override int GetBlueprintCount() => blueprints!.Count;

    public override void SetSlotCount(int count)
    {
        base.SetSlotCount(count);
        blueprints!.SetCount(count);
    }

    /// <summary>Puts a card into its slot at once.</summary>
    public void ForceAlign(int index) => GetBlueprintAt(index)?.Object.LocalPosition = new(GetBlueprintLocalPosition(index), 0);

    public Vector3 GetBlueprintPosition(int index) => blueprints!.ListRoot.ToScene(new(GetBlueprintLocalPosition(index), 0));

    /// <summary>Closes the gap that a card left.</summary>
    public void AlignRemainBlueprints(int removeIndex)
    {
        for (var i = removeIndex; i < GetBlueprintCount() - 1; i++)
        {
            if (GetBlueprintAt(i + 1) is not { } next)
                continue;
            RemoveBlueprint(next);
            InsertBlueprint(i, next);
        }
    }
}
