/*
 * Carries the conveyor flag of BlueprintComponent into a save.
 */
namespace Lumo.Levels.Components;

public sealed class SerializableBlueprintComponent : ISerializableLevelComponent
{
    public bool isConveyorMode;
}
