/*
 * Multiplies the maximum health of armor by 3, so that 100 becomes 300 under the buff.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Armors;

[AutoBuffDefinition(VanillaBuffNames.Armor.iZombieSkeletonWarriorArmor)]
public class IZombieSkeletonWarriorArmorBuff : BuffDefinition
{
    public IZombieSkeletonWarriorArmorBuff(string nsp, string name) : base(nsp, name) => AddModifier(new ArmorMaxHealthModifier(NumberOperator.Multiply, 3, 0));
}
