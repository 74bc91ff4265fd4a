namespace Lumo.Engine.Entities;

/// <summary>A saved entity. The fields marked as obsolete are in older files only.</summary>
public class SerializableEntity
{
    public long id;
    public long time;
    /// <summary>Obsolete.</summary>
    public int type;
    public int state;
    public long target;
    public long parent;
    public int initSeed;
    public SerializableRNG? rng;
    public SerializableRNG? dropRng;
    public NamespaceID? definitionID;
    public NamespaceID? modelID;
    /// <summary>Obsolete.</summary>
    public EntitySourceReference? spawnerReference;
    public ILevelSourceReference? spawnerSource;
    public Vector3 previousPosition;
    public Vector3 position;
    public Vector3 velocity;
    /// <summary>Obsolete.</summary>
    public Vector3 scale;
    public int collisionMaskHostile;
    public int collisionMaskFriendly;
    public Vector3 renderRotation;
    /// <summary>Obsolete.</summary>
    public Vector3 renderScale;
    public Dictionary<string, int>? takenConveyorSeeds;
    public int timeout;
    /// <summary>Obsolete.</summary>
    public bool shadowVisible;
    /// <summary>Obsolete.</summary>
    public float shadowAlpha;
    /// <summary>Obsolete.</summary>
    public Vector3 shadowScale;
    /// <summary>Obsolete.</summary>
    public Vector3 shadowOffset;
    /// <summary>By slot.</summary>
    public Dictionary<string, SerializableArmor>? armors;
    public bool isDead;
    public SerializableDeathInfo? lethalDeathInfo;
    public float health;
    public bool isOnGround;
    /// <summary>Obsolete.</summary>
    public long currentBuffID;
    public SerializablePropertyBlock? properties;
    public SerializableBuffList? buffs;
    public List<long>? children;
    /// <summary>Obsolete, and read only when there are no <see cref="takenGridIndexes"/>.</summary>
    public List<TakenGridInfo?>? takenGrids;
    public List<int>? takenGridIndexes;
    public SerializableAuraEffect[]? auras;

    /// <summary>Obsolete: a cell and the layers taken on it.</summary>
    public class TakenGridInfo
    {
        public int grid;
        public NamespaceID[]? layers;
    }
}
