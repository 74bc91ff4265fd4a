namespace Lumo.View.Blueprints;

/// <summary>Cards that move up when one is taken from among them.</summary>
public sealed class BlueprintList : ClassicBlueprintSet
{
    public ElementList? blueprints;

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
    public override int GetBlueprintCount() => blueprints!.Count;
    public Vector3 GetBlueprintPosition(int index) => blueprints!.ListRoot.ToScene(new(GetBlueprintLocalPosition(index), 0));
}
