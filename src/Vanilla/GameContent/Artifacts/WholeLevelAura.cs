namespace Lumo.Vanilla.GameContent.Artifacts;

/// <summary>Changes the rules of the whole level.</summary>
public abstract class WholeLevelAura(NamespaceID buffID, int updateInterval = 1) : AuraEffectDefinition(buffID, updateInterval)
{
    public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results) => results.Add(auraEffect.Level);
}
