namespace Lumo.Vanilla.HeldItems;

/// <summary>From the blueprint bar: paid for with energy.</summary>
[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.classicBlueprint)]
public class ClassicBlueprintHeldItemBehaviour(string nsp, string name) : BlueprintHeldItemBehaviour(nsp, name)
{
    public override SeedPack? GetSeedPack(LevelEngine level, IHeldItemData data) => level.GetSeedPackAt(data.GetSeedPackIndex());

    protected override void CostBlueprint(LawnGrid grid, IHeldItemData data)
    {
        base.CostBlueprint(grid, data);
        if (GetSeedPack(grid.Level, data) is not { } pack)
            return;
        grid.Level.AddEnergy(-pack.GetCost());
        pack.SetStartRecharge(false);
        pack.ResetRecharge();
    }

    protected override void ReturnBlueprint(SeedPack pack, int index)
    {
        base.ReturnBlueprint(pack, index);
        pack.Level.AddEnergy(pack.GetCost());
        pack.FullRecharge();
    }
}
