namespace Lumo.Engine.Buffs;

/// <summary>
/// An aura: keeps a buff on whatever it finds around its source. Declared by the definition of the source, which all sources of that
/// kind share, so it keeps no state.
/// </summary>
public abstract class AuraEffectDefinition(NamespaceID buffID, int updateInterval = 1)
{
    public NamespaceID BuffID { get; protected set; } = buffID;

    /// <summary>The ticks between two searches.</summary>
    public int UpdateInterval { get; protected set; } = updateInterval;

    public virtual void PostAdd(AuraEffect auraEffect) { }
    public virtual void PostRemove(AuraEffect auraEffect) { }

    /// <summary>Adds everything that should have the buff now.</summary>
    public abstract void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results);

    /// <summary>Adjusts the buff on each target, at every search.</summary>
    public virtual void UpdateTargetBuff(AuraEffect effect, IBuffTarget target, Buff buff) { }
}
