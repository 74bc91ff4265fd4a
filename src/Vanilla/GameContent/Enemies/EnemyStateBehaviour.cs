namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Decides each tick what an enemy is doing.</summary>
[AutoEntityBehaviourDefinition("enemy_state")]
public class EnemyStateBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    protected const int NO_STATE = -1;

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var state = GetPassiveState(entity);
        if (state < 0)
            state = entity.GetStateOverride();
        if (state < 0)
        {
            // A frozen enemy stays as it is, unless it has just risen from the dead.
            if (entity.IsAIFrozen() && entity.State != LogicEnemyStates.DEATH)
                return;
            state = GetActiveState(entity);
        }

        entity.State = state;
    }

    protected virtual int GetPassiveState(Entity enemy)
    {
        if (enemy.IsDead)
            return LogicEnemyStates.DEATH;
        return enemy.IsPreviewEnemy() ? LogicEnemyStates.IDLE : NO_STATE;
    }

    protected virtual int GetActiveState(Entity enemy)
    {
        if (EnemyMeleeBehaviour.HasMeleeTarget(enemy))
            return LogicEnemyStates.MELEE_ATTACK;
        return enemy.IsCasting() ? LogicEnemyStates.CAST : LogicEnemyStates.WALK;
    }
}
