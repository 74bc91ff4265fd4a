/*
 * Repairs a matching entity on the cell instead of spawning one. Both the check and the placement
 * look for it through FindPatient, so they share one rule.
 */
namespace Lumo.Vanilla.GameContent.Placements;

/// <summary>Heals a damaged defence with a blueprint of its own kind.</summary>
public class FirstAidPlaceMethod : PlaceMethod
{
    public override NamespaceID? GetPlaceError(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity)
    {
        // Tested first, so a locked player gets this error even over a damaged defence.
        if (!Global.Saves.IsUnlocked(VanillaUnlockID.obsidianFirstAid))
            return VanillaGridStatus.notUnlocked;
        return FindPatient(grid, entity) is null ? VanillaGridStatus.firstAid : null;
    }

    public override PlaceOutput PlaceEntity(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity, PlaceParams param)
    {
        if (FindPatient(grid, entity) is not { } patient || !patient.ExistsAndAlive())
            return PlaceOutput.InvalidOutput;
        patient.FirstAid();
        return new PlaceOutput(patient, entity);
    }

    /// <summary>
    /// An entity at full health does not count, nor does one of another definition or of the other
    /// side.
    /// </summary>
    public static bool CanFirstAid(EntityDefinition definition, Entity entity) =>
        entity.Definition == definition && entity.Health < entity.GetMaxHealth() && entity.IsFriendlyEntity();

    /// <summary>
    /// Definitions that are not defensive find no patient, whatever stands on the cell.
    /// </summary>
    private static Entity? FindPatient(LawnGrid grid, EntityDefinition definition) =>
        definition.IsDefensive() ? Array.Find(grid.GetEntities(), entity => CanFirstAid(definition, entity)) : null;
}
