/*
 * Doubles the bearer's walking speed with one fixed modifier, for as long as the buff stays.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

[AutoBuffDefinition(VanillaBuffNames.Enemy.iZombieSkeletonWarrior)]
public class IZombieSkeletonWarriorBuff : BuffDefinition
{
    public IZombieSkeletonWarriorBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEnemyProps.SPEED, NumberOperator.Multiply, 2, 0));
}
