/*
 * Turns projectile hits into healing. The callback hooked in the constructor runs before a hit
 * lands: it heals the orb, removes the shot and sets the result to false. Evoking adds a buff, and
 * while that is on, each shot's damage is also added to the buff's total, which UpdateLogic reads
 * back to show the charge.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter3;

/// <summary>Shots that hit it only feed it. Evoked, it takes in everything for a while and gives it back as lightning.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.lightningOrb)]
public class LightningOrb : ContraptionBehaviour
{
    private const float HEAL_PER_SHOT = 100;

    public LightningOrb(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.PRE_PROJECTILE_HIT, PreProjectileHitCallback);

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        var maxHealth = entity.GetMaxHealth();
        // Runs from 0 at full health to 1 at none: 75 left of 300 gives 1 - 0.25 = 0.75. A maximum
        // of zero gives 0 instead of a division by zero.
        entity.SetAnimationFloat("Damaged", maxHealth > 0 ? 1 - entity.Health / maxHealth : 0);
        entity.SetAnimationBool("Absorbing", entity.HasBuff<LightningOrbEvokedBuff>());
        var swallowed = 0f;
        foreach (var buff in entity.GetBuffs<LightningOrbEvokedBuff>())
            swallowed += LightningOrbEvokedBuff.GetTakenDamage(buff);
        entity.SetModelProperty("Charge", swallowed / LightningOrbEvokedBuff.MAX_DAMAGE);
    }

    /// <summary>
    /// It can't be evoked again until the buff is gone.
    /// </summary>
    public override bool CanEvoke(Entity entity) => !entity.HasBuff<LightningOrbEvokedBuff>() && base.CanEvoke(entity);

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.PlaySound(VanillaSoundID.lightningAttack);
        entity.AddBuff<LightningOrbEvokedBuff>();
    }

    private void PreProjectileHitCallback(VanillaLevelCallbacks.PreProjectileHitParams param, CallbackResult result)
    {
        var (hit, damage) = param;
        var orb = hit.Other;
        // A hit that names a valid shield target is left to go its usual way.
        if (!orb.HasBehaviour(this) || NamespaceID.IsValid(damage.ShieldTarget))
            return;
        orb.HealEffects(HEAL_PER_SHOT, hit.Projectile);
        // Without the buff this loop has nothing to visit, and the shot only heals.
        foreach (var buff in orb.GetBuffs<LightningOrbEvokedBuff>())
            LightningOrbEvokedBuff.AddTakenDamage(buff, damage.Amount);
        hit.Projectile.Remove();
        result.SetFinalValue(false);
        orb.PlaySound(VanillaSoundID.energyShieldHit);
    }
}
