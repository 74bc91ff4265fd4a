/*
 * Raises damage from light, fire or lightning on top of the base shell's own evaluation.
 */
namespace Lumo.Vanilla.GameContent.Shells;

/// <summary>Whatever shines hurts it, but no more for shining twice.</summary>
[AutoShellDefinition(VanillaShellNames.shadow)]
public class ShadowShell(string nsp, string name) : VanillaShell(nsp, name, VanillaSoundID.splat)
{
    private const float LIGHT_FACTOR = 1.5f;

    public override void EvaluateDamage(DamageInput damageInfo)
    {
        base.EvaluateDamage(damageInfo);
        // One joint test, so a hit of 100 with both light and fire becomes 150, not 225.
        if (damageInfo.HasEffect(VanillaDamageEffects.LIGHT) || damageInfo.HasEffect(VanillaDamageEffects.FIRE)
            || damageInfo.HasEffect(VanillaDamageEffects.LIGHTNING))
            damageInfo.Multiply(LIGHT_FACTOR);
    }
}
