/*
 * Sets the bearer's gravity to zero and keeps its ground friction in force for as long as the buff
 * lasts.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

[AutoBuffDefinition(VanillaBuffNames.Enemy.spiderClimb)]
public class SpiderClimbBuff : BuffDefinition
{
    public SpiderClimbBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Set, 0, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.KEEP_GROUND_FRICTION, true, 0));
    }
}
