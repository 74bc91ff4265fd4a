namespace Lumo.Engine.Entities;

/// <summary>
/// Everything that takes part in a battle. What it does is up to its definition's behaviours; what they remember of it are its
/// properties. A removed entity stays whole and readable for whoever still holds it.
/// </summary>
public sealed partial class Entity : ILevelSourceTarget, IAuraSource, ILevelObject, IModeledBuffTarget,
    IModifierSource, IModifierProvider, IModifiablePropertyTarget
{
    private readonly AuraEffectList auras = new();
    private readonly BuffList buffs = new();
    private readonly ModifierLibrary modifierLibrary = new();
    private readonly PropertyBlock properties;
    private readonly object typeFilter;
    private EntityCache cache;
    private long time;

    /// <summary>An entity of a saved level, which gets its state from its record.</summary>
    public Entity(LevelEngine level, long id, EntityDefinition definition, ILevelSourceReference? spawnerSource)
    {
        Level = level;
        ID = id;
        SpawnerReference = spawnerSource;
        Definition = definition;
        Type = definition.Type;
        TypeCollisionFlag = EntityCollisionHelper.GetTypeMask(Type);
        typeFilter = CallbackFilter.Of(Type);

        properties = new PropertyBlock(this, definition, this, buffs);

        ModelID = definition.GetModelID();
        CreateAuraEffects();
    }

    /// <summary>A new entity.</summary>
    public Entity(LevelEngine level, long id, ILevelSourceReference? spawnerSource, EntityDefinition definition, int seed)
        : this(level, id, definition, spawnerSource)
    {
        InitSeed = seed;
        RNG = new RandomGenerator(seed);
        DropRNG = new RandomGenerator(RNG.Next());
        ReevaluateModifierCaches();
        cache.UpdateAll(this);
    }

    /// <summary>Raised when the entity has been initialised.</summary>
    public event Action? PostInit;

    public LevelEngine Level { get; }

    /// <summary>Unique in the level; entities are updated in the order of their identifiers.</summary>
    public long ID { get; }
    public EntityDefinition Definition { get; }

    /// <summary>One of <see cref="EntityTypes"/>.</summary>
    public int Type { get; }

    /// <summary>The type's bit in collision masks.</summary>
    public int TypeCollisionFlag { get; }

    /// <summary>What spawned it.</summary>
    public ILevelSourceReference? SpawnerReference { get; }

    public int InitSeed { get; private set; }

    /// <summary>For the rules of this entity.</summary>
    public RandomGenerator RNG { get; private set; } = null!;

    /// <summary>For what it drops, so that drops and rules do not disturb each other.</summary>
    public RandomGenerator DropRNG { get; private set; } = null!;

    public ref readonly EntityCache Cache => ref cache;
    public float Health { get; set; }

    /// <summary>The state of content's state machines.</summary>
    public int State { get; set; }

    /// <summary>A countdown for content. The engine itself leaves it alone.</summary>
    public int Timeout { get; set; } = -1;

    public Entity? Target { get; set; }
    public Vector3 RenderRotation { get; set; }

    public int GetFaction() => Cache.Faction;
    public bool IsFriendly(Entity? entity) => entity is not null && IsFriendly(entity.Cache.Faction);
    public bool IsFriendly(int faction) => EngineEntityExt.IsFriendly(Cache.Faction, faction);
    public bool IsHostile(Entity? entity) => entity is not null && IsHostile(entity.Cache.Faction);
    public bool IsHostile(int faction) => EngineEntityExt.IsHostile(Cache.Faction, faction);

    /// <summary>The entity's age in ticks.</summary>
    public long GetEntityTime() => time;

    /// <summary>Whether this is the tick, or one of the ticks, that content runs at intervals.</summary>
    public bool IsTimeInterval(long interval, long offset = 0) => (interval == 0 ? time : time % interval) == offset;

    public bool HasBehaviour(EntityBehaviourDefinition behaviour) => Definition.HasBehaviour(behaviour);
    public bool HasBehaviour<T>() => Definition.HasBehaviour<T>();
    public bool IsEntityOf(NamespaceID id) => Definition.GetID() == id;
    public bool IsFacingLeft() => Cache.GetFinalScale().X < 0 != this.FaceLeftAtDefault();

    public override string ToString() => $"{ID}({Definition.GetID()})";
}
