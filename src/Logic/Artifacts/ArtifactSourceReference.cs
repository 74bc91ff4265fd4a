/*
 * Names an artifact as a source by its slot number and its definition's identifier, without
 * holding the artifact itself. It is built from a live artifact or from its saved form, and
 * ToSerializable turns it back into the latter. It leads to no parent, entity or target.
 */
using MongoDB.Bson.Serialization.Attributes;

namespace Lumo.Logic.Artifacts;

/// <summary>An artifact as the source of something. Slots tell artifacts apart.</summary>
public class ArtifactSourceReference : ILevelSourceReference
{
    /// <summary>
    /// The attributes make the BSON serializer store these private fields, the slot number under
    /// "_id".
    /// </summary>
    [BsonElement] private NamespaceID? definitionID;
    [BsonElement("_id")] private long id;

    public ArtifactSourceReference() { }

    public ArtifactSourceReference(long id, NamespaceID? definitionID)
    {
        this.definitionID = definitionID;
        this.id = id;
    }

    /// <summary>
    /// The slot is read once, here; the reference does not follow an artifact that moves later.
    /// </summary>
    public ArtifactSourceReference(Artifact artifact) : this(artifact.Level.GetArtifactIndex(artifact), artifact.Definition.GetID())
    {
    }

    public ArtifactSourceReference(LevelEngine level, SerializableArtifactSourceReference seri) : this(seri.id, seri.definitionID)
    {
    }

    public ILevelSourceReference? Parent => null;
    public int Faction => 0;
    public NamespaceID? DefinitionID => definitionID;
    public long ID => id;

    public ILevelSourceReference Clone() => new ArtifactSourceReference(id, definitionID);
    public ILevelSourceTarget? GetTarget(LevelEngine level) => null;
    public Entity? GetEntity(LevelEngine level) => null;
    public ISerializableSourceReference ToSerializable() => new SerializableArtifactSourceReference(this);

    /// <summary>
    /// Two nulls are equal, and a null never equals a reference.
    /// </summary>
    public static bool operator ==(ArtifactSourceReference? a, ArtifactSourceReference? b) => a is null ? b is null : a.Equals(b);
    public static bool operator !=(ArtifactSourceReference? a, ArtifactSourceReference? b) => !(a == b);

    /// <summary>
    /// Only the slot number counts: slot 2 with one definition equals slot 2 with another. The hash
    /// uses the same number, so equal references hash alike.
    /// </summary>
    public override bool Equals(object? obj) => obj is ArtifactSourceReference other && other.id == id;
    public override int GetHashCode() => id.GetHashCode();
}
