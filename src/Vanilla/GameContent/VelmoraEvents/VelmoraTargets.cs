/*
 * Shared helpers for the events: choosing hostile enemies, filling cells and handing out
 * blueprints. FillLawn goes through SpawnInGrid, so both follow the same rule on which cells are
 * usable.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

/// <summary>Whom and where random events hit.</summary>
internal static class VelmoraTargets
{
    /// <summary>
    /// The result is an array, so callers can spawn or move entities while looping over it.
    /// </summary>
    public static Entity[] GetHostileEnemies(this Entity source) => source.Level.FindEntities(
        entity => entity.Type == EntityTypes.ENEMY && entity.IsHostile(source) && entity.ExistsAndAlive());

    /// <summary>Spawns something for the source's side in every cell where it can stand.</summary>
    public static void FillLawn(this Entity source, NamespaceID id)
    {
        var level = source.Level;
        for (var column = 0; column < level.GetMaxColumnCount(); column++)
        {
            for (var lane = 0; lane < level.GetMaxLaneCount(); lane++)
                source.SpawnInGrid(id, column, lane);
        }
    }

    /// <summary>
    /// Coordinates off the board are allowed: a missing cell is skipped, as is one that refuses the
    /// entity.
    /// </summary>
    public static void SpawnInGrid(this Entity source, NamespaceID id, int column, int lane)
    {
        if (source.Level.GetGrid(column, lane) is { } grid && grid.CanSpawnEntity(id))
            source.SpawnWithParams(id, grid.GetEntityPosition());
    }

    public static void ProduceBlueprint(this Entity source, NamespaceID contraptionID)
    {
        var param = new SpawnParams();
        // The pickup is generic; this property decides which blueprint it holds.
        param.SetProperty(VanillaPickupProps.CONTENT_ID, LogicBlueprintID.FromEntity(contraptionID));
        source.Produce(VanillaPickupID.blueprintPickup, param);
    }
}
