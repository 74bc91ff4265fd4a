/*
 * Extension methods that read a cell: who occupies each layer, whom a pointer means, which model
 * the ground uses and whether it conducts.
 */
namespace Lumo.Vanilla.Grids;

public static class VanillaGridExt
{
    private const float HALF_HEIGHT = 0.5f;

    public static Entity? GetCarrierEntity(this LawnGrid grid) => grid.GetLayerEntity(VanillaGridLayers.carrier);
    public static Entity? GetMainEntity(this LawnGrid grid) => grid.GetLayerEntity(VanillaGridLayers.main);
    public static Entity? GetToolEntity(this LawnGrid grid) => grid.GetLayerEntity(VanillaGridLayers.tool);
    public static Entity? GetProtectorEntity(this LawnGrid grid) => grid.GetLayerEntity(VanillaGridLayers.protector);

    /// <summary>Whom a pointer at that height in the cell means: below is the protector, above is what it protects.</summary>
    public static Entity? FindPointerTargetEntity(
        this LawnGrid grid, float pointerPosition, Func<Entity, bool> predicate, out float rangeMin, out float rangeMax)
    {
        var protector = grid.GetProtectorEntity();
        var protectorFits = protector is not null && predicate(protector);
        var others = VanillaGridLayers.protectedLayers.Select(grid.GetLayerEntity).OfType<Entity>().ToArray();
        // The first match wins, in the order tool, main, carrier; an entity reaching in from
        // another cell is passed over.
        var other = Array.Find(others, e => e.GetColumn() == grid.Column && e.GetLane() == grid.Lane && predicate(e));

        // If both fit, 0.3 picks the protector with range 0 to 0.5, and 0.7 the other with 0.5 to
        // 1; exactly 0.5 goes to the other. If one fits, it is chosen at any height.
        var target = protectorFits && (other is null || pointerPosition < HALF_HEIGHT) ? protector : other;
        // The range is halved even when the second occupant fails the predicate.
        var shared = protectorFits ? others.Length > 0 : protector is not null && other is not null;
        rangeMin = shared && target != protector ? HALF_HEIGHT : 0;
        rangeMax = shared && target == protector ? HALF_HEIGHT : 1;
        return target;
    }

    public static int GetGridModelType(this LawnGrid grid)
    {
        // The order matters: a sloped cell counts as slope even if it is cloud or water.
        if (grid.GetSlope() > 0)
            return VanillaGridModelTypes.TYPE_SLOPE;
        if (grid.Definition.IsCloud())
            return VanillaGridModelTypes.TYPE_CLOUD;
        return grid.Definition.IsWater() ? VanillaGridModelTypes.TYPE_WATER : VanillaGridModelTypes.TYPE_NORMAL;
    }

    /// <summary>Whether lightning spreads over the cell.</summary>
    public static bool IsConductive(this LawnGrid grid) => grid.IsWater() || grid.IsWet();
}
