namespace Lumo.Vanilla.States;

/// <summary>A state that is one step, on the timer of the state itself.</summary>
public class PlainState(int state, int animationState, StateStep step) : SteppedState(state, animationState, [step])
{
    protected override FrameTimer GetTimer(EntityStateMachine machine, Entity entity) => machine.GetStateTimer(entity);
}
