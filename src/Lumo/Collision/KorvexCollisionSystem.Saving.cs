/*
 * Turns the collision system into its saved form and back, keeping living entities and those in
 * the trash apart. Loading creates the bodies and colliders of both groups before it restores any
 * contacts. It adds to the dictionaries without clearing them, so they must not yet hold the saved
 * ids.
 */
namespace Lumo.Collision;

public sealed partial class KorvexCollisionSystem
{
    public ISerializableCollisionSystem ToSerializable() =>
        new SerializableKorvexCollisionSystem { entities = Save(entities), entityTrash = Save(entityTrash) };

    public void LoadFromSerializable(LevelEngine level, ISerializableCollisionSystem seri)
    {
        // The saved form of another kind of collision system is ignored.
        if (seri is not SerializableKorvexCollisionSystem saved)
            return;
        LoadEntities(level, saved.entities, entities);
        LoadEntities(level, saved.entityTrash, entityTrash);
        // CreateCollisionEntity switched these bodies on, but a body in the trash has to be off.
        foreach (var entity in entityTrash.Values)
            entity.Object.Active = false;
        // Contacts name colliders of any entity, so they wait until all are there.
        LoadCollisions(level, saved.entities, entities);
        LoadCollisions(level, saved.entityTrash, entityTrash);
    }

    /// <summary>
    /// Bodies that no longer exist are not saved.
    /// </summary>
    private static SerializableKorvexCollisionEntity[] Save(OrderedDictionary<long, KorvexCollisionEntity> source) =>
        [.. source.Values.Where(static entity => entity.Exists()).Select(static entity => entity.ToSerializable())];

    private void LoadEntities(LevelEngine level, SerializableKorvexCollisionEntity?[]? saved, OrderedDictionary<long, KorvexCollisionEntity> target)
    {
        foreach (var seri in saved ?? [])
        {
            // An entity that the level does not know gets no body, and LoadCollisions then finds
            // no target for its id.
            if (seri is null || level.FindEntityByID(seri.id) is not { } entity)
                continue;
            var collisionEntity = CreateCollisionEntity();
            collisionEntity.LoadFromSerializable(entity, seri);
            target.Add(seri.id, collisionEntity);
        }
    }

    private static void LoadCollisions(
        LevelEngine level, SerializableKorvexCollisionEntity?[]? saved, OrderedDictionary<long, KorvexCollisionEntity> target)
    {
        foreach (var seri in saved ?? [])
        {
            if (seri is not null && target.TryGetValue(seri.id, out var entity))
                entity.LoadCollisions(level, seri);
        }
    }
}
