/*
 * Runs the state of one worn armor. The definition gives base values and behaviours, buffs modify
 * the values through the property block, and auras give buffs to targets between OnAddToLevel and
 * OnRemoveFromLevel. Update drives one tick, while OnPropertyChanged rescales health whenever an
 * evaluated change touches the maximum.
 */
using System.Diagnostics.CodeAnalysis;

namespace Lumo.Engine.Armors;

/// <summary>A second pool of health that an entity wears in a slot.</summary>
public partial class Armor : IModifiablePropertyTarget, IAuraSource, IModeledBuffTarget
{
    private readonly AuraEffectList auras = new();
    private readonly BuffList buffs = new();
    private readonly PropertyBlock properties;
    private readonly NamespaceID modelKey;

    public Armor(Entity owner, NamespaceID slot, ArmorDefinition definition)
    {
        Owner = owner;
        Slot = slot;
        Definition = definition;
        modelKey = EngineArmorExt.GetModelKeyOfArmorSlot(slot);
        properties = new PropertyBlock(this, definition, buffs);
        // Read through the property block, which must exist by now. Loading overwrites this full
        // health with the saved one.
        Health = this.GetMaxHealth();
        CreateAuraEffects();
    }

    public Entity Owner { get; }
    public NamespaceID Slot { get; }
    public ArmorDefinition Definition { get; }
    public LevelEngine Level => Owner.Level;
    public float Health { get; set; }
    public BuffList Buffs => buffs;

    /// <summary>Whether there is an armor that still holds.</summary>
    public static bool Exists([NotNullWhen(true)] Armor? armor) => armor is { Health: > 0 };

    /// <summary>One tick, while it is worn.</summary>
    public void Update()
    {
        // The setter does not clamp, and OnPropertyChanged skips changes without
        // triggersEvaluation, so health is capped here before the behaviours see it.
        Health = MathF.Min(Health, this.GetMaxHealth());
        Definition.PostUpdate(this);
        auras.Update();
        buffs.Update();
    }

    /// <summary>Tells the world that the armor broke. It is worn until somebody takes it off.</summary>
    public void Destroy(ArmorDestroyInfo? info = null) =>
        Owner.DestroyArmor(Slot, info ?? new ArmorDestroyInfo(Owner, this, Slot, new DamageEffectList(), null, null));

    public IEnumerable<ColliderConstructor> GetColliderConstructors(Entity entity, NamespaceID slot) =>
        Definition.GetColliderConstructors(entity, slot);

    public T? GetProperty<T>(PropertyKey<T> name, bool ignoreBuffs = false) => properties.GetProperty(name, ignoreBuffs);
    public void SetProperty<T>(PropertyKey<T> name, T? value) => properties.SetProperty(name, value);
    public void UpdateAllBuffedProperties(bool triggersEvaluation) => properties.UpdateAllModifiedProperties(triggersEvaluation);

    public AuraEffect? GetAuraEffect<T>() where T : AuraEffectDefinition => auras.Get<T>();
    public AuraEffect[] GetAuraEffects() => auras.GetAll();

    /// <summary>
    /// Names the buff by owner, slot and number rather than by object, so it leads to whatever
    /// armor is in the slot when it is resolved.
    /// </summary>
    public BuffReference GetBuffReference(Buff buff) => new BuffReferenceArmor(Owner.ID, Slot, buff.ID);

    /// <summary>Part of the wearer's model.</summary>
    public IModelInterface? GetModelInterface() => Owner.GetChildModel(modelKey);

    public Entity? GetEntity() => Owner;
    public LevelEngine GetLevel() => Level;
    /// <summary>
    /// Asks whether it is worn, not whether it holds: at zero health it still exists until taken
    /// off, and its auras keep searching.
    /// </summary>
    public bool Exists() => Owner.Exists() && Owner.IsEquippingArmor(this);
    public IEnumerable<ILevelObject> GetChildrenObjects() => [.. buffs];
    /// <summary>
    /// Searches for targets at once instead of waiting for the timers.
    /// </summary>
    public void OnAddToLevel(LevelEngine level) => auras.PostAdd();
    public void OnRemoveFromLevel(LevelEngine level) => auras.PostRemove();

    public bool GetFallbackProperty(IPropertyKey name, out object? value) => Definition.TryGetPropertyObject(name, out value);

    /// <summary>Health keeps its share of a changed maximum.</summary>
    public void OnPropertyChanged<T>(PropertyKey<T> name, T? beforeValue, T? afterValue, bool triggersEvaluation)
    {
        // With health 50, a maximum going from 100 to 200 gives 50 * 200 / 100 = 100. From a
        // maximum of 0, health stays as it is, capped at the new maximum.
        if (!triggersEvaluation || name.Key != EngineArmorProps.MAX_HEALTH.Key)
            return;
        // There is no share of nothing, nor of infinity.
        if (beforeValue is float before && afterValue is float after)
            Health = MathF.Min(after, before > 0 && float.IsFinite(before + after) ? Health * after / before : Health);
    }

    public override string ToString() => $"Armor_{Definition}";

    private void CreateAuraEffects()
    {
        // The index becomes the aura's ID, by which its saved state is found again, so reordering
        // the auras of a definition mixes up older saves.
        var definitions = Definition.GetAuras();
        for (var i = 0; i < definitions.Length; i++)
            auras.Add(Level, new AuraEffect(definitions[i], i, this));
    }
}
