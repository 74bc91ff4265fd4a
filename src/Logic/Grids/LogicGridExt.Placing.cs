namespace Lumo.Logic.Grids;

public static partial class LogicGridExt
{
    /// <summary>Places what the pack stands for. The caller has checked that it may, and gives back what it cost when nothing came of it.</summary>
    public static PlaceOutput UseEntityBlueprint(this LawnGrid grid, SeedPack seedPack, IHeldItemData? heldItemData)
    {
        var param = new PlaceParams();
        param.SetCommandBlock(seedPack.IsCommandBlock());
        param.SetVariant(seedPack.GetVariant());
        return grid.UseBlueprint(seedPack.Definition, seedPack, param, heldItemData);
    }

    /// <summary>Places a blueprint that has no pack, such as one picked up from the lawn.</summary>
    /// <param name="variant">Not read: the blueprint has a variant of its own.</param>
    public static PlaceOutput UseEntityBlueprintDefinition(
        this LawnGrid grid, SeedDefinition? seedDefinition, IHeldItemData? heldItemData, bool isCommandBlock, int variant)
    {
        if (seedDefinition is null)
            return PlaceOutput.InvalidOutput;
        var param = new PlaceParams();
        param.SetCommandBlock(isCommandBlock);
        param.SetVariant(seedDefinition.GetVariant());
        return grid.UseBlueprint(seedDefinition, null, param, heldItemData);
    }

    public static PlaceOutput PlaceEntityBlueprint(this LawnGrid grid, SeedDefinition seedDefinition, PlaceParams param) =>
        seedDefinition.GetSeedEntityID() is { } entityID ? grid.PlaceEntity(entityID, param) : PlaceOutput.InvalidOutput;

    public static PlaceOutput PlaceEntity(this LawnGrid grid, NamespaceID entityID, PlaceParams param) =>
        grid.Level.Content.GetEntityDefinition(entityID) is { } entity ? grid.PlaceEntity(entity, param) : PlaceOutput.InvalidOutput;

    public static PlaceOutput PlaceEntity(this LawnGrid grid, EntityDefinition entity, PlaceParams param) =>
        GetPlacement(grid, entity) is { } placement ? grid.PlaceEntity(entity, placement, param) : PlaceOutput.InvalidOutput;

    public static PlaceOutput PlaceEntity(this LawnGrid grid, EntityDefinition entity, PlacementDefinition placement, PlaceParams param) =>
        placement.PlaceEntity(grid, entity, param);

    /// <summary>Puts a new entity on the cell, for place methods. Null when somebody objected.</summary>
    public static Entity? SpawnPlacedEntity(this LawnGrid grid, NamespaceID entityID, SpawnParams? spawnParams = null) =>
        grid.PrePlaceEntity(entityID) ? grid.SpawnAllowedEntity(entityID, spawnParams) : null;

    /// <summary>The same for callers that have asked before, because they make room first.</summary>
    public static Entity? SpawnAllowedEntity(this LawnGrid grid, NamespaceID entityID, SpawnParams? spawnParams = null)
    {
        var level = grid.Level;
        if (level.Content.GetEntityDefinition(entityID) is not { } definition)
            return null;

        var offset = definition.GetStartingPositionOffset() - definition.GetGridPivotOffset();
        var x = offset.X + level.GetEntityColumnX(grid.Column);
        var z = offset.Z + level.GetEntityLaneZ(grid.Lane);
        var y = offset.Y + level.GetGroundY(x, z);
        if (level.Spawn(entityID, new Vector3(x, y, z), null, spawnParams) is not { } entity)
            return null;

        entity.PlaySoundIfNotNull(grid.GetPlaceSound(entity));
        grid.PostPlaceEntity(entity);
        return entity;
    }

    public static bool PrePlaceEntity(this LawnGrid grid, NamespaceID entityID)
    {
        var result = new CallbackResult(true);
        grid.Level.Triggers.RunCallbackWithResultFiltered(LogicLevelCallbacks.PRE_PLACE_ENTITY, new(grid, entityID), result, entityID);
        return result.GetValue<bool>();
    }

    public static void PostPlaceEntity(this LawnGrid grid, Entity entity) =>
        grid.Level.Triggers.RunCallbackFiltered(LogicLevelCallbacks.POST_PLACE_ENTITY, new(grid, entity), entity.GetDefinitionID());

    private static PlaceOutput UseBlueprint(
        this LawnGrid grid, SeedDefinition seedDefinition, SeedPack? seedPack, PlaceParams param, IHeldItemData? heldItemData)
    {
        var output = grid.PlaceEntityBlueprint(seedDefinition, param);
        // Somebody may have objected.
        if (output.entity is null)
            return PlaceOutput.InvalidOutput;
        grid.Level.Triggers.RunCallback(LogicLevelCallbacks.POST_USE_ENTITY_BLUEPRINT, new(output, seedDefinition, seedPack, heldItemData));
        return output;
    }
}
