namespace Lumo.Host.SmallGame;

/// <summary>One entity on each cell.</summary>
public class FreeCellPlacement : PlacementDefinition
{
    public static readonly NamespaceID ID = SmallMod.Get("free_cell");
    public static readonly NamespaceID TAKEN = SmallMod.Get("taken");

    public FreeCellPlacement() : base(ID.SpaceName, ID.Path, new Condition()) => AddMethod(new Method());

    private class Condition : SpawnCondition
    {
        public override NamespaceID? GetSpawnError(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity) =>
            grid.IsEmpty() ? null : TAKEN;
    }

    private class Method : PlaceMethod
    {
        public override NamespaceID? GetPlaceError(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity) =>
            placement.GetSpawnError(grid, entity);

        public override PlaceOutput PlaceEntity(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity, PlaceParams param) =>
            grid.SpawnPlacedEntity(entity.GetID()) is { } placed ? new(placed, entity) : PlaceOutput.InvalidOutput;
    }
}
