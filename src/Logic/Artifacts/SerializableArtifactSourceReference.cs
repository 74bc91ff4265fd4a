/*
 * Saved form of an artifact source: it copies slot number and definition identifier, and
 * ToDeserialized builds an equal reference from them.
 */
namespace Lumo.Logic.Artifacts;

public class SerializableArtifactSourceReference : ISerializableSourceReference
{
    public NamespaceID? definitionID;
    public long id;

    public SerializableArtifactSourceReference() { }

    public SerializableArtifactSourceReference(ArtifactSourceReference reference)
    {
        definitionID = reference.DefinitionID;
        id = reference.ID;
    }

    public ILevelSourceReference ToDeserialized(LevelEngine level) => new ArtifactSourceReference(level, this);
}
