namespace Lumo.View.Blueprints;

/// <summary>The cards of a level: each keeps its slot.</summary>
public sealed class BlueprintArray : ClassicBlueprintSet
{
    public ElementArray? blueprints;

    protected override IElements Cards => blueprints!;

    public override void InsertBlueprint(int index, Blueprint? blueprint)
    {
        if (blueprint is null || index < 0 || index >= GetBlueprintCount())
            return;
        // Whoever stood there is no longer heard.
        if (GetBlueprintAt(index) is { } before)
            RemoveBlueprint(before);
        base.InsertBlueprint(index, blueprint);
    }

    public override void SetSlotCount(int count)
    {
        base.SetSlotCount(count);
        blueprints!.SetCount(count);
    }

    /// <summary>Puts a card into its slot at once.</summary>
    public void ForceAlign(int index) => GetBlueprintAt(index)?.Object.LocalPosition = new(GetBlueprintLocalPosition(index), 0);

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
