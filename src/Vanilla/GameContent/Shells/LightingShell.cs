/*
 * Turns lightning damage into healing for bodies and armors with this shell. The constructor
 * registers one handler for each, and both heal first and then end the hit as cancelled.
 */
namespace Lumo.Vanilla.GameContent.Shells;

/// <summary>Lightning heals it.</summary>
[AutoShellDefinition(VanillaShellNames.lightning)]
public class LightingShell : VanillaShell
{
    public LightingShell(string nsp, string name) : base(nsp, name, VanillaSoundID.energyShieldHit)
    {
        AddTrigger(VanillaLevelCallbacks.PRE_BODY_TAKE_DAMAGE, PreBodyTakeDamage, Priorities.LATE);
        AddTrigger(VanillaLevelCallbacks.PRE_ARMOR_TAKE_DAMAGE, PreArmorTakeDamage, Priorities.LATE);
    }

    private void PreBodyTakeDamage(VanillaLevelCallbacks.PreBodyTakeDamageParams param, CallbackResult result)
    {
        var input = param.input;
        // The callback is not bound to one shell, so hits on other shells must be let through
        // here.
        if (!input.HasEffect(VanillaDamageEffects.LIGHTNING) || input.Entity.GetShellDefinition() != this)
            return;
        // Heals by the full amount of the hit: 20 lightning damage gives 20 health before the
        // damage is cancelled.
        input.Entity.HealEffectsSourced(input.Amount, input.Source);
        result.SetFinalValue(VanillaEntityExt.DAMAGE_CANCELLED);
    }

    private void PreArmorTakeDamage(VanillaLevelCallbacks.PreArmorTakeDamageParams param, CallbackResult result)
    {
        if (!param.input.HasEffect(VanillaDamageEffects.LIGHTNING) || param.armor.GetShellDefinition() != this)
            return;
        param.armor.HealEffects(param.input.Amount, param.input.Source);
        result.SetFinalValue(VanillaEntityExt.DAMAGE_CANCELLED);
    }
}
