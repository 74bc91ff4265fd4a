namespace Lumo.Engine.Levels;

/// <summary>What came of a placing.</summary>
public class PlaceOutput(Entity? entity, EntityDefinition? placeDefinition)
{
    /// <summary>Nothing was placed.</summary>
    public static readonly PlaceOutput InvalidOutput = new(null, null) { invalid = true };

    /// <summary>The entity that was placed or changed.</summary>
    public Entity? entity = entity;
    public EntityDefinition? placeDefinition = placeDefinition;

    /// <summary>The entity keeps the seed of its blueprint from the conveyor until it is removed.</summary>
    public bool increaseTakenConveyorSeed;
    public bool isCommandBlock;
    private bool invalid;

    public bool IsInvalid() => invalid;
}
