/*
 * Adds to a saved blueprint card whether it was recharged.
 */
namespace Lumo.Levels.Blueprints;

public sealed class SerializableClassicBlueprintController : SerializableBlueprintController
{
    public bool recharged;
}
