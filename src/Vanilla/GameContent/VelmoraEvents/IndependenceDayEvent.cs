/*
 * Spawns up to ten red undead flying objects on cells picked at random from those still free of
 * conflicts.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.independenceDay)]
public class IndependenceDayEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.independenceDay, VelmoraEventDescriptions.independenceDay, 1)
{
    private const int COUNT = 10;

    public override void Run(Entity contraption, RandomGenerator rng)
    {
        var level = contraption.Level;
        // The list is rented from a pool and goes back when Run ends, so nothing may keep it
        // afterwards.
        using var lease = ListPool<LawnGrid>.Rent(out var candidates);
        UndeadFlyingObject.FillUFOPossibleSpawnGrids(level, UndeadFlyingObject.VARIANT_RED, level.Option.RightFaction, candidates);
        var grids = UndeadFlyingObject.FilterConflictSpawnGrids(level, candidates);
        // Min caps the draw: with 4 usable cells, 4 objects appear instead of 10.
        foreach (var grid in grids.RandomTake(Math.Min(COUNT, grids.Count), rng))
            UndeadFlyingObject.SpawnAtGrid(grid, UndeadFlyingObject.VARIANT_RED);
    }
}
