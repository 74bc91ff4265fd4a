/*
 * Carries the artifact list into a save; null restores as a new list.
 */
namespace Lumo.Levels.Components;

public sealed class SerializableArtifactComponent : ISerializableLevelComponent
{
    public SerializableArtifactList? artifacts;
}
