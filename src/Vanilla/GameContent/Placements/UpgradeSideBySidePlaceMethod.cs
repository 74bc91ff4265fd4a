/*
 * Joins two matching entities in neighbouring columns of one lane. The cell pointed at supplies
 * the left one and the next column the right one, both found by the same test. Placing hands the
 * pair to UpgradePlaceMethod.Upgrade, with the left as the target.
 */
namespace Lumo.Vanilla.GameContent.Placements;

/// <summary>Makes one out of two equal neighbours. The player points at the left one.</summary>
public class UpgradeSideBySidePlaceMethod : PlaceMethod, IEntityTwinklePlaceMethod
{
    public override NamespaceID? GetPlaceError(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity) =>
        GetTargetEntity(grid, entity) is not null && GetRightEntity(grid, entity) is not null ? null : VanillaGridStatus.onlyUpgrade;

    public override PlaceOutput PlaceEntity(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity, PlaceParams param) =>
        GetTargetEntity(grid, entity) is { } left && GetRightEntity(grid, entity) is { } right
            ? UpgradePlaceMethod.Upgrade(left, entity, param, right)
            : PlaceOutput.InvalidOutput;

    public bool ShouldMakeEntityTwinkle(PlacementDefinition placement, Entity entity, EntityDefinition toPlace) =>
        toPlace.IsUpgradeBlueprint() && IsCellOfUpgrade(entity, toPlace) && IsSideBySide(entity, toPlace);

    /// <summary>
    /// An entity with a protector does not qualify, on either side.
    /// </summary>
    private static bool IsCellOfUpgrade(Entity entity, EntityDefinition definition) =>
        entity.CanUpgradeToContraption(definition) && entity.GetProtector() is null && entity.IsFriendlyEntity();

    /// <summary>
    /// Accepts a null cell and finds nothing there, so callers need no test of their own at the
    /// edge of the lawn.
    /// </summary>
    private static Entity? GetTargetEntity(LawnGrid? grid, EntityDefinition definition) =>
        grid is null ? null : Array.Find(grid.GetEntities(), entity => IsCellOfUpgrade(entity, definition));

    private static Entity? GetRightEntity(LawnGrid grid, EntityDefinition definition) =>
        GetTargetEntity(grid.Level.GetGrid(grid.Column + 1, grid.Lane), definition);

    /// <summary>
    /// Looks both ways, unlike the placement, so both halves of a pair twinkle. With a pair in
    /// columns 3 and 4, the entity in 4 finds its partner on the left, yet the player must point at
    /// 3.
    /// </summary>
    private static bool IsSideBySide(Entity entity, EntityDefinition definition)
    {
        var column = entity.GetColumn();
        var lane = entity.GetLane();
        return GetTargetEntity(entity.Level.GetGrid(column + 1, lane), definition) is not null
            || GetTargetEntity(entity.Level.GetGrid(column - 1, lane), definition) is not null;
    }
}
