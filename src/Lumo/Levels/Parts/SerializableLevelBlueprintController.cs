namespace Lumo.Levels.Parts;

public sealed class SerializableLevelBlueprintController : SerializableLevelControllerPart
{
    /// <summary>One for each slot; none where nothing lies.</summary>
    public SerializableBlueprintController?[]? classicBlueprints;
    public SerializableBlueprintController?[]? conveyorBlueprints;
}
