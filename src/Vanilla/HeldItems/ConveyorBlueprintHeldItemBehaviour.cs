namespace Lumo.Vanilla.HeldItems;

/// <summary>From the belt: gone once it is placed.</summary>
[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.conveyorBlueprint)]
public class ConveyorBlueprintHeldItemBehaviour(string nsp, string name) : BlueprintHeldItemBehaviour(nsp, name)
{
    public override SeedPack? GetSeedPack(LevelEngine level, IHeldItemData data) => level.GetConveyorSeedPackAt(data.GetSeedPackIndex());

    protected override void CostBlueprint(LawnGrid grid, IHeldItemData data)
    {
        base.CostBlueprint(grid, data);
        grid.Level.RemoveConveyorSeedPackAt(data.GetSeedPackIndex());
    }

    protected override void ReturnBlueprint(SeedPack pack, int index)
    {
        base.ReturnBlueprint(pack, index);
        pack.Level.ReturnConveyorSeedPack(index, (ConveyorSeedPack)pack);
    }
}
