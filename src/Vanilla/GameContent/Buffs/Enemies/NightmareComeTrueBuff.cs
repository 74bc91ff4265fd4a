/*
 * Doubles both attack speed and damage, so a bearer that keeps attacking deals about four times as
 * much in the same time.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

[AutoBuffDefinition(VanillaBuffNames.Enemy.nightmareComeTrue)]
public class NightmareComeTrueBuff : BuffDefinition
{
    public NightmareComeTrueBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEntityProps.ATTACK_SPEED, NumberOperator.Multiply, 2, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.DAMAGE, NumberOperator.Multiply, 2, 0));
    }
}
