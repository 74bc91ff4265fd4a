namespace Lumo.Vanilla.Contraptions;

// Those that share a cell: who carries whom, who protects whom.
public static partial class VanillaContraptionExt
{
    public static bool HasPassenger(this Entity? contraption) => contraption.TakenGrids()
        .Where(grid => grid.GetCarrierEntity() == contraption)
        .SelectMany(static grid => grid.GetLayers().Where(static layer => layer != VanillaGridLayers.carrier).Select(grid.GetLayerEntity))
        .Any(other => other is not null && other != contraption && other.Exists());

    public static Entity[] GetProtectingTargets(this Entity? contraption) => [.. contraption.ProtectedEntities()];
    public static Entity? GetFirstProtectingTarget(this Entity? contraption) => contraption.ProtectedEntities().FirstOrDefault();

    public static Entity? GetProtector(this Entity? contraption)
    {
        if (contraption is null)
            return null;
        // Every enemy that bites asks, in every tick.
        using var lease = ListPool<LawnGrid>.Rent(out var grids);
        contraption.GetGridsToTakeNonAlloc(grids);
        foreach (var grid in grids)
        {
            if (grid.GetProtectorEntity() is { } protector && protector != contraption && protector.Exists())
                return protector;
        }
        return null;
    }

    private static IEnumerable<Entity> ProtectedEntities(this Entity? contraption) => contraption.TakenGrids()
        .Where(grid => grid.GetProtectorEntity() == contraption)
        .SelectMany(static grid => VanillaGridLayers.protectedLayers.Select(grid.GetLayerEntity))
        .OfType<Entity>()
        .Where(other => other != contraption && other.Exists());

    private static IEnumerable<LawnGrid> TakenGrids(this Entity? contraption) => contraption?.GetGridsToTake().OfType<LawnGrid>() ?? [];
}
