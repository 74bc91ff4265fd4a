namespace Lumo.Vanilla.States;

/// <summary>
/// The phases of a complicated entity, such as a boss. The machine belongs to the behaviour; where an entity stands in it is kept on
/// the entity. States reset and run the timers themselves; entering a state finds both expired.
/// </summary>
public class EntityStateMachine
{
    private const string PROP_REGION = "state_machine";

    [EntityPropertyRegistry(PROP_REGION)]
    private static readonly VanillaEntityPropertyMeta<int> PROP_SUBSTATE = new("SubState");
    [EntityPropertyRegistry(PROP_REGION)]
    private static readonly VanillaEntityPropertyMeta<int> PROP_PREVIOUS_STATE = new("PreviousState");
    [EntityPropertyRegistry(PROP_REGION)]
    private static readonly VanillaEntityPropertyMeta<int> PROP_NEXT_STATE_INDEX = new("next_state_index");
    [EntityPropertyRegistry(PROP_REGION)]
    private static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_TIMER = new("StateTimer");
    [EntityPropertyRegistry(PROP_REGION)]
    private static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_SUBSTATE_TIMER = new("SubStateTimer");

    private readonly List<EntityStateMachineState> states = [];

    public void AddState(EntityStateMachineState state) => states.Add(state);

    // Asked several times a tick, so without a closure.
    public EntityStateMachineState? GetState(int state)
    {
        foreach (var candidate in states)
        {
            if (candidate.state == state)
                return candidate;
        }

        return null;
    }

    public void Init(Entity entity) => EnterState(entity, entity.State);

    public void StartState(Entity entity, int state)
    {
        ExitState(entity, entity.State);
        EnterState(entity, state);
    }

    public void EnterState(Entity entity, int number)
    {
        if (GetState(number) is not { } state)
            return;
        SetSubState(entity, 0);
        entity.State = number;
        GetSubStateTimer(entity).Stop();
        GetStateTimer(entity).Stop();
        entity.SetAnimationInt("State", number);
        UpdateAnimation(entity, state);
        state.OnEnter(this, entity);
        OnEnterState(entity, number);
    }

    public void ExitState(Entity entity, int number)
    {
        if (GetState(number) is not { } state)
            return;
        state.OnExit(this, entity);
        OnExitState(entity, number);
    }

    public void UpdateAI(Entity entity) => GetState(entity.State)?.OnUpdateAI(this, entity);
    public void UpdateLogic(Entity entity) => GetState(entity.State)?.OnUpdateLogic(this, entity);

    public int GetStateNumber(Entity entity) => entity.State;
    public int GetSubState(Entity entity) => entity.GetProperty(PROP_SUBSTATE);
    public void SetSubState(Entity entity, int value) => entity.SetProperty(PROP_SUBSTATE, value);
    /// <summary>Goes on within the state; the model follows.</summary>
    public void StartSubState(Entity entity, int value)
    {
        SetSubState(entity, value);
        UpdateSubstateAnimation(entity);
    }

    /// <summary>The same, with so many ticks until the next step.</summary>
    public void StartSubState(Entity entity, int value, int time)
    {
        GetSubStateTimer(entity).ResetTime(time);
        StartSubState(entity, value);
    }

    /// <summary>Goes on with that step of the state's table, its time and all that belongs to it.</summary>
    public void StartStep(Entity entity, int number) => (GetState(entity.State) as SteppedState)?.StartStep(this, entity, number);

    public int GetPreviousState(Entity entity) => entity.GetProperty(PROP_PREVIOUS_STATE);
    public void SetPreviousState(Entity entity, int value) => entity.SetProperty(PROP_PREVIOUS_STATE, value);
    public int GetNextStateIndex(Entity entity) => entity.GetProperty(PROP_NEXT_STATE_INDEX);
    public void SetNextStateIndex(Entity entity, int value) => entity.SetProperty(PROP_NEXT_STATE_INDEX, value);
    public FrameTimer GetStateTimer(Entity entity) => GetTimer(entity, PROP_STATE_TIMER);
    public FrameTimer GetSubStateTimer(Entity entity) => GetTimer(entity, PROP_SUBSTATE_TIMER);

    /// <summary>Runs the timer at the machine's speed and tells whether the state is over.</summary>
    public bool RunStateTimer(Entity entity) => GetStateTimer(entity).RunToExpired(GetSpeed(entity));
    public bool RunSubStateTimer(Entity entity) => GetSubStateTimer(entity).RunToExpired(GetSpeed(entity));

    /// <summary>Starts the state that follows the one that was chosen last.</summary>
    public void StartNextState(Entity entity, Func<Entity, int, int> choose)
    {
        var state = choose(entity, GetPreviousState(entity));
        StartState(entity, state);
        SetPreviousState(entity, state);
    }

    /// <summary>Chooses the next state of a round that is possible now. When none is, the present one lasts as long again.</summary>
    public bool TryTakeNextState(Entity entity, int[] round, Func<int, bool> isPossible, out int state)
    {
        var index = EntityStateMachineHelper.FindNextStateIndex(round, GetNextStateIndex(entity), isPossible);
        state = index < 0 ? 0 : round[index];
        if (index < 0)
            GetStateTimer(entity).Reset();
        else
            SetNextStateIndex(entity, index + 1);
        return index >= 0;
    }

    public int GetAnimationState(int state, int substate) => GetState(state)?.GetAnimationState(substate) ?? 0;

    public void UpdateSubstateAnimation(Entity entity)
    {
        if (GetState(entity.State) is { } state)
            UpdateAnimation(entity, state);
        else
            entity.SetAnimationInt("SubState", GetSubState(entity));
    }

    protected virtual void OnEnterState(Entity entity, int state) { }
    protected virtual void OnExitState(Entity entity, int state) { }
    /// <summary>How fast the states run their timers.</summary>
    public virtual float GetSpeed(Entity entity) => 1;

    private void UpdateAnimation(Entity entity, EntityStateMachineState state)
    {
        var substate = GetSubState(entity);
        entity.SetAnimationInt("SubState", substate);
        if (state.GetAnimationState(substate) is >= 0 and var animation)
            entity.SetAnimationInt("AnimationState", animation);
        entity.SetAnimationInt("AnimationSubstate", state.GetAnimationSubstate(substate));
    }

    private static FrameTimer GetTimer(Entity entity, PropertyMeta<FrameTimer> key)
    {
        if (entity.GetProperty(key) is { } timer)
            return timer;
        timer = new FrameTimer();
        entity.SetProperty(key, timer);
        return timer;
    }
}
