/*
 * Gives its bearer an aura that marks the level's loose pickups to be drawn in. GetAuraTargets
 * gathers the pickups that CanAbsorb accepts, and UpdateTargetBuff writes the bearer's ID into the
 * buff on each, which tells AbsorbedByUFOBuff where to pull.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Draws the loose pickups of the lawn to the one above.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.ufoBlueAbsorb)]
public class UFOBlueAbsorbBuff : BuffDefinition
{
    public UFOBlueAbsorbBuff(string nsp, string name) : base(nsp, name) => AddAura(new Aura());

    public class Aura() : AuraEffectDefinition(VanillaBuffID.Pickup.absorbedByUFO, 4)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            if (auraEffect.Source.GetLevel() is not { } level)
                return;
            foreach (var pickup in level.EnumerateEntities(EntityTypes.PICKUP))
            {
                if (CanAbsorb(auraEffect, pickup))
                    results.Add(pickup);
            }
        }

        public override void UpdateTargetBuff(AuraEffect effect, IBuffTarget target, Buff buff)
        {
            base.UpdateTargetBuff(effect, target, buff);
            // Comparing with true also covers a buff that has no ID yet, so the ID is written when
            // it is missing or names another entity.
            if (effect.Source.GetEntity() is { } ufo && AbsorbedByUFOBuff.GetUFOID(buff)?.IsEntity(ufo) != true)
                AbsorbedByUFOBuff.SetUFOID(buff, new EntityID(ufo));
        }

        /// <summary>What one is pulling already, another leaves alone.</summary>
        public static bool CanAbsorb(AuraEffect effect, Entity entity)
        {
            if (entity.Type != EntityTypes.PICKUP || entity.IsCollected() || entity.NoPickupStolen() || entity.IsImportantPickup())
                return false;
            // A pickup that nothing is pulling is free to take. A source without an entity has no
            // ID to compare, so it is accepted too.
            if (effect.Source.GetEntity() is not { } ufo || !entity.HasBuff<AbsorbedByUFOBuff>())
                return true;
            // The list is borrowed from a pool and goes back when the method ends, even on the
            // early return, so no reference to it may be kept.
            using var lease = ListPool<Buff>.Rent(out var buffs);
            entity.GetBuffs<AbsorbedByUFOBuff>(buffs);
            foreach (var buff in buffs)
            {
                // A pickup this one is already pulling must stay accepted, or it would drop out of
                // the aura's targets halfway.
                if (AbsorbedByUFOBuff.GetUFOID(buff)?.IsEntity(ufo) == true)
                    return true;
            }

            return false;
        }
    }
}
