/*
 * Halves an enemy's size through SizeBuff, quarters its maximum health and doubles the pitch of
 * its cry.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

[AutoBuffDefinition(VanillaBuffNames.Enemy.littleZombie)]
public class LittleZombieBuff : SizeBuff
{
    public LittleZombieBuff(string nsp, string name) : base(nsp, name, 0.5f)
    {
        AddModifier(new MaxHealthModifier(NumberOperator.Multiply, 0.25f, 0));
        AddModifier(new FloatModifier(LogicEnemyProps.CRY_PITCH, NumberOperator.Multiply, 2, 0));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // Repeated each update to catch a helmet put on later; armour that has the buff already is
        // skipped.
        ResizeArmor<LittleZombieArmorBuff>(buff);
    }
}
