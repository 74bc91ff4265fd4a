/*
 * Holds the state of a level as plain fields for saving, without any logic. Definitions are
 * written as identifiers, while generators, grids, seed packs, entities and buffs have
 * serializable types of their own. Reference fields start as null, and some arrays may hold null
 * entries too, so a reader has to check both.
 */
namespace Lumo.Engine.Levels;

/// <summary>A whole level, saved. Fields that say so are there for old saves only.</summary>
public class SerializableLevel
{
    /// <summary>Unused.</summary>
    public bool isRerun;
    /// <summary>Unused.</summary>
    public float gridSize;
    /// <summary>Unused.</summary>
    public float gridLeftX;
    /// <summary>Unused.</summary>
    public float gridBottomZ;
    /// <summary>Unused.</summary>
    public int maxLaneCount;
    /// <summary>Unused.</summary>
    public int maxColumnCount;
    public int seed;
    public long levelTime;
    public bool isCleared;

    public NamespaceID? stageDefinitionID;
    public NamespaceID? areaDefinitionID;
    public NamespaceID? difficulty;
    /// <summary>
    /// The form that LevelOption.Serialize makes and LevelOption.Deserialize reads.
    /// </summary>
    public SerializableLevelOption? Option;

    /// <summary>
    /// Each generator has its own field, so the state of one can be restored without touching the
    /// others.
    /// </summary>
    public SerializableRNG? levelRandom;
    public SerializableRNG? entityRandom;
    public SerializableRNG? effectRandom;
    public SerializableRNG? roundRandom;
    public SerializableRNG? spawnRandom;
    public SerializableRNG? conveyorRandom;
    /// <summary>Unused.</summary>
    public SerializableRNG? debugRandom;
    public SerializableRNG? miscRandom;

    public SerializablePropertyBlock? properties;
    public SerializableGrid?[]? grids;

    /// <summary>One for each slot, null where it is empty.</summary>
    public SerializableClassicSeedPack?[]? seedPacks;
    public SerializableConveyorSeedPack?[]? conveyorSeedPacks;
    /// <summary>Unused.</summary>
    public bool requireCards;

    /// <summary>
    /// Starts at 1, not 0, in an object whose field nobody has set.
    /// </summary>
    public long currentEntityID = 1;
    /// <summary>Unused.</summary>
    public long currentBuffID;
    public long currentSeedPackID;

    public int conveyorSlotCount;
    public SerializableConveyorSeedSpendRecords? conveyorSeedSpendRecord;

    public List<SerializableEntity>? entities;
    public List<SerializableEntity>? entityTrash;

    public float energy;
    /// <summary>
    /// These entries name their entity by number, so they mean something only together with the
    /// saved entities.
    /// </summary>
    public SerializableDelayedEnergy[]? delayedEnergyEntities;

    public int currentWave;
    public int currentFlag;
    public int waveState;
    public bool levelProgressVisible;
    public List<int>? spawnedLanes;
    public List<NamespaceID>? spawnedID;

    /// <summary>
    /// Declared as an interface, so whatever reads the save must find out the concrete type.
    /// </summary>
    public ISerializableCollisionSystem? collisionSystem;
    public SerializableBuffList? buffs;

    /// <summary>By the component's identifier.</summary>
    public Dictionary<string, ISerializableLevelComponent>? components;
}
