/*
 * Leaves the checks to the spawn condition of the placement and then spawns on the cell, passing
 * the variant on.
 */
namespace Lumo.Vanilla.GameContent.Placements;

/// <summary>Puts a new entity on the cell, or a command block that imitates it.</summary>
public class EntityPlaceMethod : PlaceMethod
{
    public override NamespaceID? GetPlaceError(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity) =>
        placement.GetSpawnError(grid, entity);

    public override PlaceOutput PlaceEntity(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity, PlaceParams param)
    {
        var commandBlock = param.IsCommandBlock();
        var id = entity.GetID();
        var spawnParams = commandBlock ? CommandBlock.GetImitateSpawnParams(id) : new SpawnParams();
        spawnParams.SetProperty(LogicEntityProps.VARIANT, param.GetVariant());
        var placed = grid.SpawnPlacedEntity(commandBlock ? VanillaContraptionID.commandBlock : id, spawnParams);
        // For a command block the placed entity is the block, while the definition given here is
        // still that of the imitated entity.
        return new PlaceOutput(placed, entity) { isCommandBlock = commandBlock, increaseTakenConveyorSeed = true };
    }
}
