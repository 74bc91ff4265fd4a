/*
 * Keeps saved artifacts in slot order, with null for empty slots.
 */
namespace Lumo.Logic.Artifacts;

public class SerializableArtifactList
{
    public SerializableArtifact?[]? artifacts;
}
