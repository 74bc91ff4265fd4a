using System.Diagnostics.CodeAnalysis;

namespace Lumo.Engine.Entities;

/// <summary>What any content may ask of an entity.</summary>
public static class EngineEntityExt
{
    // What a behaviour remembers about an entity is a property of the entity. The behaviour's identifier only tells the reader whose.
    public static T? GetBehaviourField<T>(this Entity entity, PropertyKey<T> key) => entity.GetProperty(key);
    public static T? GetBehaviourField<T>(this Entity entity, NamespaceID? behaviourID, PropertyKey<T> key) => entity.GetProperty(key);
    public static void SetBehaviourField<T>(this Entity entity, PropertyKey<T> key, T? value) => entity.SetProperty(key, value);
    public static void SetBehaviourField<T>(this Entity entity, NamespaceID? behaviourID, PropertyKey<T> key, T? value) =>
        entity.SetProperty(key, value);

    public static NamespaceID GetDefinitionID(this Entity entity) => entity.Definition.GetID();

    /// <summary>The material of the body.</summary>
    public static ShellDefinition? GetShellDefinition(this Entity entity) =>
        entity.GetShellID() is { } id ? entity.Level.Content.GetShellDefinition(id) : null;

    /// <summary>Spawns an entity that has this one as its source.</summary>
    public static Entity? Spawn(this Entity entity, NamespaceID id, Vector3 position, SpawnParams? param = null) =>
        entity.Level.Spawn(id, position, entity, param);
    public static Entity? Spawn(this Entity entity, NamespaceID id, Vector3 position, int seed, SpawnParams? param) =>
        entity.Level.Spawn(id, position, entity, seed, param);
    public static Entity Spawn(this Entity entity, EntityDefinition definition, Vector3 position, SpawnParams? param) =>
        entity.Level.Spawn(definition, position, entity, param);

    public static bool IsHostile(int faction1, int faction2) => faction1 != faction2;
    public static bool IsFriendly(int faction1, int faction2) => faction1 == faction2;

    public static bool IsFactionTarget(this Entity entity, Entity other, FactionTarget target) =>
        IsFactionTarget(entity.GetFaction(), other.GetFaction(), target);
    public static bool IsFactionTarget(this Entity entity, int faction2, FactionTarget target) =>
        IsFactionTarget(entity.GetFaction(), faction2, target);
    public static bool IsFactionTarget(int faction1, int faction2, FactionTarget target) => target switch
    {
        FactionTarget.Any => true,
        FactionTarget.Friendly => IsFriendly(faction1, faction2),
        FactionTarget.Hostile => IsHostile(faction1, faction2),
        _ => false,
    };

    public static bool ExistsAndAlive([NotNullWhen(true)] this Entity? entity) => entity is { Removed: false, IsDead: false };

    /// <summary>
    /// Whether an entity that the predicate accepts is in the chain of sources. With <paramref name="trackableOnly"/> the chain is
    /// followed through projectiles, effects and pickups only.
    /// </summary>
    public static bool IsEntitySpawnedByEntity(
        this ILevelSourceReference? reference, LevelEngine level, Func<ILevelSourceReference, EntityDefinition, bool> predicate, bool trackableOnly)
    {
        if (reference is null)
            return false;
        ArgumentNullException.ThrowIfNull(level);
        ArgumentNullException.ThrowIfNull(predicate);
        for (; reference is EntitySourceReference; reference = reference.Parent)
        {
            if (level.Content.GetEntityDefinition(reference.DefinitionID) is not { } definition)
                return false;
            if (predicate(reference, definition))
                return true;
            if (trackableOnly && !definition.CanEntityTrackSpawnSource())
                return false;
        }
        return false;
    }

    public static bool CanEntityTrackSpawnSource(this EntityDefinition definition) =>
        definition.Type is EntityTypes.PROJECTILE or EntityTypes.EFFECT or EntityTypes.PICKUP;

    /// <summary>The timer in a property; the first call puts one there that runs for the given ticks.</summary>
    public static FrameTimer GetOrCreateTimerProperty(this Entity entity, PropertyMeta<FrameTimer> property, int time)
    {
        if (entity.GetProperty(property) is { } timer)
            return timer;
        timer = new FrameTimer(time);
        entity.SetProperty(property, timer);
        return timer;
    }
}
