/*
 * Puts an escape before the usual damage limit: a heavy enough blow calls UseFabric, and damage is
 * refused while she is in the fabric state.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

/// <summary>One very heavy blow makes her slip away as well.</summary>
[AutoEntityBehaviourDefinition("boss_resistance_daziz")]
public class BossResistance_Daziz(string nsp, string name) : BossResistance(nsp, name)
{
    private const float HEAVY_DAMAGE = 600;

    public override void PreTakeDamage(DamageInput input, CallbackResult result)
    {
        // Tested before the base cuts the amount; otherwise a blow of 700 against a total of 200
        // would arrive as 400 and not count as heavy.
        if (input.Amount >= HEAVY_DAMAGE && Daziz.CanUseFabric(input.Entity))
            Daziz.UseFabric(input.Entity);
        // Read after UseFabric, so the blow that brings her into this state is refused as well.
        if (input.Entity.State == Daziz.STATE_FABRIC)
            result.SetFinalValue(false);
        else
            base.PreTakeDamage(input, result);
    }
}
