namespace Lumo.Vanilla.GameContent.Bosses;

/// <summary>The more it has been beaten, the softer it takes the next blow.</summary>
[AutoEntityBehaviourDefinition("boss_resistance_the_giant")]
public class BossResistance_TheGiant(string nsp, string name) : BossResistance(nsp, name)
{
    public override void PreTakeDamage(DamageInput input, CallbackResult result)
    {
        if (TheGiant.GetMalleable(input.Entity) is >= 0 and var malleable)
            input.Multiply(MathF.Max(1 - malleable / TheGiant.MAX_MALLEABLE_DAMAGE, 0));
        base.PreTakeDamage(input, result);
    }
}
