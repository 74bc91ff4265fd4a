namespace Lumo.Vanilla.States;

/// <summary>A state that goes step by step, each with its time.</summary>
public abstract class TimedState(int state, int animationState, int time) : EntityStateMachineState(state, animationState)
{
    /// <summary>Whether it goes on while the entity cannot decide, as the dying do.</summary>
    protected virtual bool RunsWithoutAI => false;

    public override void OnEnter(EntityStateMachine machine, Entity entity)
    {
        base.OnEnter(machine, entity);
        machine.GetSubStateTimer(entity).ResetTime(time);
    }

    public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
    {
        base.OnUpdateAI(machine, entity);
        if (!RunsWithoutAI)
            RunStep(machine, entity);
    }

    public override void OnUpdateLogic(EntityStateMachine machine, Entity entity)
    {
        base.OnUpdateLogic(machine, entity);
        if (RunsWithoutAI)
            RunStep(machine, entity);
    }

    /// <summary>One tick of a step; in its last tick its time is over.</summary>
    protected abstract void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over);

    private void RunStep(EntityStateMachine machine, Entity entity)
    {
        var over = machine.RunSubStateTimer(entity);
        UpdateStep(machine, entity, machine.GetSubState(entity), over);
    }
}
