namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>An enemy whose one behaviour chooses its state, walks and dies.</summary>
[Obsolete("Combine the shared behaviours instead.")]
[PropertyRegistryRegion("state_enemy")]
public abstract class StateEnemy(string nsp, string name) : EnemyBehaviour(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_DEATH_TIMER = new("DeathTimer");

    private const int DEATH_TIME = 30;

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        var state = GetActionState(entity);
        entity.State = state;
        UpdateActionState(entity, state);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        if (entity.State == LogicEnemyStates.DEATH)
            UpdateStateDead(entity);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        entity.SetBehaviourField(PROP_DEATH_TIMER, new FrameTimer(DEATH_TIME));
    }

    protected virtual int GetActionState(Entity enemy)
    {
        if (enemy.IsDead)
            return LogicEnemyStates.DEATH;
        if (enemy.IsPreviewEnemy())
            return LogicEnemyStates.IDLE;
        if (enemy.GetStateOverride() is >= 0 and var state)
            return state;
        return enemy.Target is null ? LogicEnemyStates.WALK : LogicEnemyStates.MELEE_ATTACK;
    }

    protected virtual void UpdateActionState(Entity enemy, int state)
    {
        enemy.SetAnimationInt("State", state);
        switch (state)
        {
            case LogicEnemyStates.IDLE: UpdateStateIdle(enemy); break;
            case LogicEnemyStates.WALK: UpdateStateWalk(enemy); break;
            case LogicEnemyStates.MELEE_ATTACK: UpdateStateAttack(enemy); break;
            case LogicEnemyStates.CAST: UpdateStateCast(enemy); break;
        }
    }

    protected virtual void WalkUpdate(Entity enemy) => enemy.UpdateWalkVelocity();
    protected virtual void UpdateStateWalk(Entity enemy) => WalkUpdate(enemy);

    protected virtual void UpdateStateDead(Entity enemy)
    {
        var timer = enemy.GetBehaviourField(PROP_DEATH_TIMER);
        if (timer is null)
            enemy.SetBehaviourField(PROP_DEATH_TIMER, timer = new FrameTimer(DEATH_TIME));
        if (timer.RunToExpired())
            enemy.FaintRemove();
    }

    protected virtual void UpdateStateAttack(Entity enemy) { }
    protected virtual void UpdateStateCast(Entity enemy) { }
    protected virtual void UpdateStateIdle(Entity enemy) { }
}
