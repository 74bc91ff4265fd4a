namespace Lumo.Vanilla.GameContent.Enemies;

[AutoEntityBehaviourDefinition(VanillaEnemyNames.skeletonWarrior)]
public class SkeletonWarrior(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        if (!entity.Level.IsIZombie())
            return;
        entity.AddBuff<IZombieSkeletonWarriorBuff>();
        entity.GetMainArmor()?.AddBuff<IZombieSkeletonWarriorArmorBuff>();
        entity.GetArmorAtSlot(LogicArmorSlots.shield)?.AddBuff<IZombieSkeletonWarriorArmorBuff>();
    }
}
