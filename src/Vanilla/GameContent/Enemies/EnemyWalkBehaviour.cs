namespace Lumo.Vanilla.GameContent.Enemies;

[AutoEntityBehaviourDefinition("enemy_walk")]
public class EnemyWalkBehaviour(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.State == LogicEnemyStates.WALK)
            entity.UpdateWalkVelocity();
    }
}
