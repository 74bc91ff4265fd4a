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

    public static Entity? GetProtector(this Entity? contraption) => contraption.TakenGrids()
        .Select(static grid => grid.GetProtectorEntity())
        .FirstOrDefault(protector => protector is not null && protector != contraption && protector.Exists());

    private static IEnumerable<Entity> ProtectedEntities(this Entity? contraption) => contraption.TakenGrids()
        .Where(grid => grid.GetProtectorEntity() == contraption)
        .SelectMany(static grid => VanillaGridLayers.protectedLayers.Select(grid.GetLayerEntity))
        .OfType<Entity>()
        .Where(other => other != contraption && other.Exists());

    private static IEnumerable<LawnGrid> TakenGrids(this Entity? contraption) => contraption?.GetGridsToTake().OfType<LawnGrid>() ?? [];
}
