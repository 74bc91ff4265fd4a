/*
 * Carries the saved artifact list; without one, ArtifactComponent starts afresh.
 */
namespace Lumo.Logic.Levels.Components;

public sealed class SerializableArtifactComponent : ISerializableLevelComponent
{
    public SerializableArtifactList? artifacts;
}
