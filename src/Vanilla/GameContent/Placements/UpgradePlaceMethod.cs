/*
 * Turns an entity on the cell into the contraption being placed. GetPlaceError accepts a cell with
 * a friendly entity that can become it, and the twinkle hint uses the same test for upgrade
 * blueprints. Placing searches the cell again and hands the find to Upgrade.
 */
namespace Lumo.Vanilla.GameContent.Placements;

/// <summary>Replaces a contraption by what it can become.</summary>
public class UpgradePlaceMethod : PlaceMethod, IEntityTwinklePlaceMethod
{
    public override NamespaceID? GetPlaceError(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity) =>
        Array.Exists(grid.GetEntities(), other => CanUpgrade(other, entity)) ? null : VanillaGridStatus.onlyUpgrade;

    public override PlaceOutput PlaceEntity(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity, PlaceParams param)
    {
        var target = Array.Find(grid.GetEntities(), other => other.CanUpgradeToContraption(entity));
        return target is null || !target.Exists() ? PlaceOutput.InvalidOutput : Upgrade(target, entity, param);
    }

    public bool ShouldMakeEntityTwinkle(PlacementDefinition placement, Entity entity, EntityDefinition toPlace) =>
        toPlace.IsUpgradeBlueprint() && CanUpgrade(entity, toPlace);

    private static bool CanUpgrade(Entity entity, EntityDefinition target) =>
        entity.CanUpgradeToContraption(target) && entity.IsFriendlyEntity();

    /// <summary>
    /// Shared with UpgradeSideBySidePlaceMethod, which passes its right neighbour as the extra
    /// entity.
    /// </summary>
    internal static PlaceOutput Upgrade(Entity target, EntityDefinition definition, PlaceParams param, params Entity[] extraEntities)
    {
        var commandBlock = param.IsCommandBlock();
        var upgraded = target.UpgradeToContraption(definition.GetID(), extraEntities);
        // The upgrade may yield nothing; buff and variant are then skipped and the output holds a
        // null entity.
        if (upgraded is not null)
        {
            // An upgrade is not spawned as a command block, so the buff marks the result instead.
            if (commandBlock)
                upgraded.AddBuff<ImitatedBuff>();
            upgraded.SetVariant(param.GetVariant());
        }

        return new PlaceOutput(upgraded, definition) { isCommandBlock = commandBlock, increaseTakenConveyorSeed = true };
    }
}
