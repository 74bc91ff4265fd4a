/*
 * Multiplies the maximum health of armor by 0.25, so 100 becomes 25.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Armors;

[AutoBuffDefinition(VanillaBuffNames.Armor.littleZombieArmor)]
public class LittleZombieArmorBuff : BuffDefinition
{
    public LittleZombieArmorBuff(string nsp, string name) : base(nsp, name) => AddModifier(new ArmorMaxHealthModifier(NumberOperator.Multiply, 0.25f, 0));
}
