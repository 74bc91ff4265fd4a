/*
 * Asks GetSpawnErrorOfGrid about the cell pointed at, then about each cell the entity would take,
 * and returns the first error. Subclasses override that method to add terrain rules and then call
 * the base for the disabled and occupied checks.
 */
namespace Lumo.Vanilla.GameContent.Placements;

/// <summary>Tests each cell that a contraption would take.</summary>
public abstract class ContraptionSpawnCondition : SpawnCondition
{
    public override NamespaceID? GetSpawnError(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity)
    {
        if (GetSpawnErrorOfGrid(placement, grid, entity) is { } error)
            return error;
        foreach (var taken in entity.GetGridsToTake(grid))
        {
            // A null entry stands for a cell off the lawn.
            if (taken is null)
                return VanillaGridStatus.outOfBounds;
            if (GetSpawnErrorOfGrid(placement, taken, entity) is { } takenError)
                return takenError;
        }

        return null;
    }

    protected virtual NamespaceID? GetSpawnErrorOfGrid(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity)
    {
        if (grid.IsDisabled())
            return VanillaGridStatus.gridDisabled;
        var taken = false;
        foreach (var layer in entity.GetGridLayersToTake() ?? [])
        {
            if (grid.GetLayerEntity(layer) is not { } occupant)
                continue;
            if (occupant.IsEntityOf(VanillaObstacleID.gargoyleStatue))
                return VanillaGridStatus.notOnStatues;
            if (occupant.IsEntityOf(VanillaObstacleID.monsterSpawner))
                return VanillaGridStatus.notOnSpawners;
            // Does not return yet, because a statue or spawner on a later layer has a more telling
            // error.
            taken = true;
        }

        return taken ? VanillaGridStatus.alreadyTaken : null;
    }
}
