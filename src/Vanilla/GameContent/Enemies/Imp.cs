namespace Lumo.Vanilla.GameContent.Enemies;

[AutoEntityBehaviourDefinition(VanillaEnemyNames.imp)]
public class Imp(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        if (entity.Level.IsIZombie())
            entity.AddBuff<IZombieImpBuff>();
    }
}
