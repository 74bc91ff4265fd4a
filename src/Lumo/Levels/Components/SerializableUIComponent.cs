/*
 * Carries the hint arrow's target type, as a number, and its ID into a save.
 */
namespace Lumo.Levels.Components;

public sealed class SerializableUIComponent : ISerializableLevelComponent
{
    public int targetType;
    public long targetID;
}
