/*
 * Adds to a saved blueprint card its position as a float.
 */
namespace Lumo.Levels.Blueprints;

public sealed class SerializableConveyorBlueprintController : SerializableBlueprintController
{
    public float position;
}
