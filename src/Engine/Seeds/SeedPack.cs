namespace Lumo.Engine.Seeds;

/// <summary>A card that the player can pick, in a slot or on the conveyor.</summary>
public abstract class SeedPack : IModifiablePropertyTarget, IAuraSource, ILevelObject, IModeledBuffTarget
{
    private readonly AuraEffectList auras = new();
    private readonly BuffList buffs = new();
    private readonly PropertyBlock properties;
    private IModelInterface? modelInterface;

    protected SeedPack(LevelEngine level, SeedDefinition definition, long id)
    {
        ID = id;
        Level = level;
        Definition = definition;
        properties = new PropertyBlock(this, buffs);
        for (var i = 0; i < definition.GetAuraCount(); i++)
            auras.Add(level, new AuraEffect(definition.GetAuraAt(i), i, this));
    }

    public event Action<SeedDefinition>? OnDefinitionChanged;
    public event Action<ModelInsertion>? OnModelInsertionAdded
    {
        add => buffs.OnModelInsertionAdded += value;
        remove => buffs.OnModelInsertionAdded -= value;
    }

    public event Action<ModelInsertion>? OnModelInsertionRemoved
    {
        add => buffs.OnModelInsertionRemoved += value;
        remove => buffs.OnModelInsertionRemoved -= value;
    }

    /// <summary>Unique among all cards of a level.</summary>
    public long ID { get; }
    public LevelEngine Level { get; set; }

    /// <summary>To turn the card into another kind, call <see cref="ChangeDefinition"/>.</summary>
    public SeedDefinition Definition { get; set; }
    public BuffList Buffs => buffs;

    public virtual void OnUpdate(float rechargeSpeed) { }

    /// <summary>Whether the card is still in its slot or on the conveyor.</summary>
    public abstract bool Exists();
    public abstract BuffReference GetBuffReference(Buff buff);

    public NamespaceID GetDefinitionID() => Definition.GetID();

    public T? GetProperty<T>(PropertyKey<T> name, bool ignoreBuffs = false) => properties.GetProperty(name, ignoreBuffs);
    public void SetProperty<T>(PropertyKey<T> name, T? value) => properties.SetProperty(name, value);
    public void UpdateAllBuffedProperties(bool triggersEvaluation) => properties.UpdateAllModifiedProperties(triggersEvaluation);

    /// <summary>One tick.</summary>
    public void Update(float rechargeSpeed)
    {
        OnUpdate(rechargeSpeed);
        UpdateAuras();
        UpdateBuffs();
        Definition.Update(this, rechargeSpeed);
    }

    public void UpdateAuras() => auras.Update();
    public void UpdateBuffs() => buffs.Update();

    /// <summary>Whole energy, never below 0.</summary>
    public int GetCost() => (int)MathF.Floor(MathF.Max(0, GetProperty(EngineSeedProps.COST)));

    public RechargeDefinition? GetRechargeDefinition() => Level.Content.GetRechargeDefinition(this.GetRechargeID());

    /// <summary>The ticks before the first use; 0 for a card without a recharge.</summary>
    public int GetStartMaxRecharge() => GetRechargeDefinition()?.GetStartMaxRecharge() ?? 0;
    public int GetUsedMaxRecharge() => GetRechargeDefinition()?.GetMaxRecharge() ?? 0;

    /// <summary>Turns the card into another kind. It keeps its values, its buffs and the auras that it had.</summary>
    public void ChangeDefinition(SeedDefinition definition)
    {
        Definition = definition;
        properties.ClearFallbackCaches();
        UpdateAllBuffedProperties(true);
        OnDefinitionChanged?.Invoke(definition);
    }

    public AuraEffect[] GetAuraEffects() => auras.GetAll();
    public AuraEffect? GetAuraEffect<T>() where T : AuraEffectDefinition => auras.Get<T>();

    public void SetModelInterface(IModelInterface? model) => modelInterface = model;
    public IModelInterface? GetModelInterface() => modelInterface;

    public Entity? GetEntity() => null;
    public LevelEngine? GetLevel() => Level;
    public IEnumerable<ILevelObject> GetChildrenObjects() => [.. buffs];
    public void OnAddToLevel(LevelEngine level) => auras.PostAdd();
    public void OnRemoveFromLevel(LevelEngine level) => auras.PostRemove();

    public void SaveToSerializable(SerializableSeedPack seri)
    {
        seri.id = ID;
        seri.seedID = Definition.GetID();
        seri.properties = properties.ToSerializable();
        seri.buffs = buffs.ToSerializable();
        seri.auras = [.. auras.GetAll().Select(aura => aura.ToSerializable())];
    }

    /// <summary>The first pass, when the rest of the level may not be there yet.</summary>
    public void InitFromSerializable(SerializableSeedPack seri)
    {
        properties.LoadFromSerializable(seri.properties);
        buffs.InitFromSerializable(seri.buffs, Level, this);
    }

    /// <summary>The second pass: links to buffs on other objects.</summary>
    public void LoadFromSerializable(LevelEngine level, SerializableSeedPack seri)
    {
        if (seri.buffs is not null)
            buffs.LoadFromSerializable(seri.buffs);
        if (seri.auras is not null)
            auras.LoadFromSerializable(level, seri.auras);
        UpdateAllBuffedProperties(false);
    }

    bool IModifiablePropertyTarget.GetFallbackProperty(IPropertyKey name, out object? value) =>
        Definition.TryGetPropertyObject(name, out value);

    void IModifiablePropertyTarget.OnPropertyChanged<T>(PropertyKey<T> name, T? beforeValue, T? afterValue, bool triggersEvaluation)
        where T : default
    {
    }
}
