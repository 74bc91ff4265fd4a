namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

[AutoBuffDefinition(VanillaBuffNames.Enemy.bigTrouble)]
public class BigTroubleBuff : SizeBuff
{
    public BigTroubleBuff(string nsp, string name) : base(nsp, name, 2)
    {
        AddModifier(new MaxHealthModifier(NumberOperator.Multiply, 4, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.DAMAGE, NumberOperator.Multiply, 4, 0));
        AddModifier(new FloatModifier(LogicEnemyProps.CRY_PITCH, NumberOperator.Multiply, 0.5f, 0));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        ResizeArmor<BigTroubleArmorBuff>(buff);
    }
}
