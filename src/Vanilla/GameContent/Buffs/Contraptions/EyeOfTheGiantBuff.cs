/*
 * Trades speed for strength: 2.5 times the damage at half the attack speed gives 1.25 times the
 * damage over time.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.eyeOfTheGiant)]
public class EyeOfTheGiantBuff : BuffDefinition
{
    public EyeOfTheGiantBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEntityProps.DAMAGE, NumberOperator.Multiply, 2.5f, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.ATTACK_SPEED, NumberOperator.Multiply, 0.5f, 0));
    }
}
