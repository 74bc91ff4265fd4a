/*
 * Targets the plant-type entities on the friendly side, so a derived aura only names its buff and,
 * if need be, a refresh interval other than 1.
 */
namespace Lumo.Vanilla.GameContent.Artifacts;

/// <summary>Blesses the player's contraptions.</summary>
public abstract class FriendlyContraptionAura(NamespaceID buffID, int updateInterval = 1) : AuraEffectDefinition(buffID, updateInterval)
{
    public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
    {
        foreach (var contraption in auraEffect.Level.EnumerateEntities(EntityTypes.PLANT))
        {
            if (contraption.IsFriendlyEntity())
                results.Add(contraption);
        }
    }
}
