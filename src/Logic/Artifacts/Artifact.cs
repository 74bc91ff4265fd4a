/*
 * Keeps the running state of one artifact: its own properties, its random generator and the auras
 * built from its definition. ArtifactList calls PostAdd when the artifact enters a slot, Update
 * while it is there and PostRemove when it leaves, and each of these passes on to the definition's
 * hook. Loading takes two steps: CreateFromSerializable restores generator and properties, and
 * LoadFromSerializable restores the auras later.
 */
namespace Lumo.Logic.Artifacts;

/// <summary>An artifact in a slot of a level. What it remembers is its own; the rest it has from its definition.</summary>
public class Artifact : IAuraSource, ILevelObject
{
    private readonly AuraEffectList auras = new();
    private readonly PropertyDictionary propertyDict = new();

    public Artifact(LevelEngine level, ArtifactDefinition definition) : this(level, definition, CreateRNG(level))
    {
    }

    public Artifact(LevelEngine level, ArtifactDefinition definition, RandomGenerator rng)
    {
        Level = level;
        Definition = definition;
        RNG = rng;
        // The auras are built here, from the definitions known at this moment. Each gets its index
        // in that array, so the order of AddAura calls decides the numbers.
        var definitions = definition.GetAuras();
        for (var i = 0; i < definitions.Length; i++)
            auras.Add(level, new AuraEffect(definitions[i], i, this));
    }

    public event Action<Artifact>? OnHighlighted;

    public LevelEngine Level { get; }
    public ArtifactDefinition Definition { get; }
    public RandomGenerator RNG { get; }

    /// <summary>
    /// Draws a number from the level's artifact generator as the seed, so each call moves that
    /// generator on.
    /// </summary>
    public static RandomGenerator CreateRNG(LevelEngine level) => new(level.GetArtifactRNG().Next());

    /// <summary>
    /// The artifact's own value wins, else the definition's is read. With -1 in the definition and
    /// SetNumber(3) here, this artifact reads 3 and others of its kind still read -1.
    /// </summary>
    public T? GetProperty<T>(PropertyKey<T> key) => propertyDict.TryGetProperty(key, out var value) ? value : Definition.GetProperty(key);
    public void SetProperty<T>(PropertyKey<T> key, T? value) => propertyDict.SetProperty(key, value);

    public AuraEffect? GetAuraEffect<T>() where T : AuraEffectDefinition => auras.Get<T>();
    public AuraEffect[] GetAuraEffects() => auras.GetAll();

    public void Update()
    {
        // The definition acts first, so the auras update on the state it leaves behind.
        Definition.PostUpdate(this);
        UpdateAuras();
    }

    public void UpdateAuras() => auras.Update();

    public void PostAdd()
    {
        // The level's reference is taken before the definition's hook runs.
        Level.IncreaseLevelObjectReference(this, false);
        Definition.PostAdd(this);
    }

    public void PostRemove()
    {
        Level.DecreaseLevelObjectReference(this);
        Definition.PostRemove(this);
    }

    /// <summary>Draws the player's eye to the artifact, because it just did something.</summary>
    public void Highlight() => OnHighlighted?.Invoke(this);

    public Entity? GetEntity() => null;
    public LevelEngine? GetLevel() => Level;
    /// <summary>
    /// Asks by identifier, not by instance, so it cannot tell two artifacts of one definition
    /// apart.
    /// </summary>
    public bool Exists() => Level.HasArtifact(Definition.GetID());
    public IEnumerable<ILevelObject> GetChildrenObjects() => [];
    public void OnAddToLevel(LevelEngine level) => auras.PostAdd();
    public void OnRemoveFromLevel(LevelEngine level) => auras.PostRemove();

    public SerializableArtifact ToSerializable() => new()
    {
        definitionID = Definition.GetID(),
        rng = RNG.ToSerializable(),
        propertyDict = propertyDict.ToSerializable(),
        auras = [.. auras.GetAll().Select(aura => aura.ToSerializable())],
    };

    /// <summary>Null, with an entry in the log, when there is no such artifact any more.</summary>
    public static Artifact? CreateFromSerializable(SerializableArtifact seri, LevelEngine level)
    {
        if (level.Content.GetArtifactDefinition(seri.definitionID) is not { } definition)
        {
            Log.LogException(new MissingDefinitionException(
                $"Trying to deserialize an artifact with missing definition {seri.definitionID}."));
            // ArtifactList leaves the slot empty on null, so the other artifacts keep their slots.
            return null;
        }

        // A new seed is drawn only when none was saved; otherwise loading would move the level's
        // artifact generator on.
        var rng = seri.rng is null ? CreateRNG(level) : RandomGenerator.FromSerializable(seri.rng);
        var artifact = new Artifact(level, definition, rng);
        artifact.InitFromSerializable(seri);
        return artifact;
    }

    /// <summary>
    /// First step of loading: properties only, for the auras may need objects that are not there
    /// yet.
    /// </summary>
    public void InitFromSerializable(SerializableArtifact seri) => propertyDict.LoadFromSerializable(seri.propertyDict);

    public void LoadFromSerializable(SerializableArtifact seri)
    {
        // Second step. Without saved auras, those made by the constructor stay as they are.
        if (seri.auras is not null)
            auras.LoadFromSerializable(Level, seri.auras);
    }

    public override string ToString() => $"Artifact_{Definition}";
}
