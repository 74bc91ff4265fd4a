namespace Lumo.Engine.Armors;

/// <summary>A piece of what armors do, shared by every kind of armor that lists it.</summary>
public abstract class ArmorBehaviourDefinition(string nsp, string name) : Definition(nsp, name)
{
    private readonly List<AuraEffectDefinition> auraDefinitions = [];

    public override string GetDefinitionType() => EngineDefinitionTypes.ARMOR_BEHAVIOUR;

    /// <summary>Every tick while it is worn.</summary>
    public virtual void PostUpdate(Armor armor) { }

    public AuraEffectDefinition[] GetAuras() => [.. auraDefinitions];
    public void AddAura(AuraEffectDefinition aura) => auraDefinitions.Add(aura);
}
