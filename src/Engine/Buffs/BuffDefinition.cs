namespace Lumo.Engine.Buffs;

/// <summary>A kind of buff: what it modifies, the auras and models it brings, and what it does while it is on.</summary>
public abstract class BuffDefinition(string nsp, string name) : Definition(nsp, name)
{
    private readonly List<PropertyModifier> modifiers = [];
    private readonly List<AuraEffectDefinition> auraDefinitions = [];
    private readonly List<ModelInsertion> modelInsertions = [];
    private object[]? kinds;

    public override string GetDefinitionType() => EngineDefinitionTypes.BUFF;

    /// <summary>A buff was made, new or from a save. It has no target yet.</summary>
    public virtual void OnCreate(Buff buff) { }

    /// <summary>The buff is on its target, and its modifiers are in force.</summary>
    public virtual void PostAdd(Buff buff) { }

    /// <summary>The buff is off the list, but still knows its target, and its modifiers are still in force.</summary>
    public virtual void PostRemove(Buff buff) { }

    /// <summary>Every tick. A buff removed earlier in the tick gets this call once more, without a target.</summary>
    public virtual void PostUpdate(Buff buff) { }

    public void AddModifier(PropertyModifier modifier) => modifiers.Add(modifier);
    public void AddAura(AuraEffectDefinition auraDefinition) => auraDefinitions.Add(auraDefinition);
    public void AddModelInsertion(string anchorName, NamespaceID key, NamespaceID modelID) =>
        modelInsertions.Add(new ModelInsertion(anchorName, key, modelID));

    public PropertyModifier[] GetModifiers() => [.. modifiers];
    public PropertyModifier[] GetModifiers(IPropertyKey propName) => [.. modifiers.Where(modifier => modifier.PropertyName.Key == propName.Key)];
    public AuraEffectDefinition[] GetAuras() => [.. auraDefinitions];
    public ModelInsertion[] GetModelInsertions() => [.. modelInsertions];

    /// <summary>All that its buffs can be found by: the definition, its identifier and its classes.</summary>
    internal object[] Kinds => kinds ??= [this, GetID(), .. GetClasses()];

    internal bool Is(object kind)
    {
        if (kind is NamespaceID id)
            return GetID() == id;
        foreach (var own in Kinds)
        {
            if (ReferenceEquals(own, kind))
                return true;
        }
        return false;
    }

    private IEnumerable<Type> GetClasses()
    {
        for (var type = GetType(); type != typeof(Definition); type = type.BaseType!)
            yield return type;
    }
}
