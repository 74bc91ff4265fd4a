/*
 * Holds an entity source in plain fields, together with the chain of sources behind it. The
 * constructor saves the parent through its own ToSerializable, and ToDeserialized rebuilds it
 * through the constructor of EntitySourceReference.
 */
namespace Lumo.Engine.Entities;

/// <summary>A saved entity source.</summary>
public class SerializableEntitySourceReference : ISerializableSourceReference
{
    public NamespaceID? definitionID;
    public ISerializableSourceReference? parent;
    /// <summary>
    /// Stays -1 when nothing sets it, as in EntitySourceReference.
    /// </summary>
    public int faction = -1;
    public long id;

    public SerializableEntitySourceReference() { }

    public SerializableEntitySourceReference(EntitySourceReference source)
    {
        definitionID = source.DefinitionID;
        parent = source.Parent?.ToSerializable();
        faction = source.Faction;
        id = source.ID;
    }

    public ILevelSourceReference ToDeserialized(LevelEngine level) => new EntitySourceReference(level, this);
}
