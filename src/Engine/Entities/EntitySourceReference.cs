/*
 * Remembers the entity that caused something as plain values: its ID, its definition, its faction
 * and the source behind it. The live entity is looked up by ID in GetEntity at each call, so the
 * other values stay readable when that lookup gives null. ToSerializable and the constructor that
 * takes a level convert to and from the saved form, parent by parent.
 */
using MongoDB.Bson.Serialization.Attributes;

namespace Lumo.Engine.Entities;

/// <summary>An entity as the source of something, with its faction at that time and whatever had spawned it.</summary>
public class EntitySourceReference : ILevelSourceReference
{
    [BsonElement] private NamespaceID? definitionID;
    [BsonElement] private ILevelSourceReference? parent;
    [BsonElement] private int faction = -1;
    /// <summary>
    /// Stored as the BSON element "_id"; under another name, documents already written would no
    /// longer fill it.
    /// </summary>
    [BsonElement("_id")] private long id;

    public EntitySourceReference() { }

    /// <summary>
    /// The faction is copied now, so an entity that changes sides later leaves this record as it
    /// was.
    /// </summary>
    public EntitySourceReference(Entity entity)
        : this(entity.ID, entity.Definition.GetID(), entity.SpawnerReference, entity.Cache.Faction) { }

    public EntitySourceReference(long id, NamespaceID? definitionID, ILevelSourceReference? parent, int faction)
    {
        this.definitionID = definitionID;
        this.parent = parent;
        this.faction = faction;
        this.id = id;
    }

    public EntitySourceReference(LevelEngine level, SerializableEntitySourceReference seri)
        : this(seri.id, seri.definitionID, seri.parent?.ToDeserialized(level), seri.faction) { }

    public ILevelSourceReference? SpawnerReference => parent;
    public ILevelSourceReference? Parent => parent;
    public int Faction => faction;
    public NamespaceID? DefinitionID => definitionID;
    public long ID => id;

    /// <summary>Copies the sources behind it as well.</summary>
    public ILevelSourceReference Clone() => new EntitySourceReference(id, definitionID, parent?.Clone(), faction);

    public Entity? GetEntity(LevelEngine level) => level.FindEntityByID(id);
    public ILevelSourceTarget? GetTarget(LevelEngine level) => GetEntity(level);
    public ISerializableSourceReference ToSerializable() => new SerializableEntitySourceReference(this);

    /// <summary>
    /// Null on the left is settled before Equals is called, and null on the right fails the type
    /// test there.
    /// </summary>
    public static bool operator ==(EntitySourceReference? a, EntitySourceReference? b) => a is null ? b is null : a.Equals(b);
    public static bool operator !=(EntitySourceReference? a, EntitySourceReference? b) => !(a == b);

    /// <summary>
    /// Only the ID counts: records of one entity taken under factions 0 and 1 are equal, and so
    /// have the same hash.
    /// </summary>
    public override bool Equals(object? obj) => obj is EntitySourceReference other && other.id == id;
    public override int GetHashCode() => id.GetHashCode();
}
