/*
 * Multiplies the maximum health of armor by 4, so 100 becomes 400.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Armors;

[AutoBuffDefinition(VanillaBuffNames.Armor.bigTroubleArmor)]
public class BigTroubleArmorBuff : BuffDefinition
{
    public BigTroubleArmorBuff(string nsp, string name) : base(nsp, name) => AddModifier(new ArmorMaxHealthModifier(NumberOperator.Multiply, 4, 0));
}
