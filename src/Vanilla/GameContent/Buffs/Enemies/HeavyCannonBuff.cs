/*
 * Makes the bearer slow and heavy, with half its speed and 1 more mass, for as long as the buff
 * stays.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

[AutoBuffDefinition(VanillaBuffNames.Enemy.heavyCannon)]
public class HeavyCannonBuff : BuffDefinition
{
    public HeavyCannonBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEnemyProps.SPEED, NumberOperator.Multiply, 0.5f, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.MASS, NumberOperator.Add, 1, 0));
    }
}
