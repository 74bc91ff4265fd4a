namespace Lumo.Engine.Buffs;

/// <summary>A buff on one target. What its definition remembers about it are its properties.</summary>
public partial class Buff : IAuraSource, ILevelObject, IModifierSource
{
    private readonly AuraEffectList auras = new();
    private readonly PropertyDictionary propertyDict = new();

    public Buff(LevelEngine level, BuffDefinition definition, long id)
    {
        ID = id;
        Level = level;
        Definition = definition;
        CreateAuraEffects();
        definition.OnCreate(this);
    }

    public event Action<Buff, IPropertyKey>? OnPropertyChanged;

    /// <summary>Unique among all buffs that its target ever had.</summary>
    public long ID { get; }
    public LevelEngine Level { get; }
    public BuffDefinition Definition { get; }

    /// <summary>Whether an aura gave it, and will take it back.</summary>
    public bool IsFromAura { get; set; }

    /// <summary>Null before it is added and after it was removed.</summary>
    public IBuffTarget? Target { get; internal set; }

    /// <summary>The list that it is in. It gets there before it has its target, and leaves it first.</summary>
    internal BuffList? List { get; set; }

    public T? GetProperty<T>(PropertyKey<T> name) => propertyDict.GetProperty(name);

    /// <summary>What the buff modifies by this property is computed again.</summary>
    public void SetProperty<T>(PropertyKey<T> name, T? value)
    {
        if (propertyDict.SetProperty(name, value))
            OnPropertyChanged?.Invoke(this, name);
    }

    public PropertyModifier[] GetModifiers() => Definition.GetModifiers();
    public PropertyModifier[] GetModifiers(IPropertyKey propName) => Definition.GetModifiers(propName);
    public ModelInsertion[] GetModelInsertions() => Definition.GetModelInsertions();

    public AuraEffect[] GetAuraEffects() => auras.GetAll();
    public AuraEffect? GetAuraEffect<T>() where T : AuraEffectDefinition => auras.Get<T>();

    /// <summary>The model that this buff, or another with the same key, added to the target's.</summary>
    public IModelInterface? GetInsertedModel(NamespaceID key) => (Target as IModeledBuffTarget)?.GetInsertedModel(key);

    /// <summary>The entity it is on, be it on its armor.</summary>
    public Entity? GetEntity() => Target?.GetEntity();
    public SeedPack? GetSeedPack() => Target as SeedPack;

    public LevelEngine GetLevel() => Level;
    public bool Exists() => Target is { } target && target.Exists();
    public IEnumerable<ILevelObject> GetChildrenObjects() => [];
    public void OnAddToLevel(LevelEngine level) => auras.PostAdd();
    public void OnRemoveFromLevel(LevelEngine level) => auras.PostRemove();

    public void Remove() => Target?.RemoveBuff(this);

    public void Update()
    {
        Definition.PostUpdate(this);
        auras.Update();
    }

    public override string ToString() => $"Buff_{ID}({Definition})";

    internal void AddToTarget(IBuffTarget target)
    {
        if (Target is not null)
            return;
        Target = target;
        foreach (var modifier in Definition.GetModifiers())
            modifier.PostAdd(this, target);
        Level.IncreaseLevelObjectChildReference(target, this, false);
        Definition.PostAdd(this);
    }

    internal void RemoveFromTarget()
    {
        if (Target is not { } target)
            return;
        foreach (var modifier in Definition.GetModifiers())
            modifier.PostRemove(this, target);
        Level.DecreaseLevelObjectChildReference(target, this);
        Definition.PostRemove(this);
        Target = null;
    }

    private void CreateAuraEffects()
    {
        var definitions = Definition.GetAuras();
        for (var i = 0; i < definitions.Length; i++)
            auras.Add(Level, new AuraEffect(definitions[i], i, this));
    }
}
