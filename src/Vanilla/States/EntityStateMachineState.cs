namespace Lumo.Vanilla.States;

/// <summary>One state of a machine. It serves all entities at once.</summary>
public class EntityStateMachineState(int state, int animationState = EntityStateMachineState.SAME_ANIMATION)
{
    /// <summary>Entering the state leaves the animation as it is.</summary>
    protected const int SAME_ANIMATION = -1;

    public int state = state;
    public int animationState = animationState;

    public virtual void OnEnter(EntityStateMachine machine, Entity entity) { }
    public virtual void OnUpdateAI(EntityStateMachine machine, Entity entity) { }
    public virtual void OnUpdateLogic(EntityStateMachine machine, Entity entity) { }
    public virtual void OnExit(EntityStateMachine machine, Entity entity) { }
    public virtual int GetAnimationState(int substate) => animationState;
    public virtual int GetAnimationSubstate(int substate) => 0;
}
