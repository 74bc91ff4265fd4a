/*
 * Turns the system's live and trashed entities into a saved form and back. Loading first fills
 * both dictionaries with entities and their colliders, then links the live entities to their
 * collision entities, and restores contacts last. A failure on the way undoes the load and is
 * thrown on to the caller.
 */
namespace Lumo.Engine.Collisions;

public sealed partial class BuiltinCollisionSystem
{
    public ISerializableCollisionSystem ToSerializable() => new SerializableBuiltinCollisionSystem
    {
        entities = Save(entities),
        entityTrash = Save(entityTrash),
    };

    /// <summary>Fills the system, which must be new, for a level that has its entities already.</summary>
    public void LoadFromSerializable(LevelEngine level, ISerializableCollisionSystem seri)
    {
        try
        {
            LoadEntities(level, seri.Entities, entities);
            LoadEntities(level, seri.EntityTrash, entityTrash);
            foreach (var entity in entities.Values)
                entity.Entity.CollisionEntity = entity;
            // Contacts name colliders of any entity, so they wait until all are there.
            LoadCollisions(level, seri.Entities, entities);
            LoadCollisions(level, seri.EntityTrash, entityTrash);
        }
        catch
        {
            // The system stays new for the level that is tried next.
            foreach (var entity in entities.Values.ToArray())
                DestroyEntity(entity.Entity);
            UpdateTrash();
            throw;
        }
    }

    private static SerializableBuiltinCollisionSystemEntity[] Save(Dictionary<long, BuiltinCollisionEntity> source)
    {
        SerializableBuiltinCollisionSystemEntity[] saved = [.. source.Values.Select(entity => entity.ToSerializable())];
        // A dictionary's order depends on past additions and removals; sorting by ID keeps that
        // history out of the save.
        Array.Sort(saved, (one, other) => one.id.CompareTo(other.id));
        return saved;
    }

    private void LoadEntities(
        LevelEngine level, ISerializableCollisionEntity?[]? saved, Dictionary<long, BuiltinCollisionEntity> target)
    {
        foreach (var seri in saved ?? [])
        {
            if (seri is null)
                continue;
            var entity = entityPool.Get();
            // Filed before loading, because a collider without a name makes loading throw, and the
            // cleanup finds only objects that are in a dictionary.
            target.Add(seri.ID, entity);
            if (entity.LoadFromSerializable(level, seri))
                continue;
            target.Remove(seri.ID);
            // Nothing was bound or added for an ID the level does not know, so the object can go
            // back at once.
            entityPool.Release(entity);
        }
    }

    private static void LoadCollisions(
        LevelEngine level, ISerializableCollisionEntity?[]? saved, Dictionary<long, BuiltinCollisionEntity> target)
    {
        foreach (var seri in saved ?? [])
        {
            // Entries dropped in the first pass are not in the dictionary and are passed over.
            if (seri is not null && target.TryGetValue(seri.ID, out var entity))
                entity.LoadCollisions(level, seri);
        }
    }
}
