/*
 * Carries the conveyor flag between a save and BlueprintComponent.
 */
namespace Lumo.Logic.Levels.Components;

public sealed class SerializableBlueprintComponent : ISerializableLevelComponent
{
    public bool isConveyorMode;
}
