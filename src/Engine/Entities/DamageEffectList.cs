namespace Lumo.Engine.Entities;

/// <summary>What is special about a damage: fire, an explosion, sure death. The array is kept, not copied.</summary>
public class DamageEffectList(params NamespaceID[] effects)
{
    private readonly NamespaceID[] effects = effects;

    public bool HasEffect(NamespaceID effect) => Array.IndexOf(effects, effect) >= 0;
    public NamespaceID[] GetEffects() => effects;
}
