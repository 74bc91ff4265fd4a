/*
 * Halves the maximum health of the armour it is put on.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

[AutoBuffDefinition(VanillaBuffNames.Armor.easyArmor)]
public class EasyArmorBuff : BuffDefinition
{
    public EasyArmorBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new ArmorMaxHealthModifier(NumberOperator.Multiply, 0.5f, 0));
}
