/*
 * Drives a state through numbered steps, with the step's number kept as the machine's substate of
 * each entity and not in this object, which all entities share. OnEnter begins step 0; after that
 * each tick comes in through OnUpdateAI or OnUpdateLogic, whichever RunsWithoutAI picks, and ends
 * in Run. Run advances the timer, updates the step and, once it is over, calls StartStep for the
 * next one, the step's own Then, or idleness.
 */
namespace Lumo.Vanilla.States;

/// <summary>A state that is a table of steps. After the last it is over, and idleness follows.</summary>
public class SteppedState : EntityStateMachineState
{
    private const int IDLE = 0;

    private readonly StateStep[] steps;

    public SteppedState(int state, int animationState, StateStep[] steps) : base(state, animationState)
    {
        // Numbers serve as indices into the table, so each must equal its place: 0, 1, 2 passes,
        // while 0, 2 throws because place 1 holds number 2.
        if (steps.Where(static (step, place) => step.Number != place).Any())
            throw new ArgumentException($"The steps of state {state} do not stand in their order.");
        this.steps = steps;
    }

    /// <summary>Whether it goes on while the entity cannot decide, and always at the same speed, as the dying do.</summary>
    protected virtual bool RunsWithoutAI => false;

    /// <summary>
    /// A substate outside the table, or a step without an animation of its own, falls back to that
    /// of the whole state.
    /// </summary>
    public override int GetAnimationState(int substate) => steps.ElementAtOrDefault(substate)?.Animation ?? animationState;
    public override int GetAnimationSubstate(int substate) => steps.ElementAtOrDefault(substate)?.Pose ?? 0;

    public override void OnEnter(EntityStateMachine machine, Entity entity)
    {
        base.OnEnter(machine, entity);
        Begin(machine, entity, steps[0]);
    }

    public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
    {
        base.OnUpdateAI(machine, entity);
        if (!RunsWithoutAI)
            Run(machine, entity);
    }

    public override void OnUpdateLogic(EntityStateMachine machine, Entity entity)
    {
        base.OnUpdateLogic(machine, entity);
        if (RunsWithoutAI)
            Run(machine, entity);
    }

    /// <summary>
    /// The number is stored before Begin, so a Start action that itself leads to another step has
    /// the last word.
    /// </summary>
    public void StartStep(EntityStateMachine machine, Entity entity, int number)
    {
        machine.StartSubState(entity, number);
        Begin(machine, entity, steps[number]);
    }

    protected virtual FrameTimer GetTimer(EntityStateMachine machine, Entity entity) => machine.GetSubStateTimer(entity);

    private void Run(EntityStateMachine machine, Entity entity)
    {
        var timer = GetTimer(machine, entity);
        timer.Run(RunsWithoutAI ? 1 : machine.GetSpeed(entity));
        var number = machine.GetSubState(entity);
        if (steps.ElementAtOrDefault(number) is not { } step)
            return;
        // A Goal, where there is one, decides alone and the timer is not asked.
        step.Update?.Invoke(entity);
        // What it did may have led elsewhere already.
        if (entity.State != state || machine.GetSubState(entity) != number)
            return;
        if (!(step.Goal?.Invoke(entity) ?? timer.Expired))
            return;
        // Then must itself lead on, since nothing here does so after it. Without it, in a table of
        // three, step 1 goes to 2, and step 2 to IDLE because 3 is not below 3.
        if (step.Then is { } then)
            then(entity);
        else if (number + 1 < steps.Length)
            StartStep(machine, entity, number + 1);
        else
            machine.StartState(entity, IDLE);
    }

    private void Begin(EntityStateMachine machine, Entity entity, StateStep step)
    {
        // A time of 0 leaves the timer as it stands, which suits steps that end by their Goal.
        if (step.Time > 0)
            GetTimer(machine, entity).ResetTime(step.Time);
        if (step.Sound is { } sound)
            entity.PlaySound(sound);
        step.Start?.Invoke(entity);
    }
}
