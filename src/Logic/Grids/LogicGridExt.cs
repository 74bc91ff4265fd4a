/*
 * Decides whether an entity or blueprint may go on a cell, and which cells light up for it. A
 * question goes from an ID or seed to the entity's definition, then through GetPlacement to the
 * placement, whose GetPlaceError or GetSpawnError names the reason. The blueprint check and the
 * highlight of an entity seed both rest on GetEntityPlaceStatus, so colour and check agree.
 */
namespace Lumo.Logic.Grids;

/// <summary>What may be put on a cell, and why not. Reasons are identifiers of messages; null is no objection.</summary>
public static partial class LogicGridExt
{
    /// <summary>
    /// Null is also the answer when the entity names no placement or the content has none under
    /// that ID.
    /// </summary>
    public static NamespaceID? GetEntityPlaceStatus(this LawnGrid grid, EntityDefinition entity) => GetPlacement(grid, entity)?.GetPlaceError(grid, entity);
    public static NamespaceID? GetEntityPlaceStatus(this LawnGrid grid, NamespaceID entityID) =>
        grid.Level.Content.GetEntityDefinition(entityID) is { } entity ? grid.GetEntityPlaceStatus(entity) : null;
    public static bool CanPlaceEntity(this LawnGrid grid, NamespaceID entityID) => grid.GetEntityPlaceStatus(entityID) is null;

    public static NamespaceID? GetEntitySpawnStatus(this LawnGrid grid, EntityDefinition entity) => GetPlacement(grid, entity)?.GetSpawnError(grid, entity);
    public static NamespaceID? GetEntitySpawnStatus(this LawnGrid grid, NamespaceID entityID) =>
        grid.Level.Content.GetEntityDefinition(entityID) is { } entity ? grid.GetEntitySpawnStatus(entity) : null;
    public static bool CanSpawnEntity(this LawnGrid grid, NamespaceID entityID) => grid.GetEntitySpawnStatus(entityID) is null;

    /// <summary>
    /// False with a null error means that the seed is not of the entity type or has no entity ID,
    /// so callers must not count on a reason after a refusal.
    /// </summary>
    public static bool CanPlaceBlueprint(this LawnGrid grid, SeedDefinition seed, out NamespaceID? error)
    {
        error = null;
        if (seed.GetSeedType() != SeedTypes.ENTITY || seed.GetSeedEntityID() is not { } entityID)
            return false;
        error = grid.GetEntityPlaceStatus(entityID);
        return error is null;
    }

    public static bool CanPlaceBlueprint(this LawnGrid grid, NamespaceID? seedID, out NamespaceID? error)
    {
        // Set first because the chain below can stop at an invalid ID or unknown seed, before the
        // call that assigns error.
        error = null;
        return NamespaceID.IsValid(seedID)
            && grid.Level.Content.GetSeedDefinition(seedID) is { } seed
            && grid.CanPlaceBlueprint(seed, out error);
    }

    /// <summary>The cells that the blueprint would take, green or red.</summary>
    public static HeldHighlight GetSeedHeldHighlight(this LawnGrid grid, SeedDefinition? seed)
    {
        if (seed is null)
            return HeldHighlight.None;
        if (seed.GetSeedType() != SeedTypes.ENTITY)
            return grid.CanPlaceBlueprint(seed, out _) ? HeldHighlight.Green(grid, 0, 1) : HeldHighlight.Red(grid);
        if (grid.Level.Content.GetEntityDefinition(seed.GetSeedEntityID()) is not { } entity)
            return HeldHighlight.None;

        // An entity may take several cells and they all light up, but their one colour comes from
        // the status of the cell asked about.
        var grids = entity.GetGridsToTake(grid).OfType<LawnGrid>();
        return grid.GetEntityPlaceStatus(entity) is null ? HeldHighlight.Green(grids, 0, 1) : HeldHighlight.Red(grids);
    }

    public static NamespaceID? GetPlaceSound(this LawnGrid grid, Entity entity) => grid.Definition.GetPlaceSound(entity);

    private static PlacementDefinition? GetPlacement(LawnGrid grid, EntityDefinition entity) =>
        entity.GetPlacementID() is { } id ? grid.Level.Content.GetPlacementDefinition(id) : null;
}
