/*
 * Keeps the auras of one source, such as an armor or a buff, and passes its events on to them in
 * the order they were added. Timing and targets are left to AuraEffect.
 */
namespace Lumo.Engine.Buffs;

/// <summary>The auras of one source.</summary>
public class AuraEffectList
{
    private readonly List<AuraEffect> auraEffects = [];

    public void Add(LevelEngine level, AuraEffect effect) => auraEffects.Add(effect);
    public bool Remove(LevelEngine level, AuraEffect effect) => auraEffects.Remove(effect);

    public void PostAdd()
    {
        foreach (var effect in auraEffects)
            effect.PostAdd();
    }

    public void PostRemove()
    {
        foreach (var effect in auraEffects)
            effect.PostRemove();
    }

    public void Update()
    {
        // Adding or removing an aura of this list during the loop would make it throw.
        foreach (var effect in auraEffects)
            effect.UpdateAuraInterval();
    }

    public AuraEffect? Get(AuraEffectDefinition definition) => auraEffects.Find(effect => effect.Definition == definition);
    /// <summary>
    /// The first match wins, and classes derived from T match too.
    /// </summary>
    public AuraEffect? Get<T>() where T : AuraEffectDefinition => auraEffects.Find(static effect => effect.Definition is T);
    public AuraEffect[] GetAll() => [.. auraEffects];

    public void LoadFromSerializable(LevelEngine level, SerializableAuraEffect[]? effects)
    {
        if (effects is null)
            return;
        foreach (var effect in auraEffects)
        {
            // Matched by ID, not position: with auras 0 and 1 here and 1 and 2 saved, only 1 is
            // loaded and 0 stays as built.
            if (Array.Find(effects, saved => saved is not null && saved.id == effect.ID) is { } seri)
                effect.LoadFromSerializable(level, seri);
        }
    }
}
