/*
 * Doubles the level's RECHARGE_SPEED, while an aura with an interval of 10 hands the discount buff
 * to the seed packs in the slots and on the conveyor.
 */
namespace Lumo.Engine.Tests.Battles;

/// <summary>Speeds all cards up, and makes those that are there cheaper.</summary>
public class RainBuff : BuffDefinition
{
    public RainBuff() : base("test", "rain")
    {
        AddModifier(new FloatModifier(EngineLevelProps.RECHARGE_SPEED, NumberOperator.Multiply, 2, 0));
        AddAura(new DiscountAura());
    }

    private sealed class DiscountAura() : AuraEffectDefinition(new NamespaceID("test", "discount"), 10)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            // OfType skips nulls, so a slot without a pack cannot become a target.
            results.AddRange(auraEffect.Level.GetAllSeedPacks().OfType<IBuffTarget>());
            results.AddRange(auraEffect.Level.GetAllConveyorSeedPacks());
        }
    }
}
