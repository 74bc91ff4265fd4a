using MongoDB.Bson.Serialization.Attributes;

namespace Lumo.Engine.Entities;

/// <summary>Names an entity, for properties that point to one. It looks the entity up once and remembers the answer.</summary>
public class EntityID : ICloneable
{
    [BsonElement] private long id;
    [BsonIgnore] private bool entityFound;
    [BsonIgnore] private Entity? entityCache;

    public EntityID() { }
    public EntityID(long id) => this.id = id;

    public EntityID(Entity? entity)
    {
        id = entity?.ID ?? 0;
        entityFound = true;
        entityCache = entity;
    }

    public long ID => id;

    /// <summary>The entity, removed or not; null when there was none at the first call.</summary>
    public Entity? GetEntity(LevelEngine level)
    {
        if (!entityFound)
        {
            entityCache = level.FindEntityByID(id);
            entityFound = true;
        }
        return entityCache;
    }

    /// <summary>The same identifier, which looks for its entity anew. A save holds such a copy, so that it holds no entity.</summary>
    public object Clone() => new EntityID(id);

    public bool IsEntity(Entity entity) => id == entity.ID;
    public bool Exists(LevelEngine level) => GetEntity(level) is { Removed: false };

    public static bool operator ==(EntityID? a, EntityID? b) => a is null ? b is null : a.Equals(b);
    public static bool operator !=(EntityID? a, EntityID? b) => !(a == b);

    public override bool Equals(object? obj) => obj is EntityID other && other.id == id;
    public override int GetHashCode() => id.GetHashCode();
}
