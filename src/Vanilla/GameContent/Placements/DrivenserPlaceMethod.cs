/*
 * Upgrades a drivenser already on the cell instead of spawning an entity, so the output carries
 * that existing one.
 */
namespace Lumo.Vanilla.GameContent.Placements;

/// <summary>Adds a drivenser to one that stands there.</summary>
public class DrivenserPlaceMethod : PlaceMethod
{
    public override NamespaceID? GetPlaceError(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity) =>
        Array.Exists(grid.GetEntities(), Drivenser.CanUpgrade) ? null : VanillaGridStatus.onlyUpgrade;

    public override PlaceOutput PlaceEntity(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity, PlaceParams param)
    {
        // Searches again rather than relying on GetPlaceError, and gives an invalid output when
        // nothing can be upgraded.
        if (Array.Find(grid.GetEntities(), Drivenser.CanUpgrade) is not { } target)
            return PlaceOutput.InvalidOutput;
        Drivenser.Upgrade(target);
        return new PlaceOutput(target, entity) { increaseTakenConveyorSeed = true };
    }
}
