/*
 * Turns an entity into a record and rebuilds it in two passes. CreateFromSerializable makes the
 * entity and fills in the state that is its own; LoadFromSerializable then resolves links by
 * identifier, so it must wait until the level can find the other entities. The second pass ends by
 * computing modifiers, properties and cache again from what was loaded. Other entities appear in
 * the record only as identifiers, with 0 for no parent or target.
 */
using System.Diagnostics.CodeAnalysis;

namespace Lumo.Engine.Entities;

public partial class Entity
{
    /// <summary>
    /// Dictionary keys are written as strings, which LoadTakenConveyorSeeds parses back for the
    /// seeds. Parent, target and children go through Knows, so an entity that the level no longer
    /// finds becomes 0 or drops out of the list.
    /// </summary>
    public SerializableEntity ToSerializable() => new()
    {
        id = ID,
        time = time,
        initSeed = InitSeed,
        spawnerSource = SpawnerReference,
        state = State,
        rng = RNG.ToSerializable(),
        dropRng = DropRNG.ToSerializable(),
        target = Knows(Target) ? Target.ID : 0,
        definitionID = Definition.GetID(),
        modelID = ModelID,
        parent = Knows(Parent) ? Parent.ID : 0,
        previousPosition = PreviousPosition,
        position = Position,
        velocity = Velocity,
        collisionMaskHostile = CollisionMaskHostile,
        collisionMaskFriendly = CollisionMaskFriendly,
        renderRotation = RenderRotation,
        takenConveyorSeeds = takenConveyorSeeds.ToDictionary(seed => seed.Key.ToString(), seed => seed.Value),
        timeout = Timeout,
        armors = armorDict.ToDictionary(armor => armor.Key.ToString(), armor => armor.Value.ToSerializable()),
        isDead = IsDead,
        lethalDeathInfo = lethalDeathInfo is null ? null : new SerializableDeathInfo(lethalDeathInfo),
        health = Health,
        isOnGround = IsOnGround,
        properties = properties.ToSerializable(),
        buffs = buffs.ToSerializable(),
        children = [.. children.Where(Knows).Select(child => child.ID)],
        takenGridIndexes = [.. takenGrids.Select(grid => grid.GetIndex())],
        auras = [.. auras.GetAll().Select(aura => aura.ToSerializable())],
    };

    /// <summary>Rebuilds an entity by itself; null when its definition is missing. Its links follow once all entities are there.</summary>
    public static Entity? CreateFromSerializable(SerializableEntity seri, LevelEngine level)
    {
        if (level.Content.GetEntityDefinition(seri.definitionID) is not { } definition)
        {
            // The exception is logged rather than thrown, so one unknown definition does not stop
            // the caller, who must be ready for null.
            Log.LogException(new MissingDefinitionException(
                $"Trying to deserialize an entity with missing definition {seri.definitionID}."));
            return null;
        }
        // This constructor creates no random generators and does not fill the cache. The
        // generators come with the next call, the cache only at the end of the second pass.
        var entity = new Entity(level, seri.id, definition, seri.spawnerSource);
        entity.InitFromSerializable(seri);
        return entity;
    }

    /// <summary>
    /// The first pass. It must not look for other entities, since they may not have been rebuilt
    /// yet.
    /// </summary>
    public void InitFromSerializable(SerializableEntity seri)
    {
        State = seri.state;
        RenderRotation = seri.renderRotation;
        LoadTakenConveyorSeeds(seri);
        Timeout = seri.timeout;
        time = seri.time;
        IsDead = seri.isDead;
        Health = seri.health;
        // Must be set before the generators are loaded: LoadGenerator falls back on InitSeed when
        // the record has none, and would otherwise start from 0.
        InitSeed = seri.initSeed;
        RNG = LoadGenerator(seri.rng);
        DropRNG = LoadGenerator(seri.dropRng);
        InitBuffsFromSerializable(seri);
        LoadModelFromSerializable(seri);
        // Restores the position through its setter, which can report a move to the collision
        // system, before the saved collision state is loaded.
        LoadPhysicsFromSerializable(seri);
        LoadCollisionFromSerializable(seri);
        InitArmorsFromSerializable(seri);
        LoadPropertiesFromSerializable(seri);
        LoadGridsFromSerializable(seri);
    }

    /// <summary>The second pass: links to other entities, buffs, auras and armors.</summary>
    public void LoadFromSerializable(SerializableEntity seri)
    {
        // The links come first, so that they are in place when auras, buffs and armors are loaded.
        LoadEntityReferencesFromSerializable(seri);
        LoadAurasFromSerializable(seri);
        LoadBuffsFromSerializable(seri);
        LoadArmorsFromSerializable(seri);
        // Has to follow the buffs and armors, so that the values computed here rest on the
        // complete entity.
        UpdateAfterLoadFinished();
        // Buffs coming back change the maximum step by step. The health is the saved one all the same.
        Health = seri.health;
    }

    public void UpdateAfterLoadFinished()
    {
        // Each step feeds the next: the modifiers are put in force, the properties are computed
        // with them, and the cache copies the results. In another order the cache would keep
        // outdated values.
        ReevaluateModifierCaches();
        // False marks this as no real change of the maximum, the case in which OnPropertyChanged
        // leaves health unscaled.
        UpdateAllModifiedProperties(false);
        cache.UpdateAll(this);
    }

    private void LoadEntityReferencesFromSerializable(SerializableEntity seri)
    {
        // Set directly and not with SetParent, which would also add this entity to the parent's
        // children. The parent restores that list from its own record, so the child would be in it
        // twice.
        Parent = Level.FindEntityByID(seri.parent);
        Target = Level.FindEntityByID(seri.target);
        // A missing list counts as empty, and identifiers that the level cannot find are skipped.
        // Nothing clears the old list, so this pass is meant to run once for an entity.
        foreach (var id in seri.children ?? [])
        {
            if (Level.FindEntityByID(id) is { } child)
                children.Add(child);
        }
        lethalDeathInfo = LoadDeathInfo(seri.lethalDeathInfo);
    }

    // The record is of use only to content that asks how the entity died, so a broken one must not cost the whole level.
    private DeathInfo? LoadDeathInfo(SerializableDeathInfo? seri)
    {
        try
        {
            return seri is null ? null : new DeathInfo(Level, seri);
        }
        catch (Exception exception)
        {
            Log.LogException(exception);
            return null;
        }
    }

    // A link to somebody who is gone for good could not be restored, so it is not saved either.
    private bool Knows([NotNullWhen(true)] Entity? entity) => entity is not null && Level.FindEntityByID(entity.ID) is not null;

    private void LoadTakenConveyorSeeds(SerializableEntity seri)
    {
        // Emptied first, so that the saved counts replace what was there instead of mixing with
        // it.
        takenConveyorSeeds.Clear();
        foreach (var (seed, count) in seri.takenConveyorSeeds ?? [])
            takenConveyorSeeds[NamespaceID.ParseStrict(seed)] = count;
    }

    private RandomGenerator LoadGenerator(SerializableRNG? seri) =>
        seri is null ? new RandomGenerator(InitSeed) : RandomGenerator.FromSerializable(seri);
}
