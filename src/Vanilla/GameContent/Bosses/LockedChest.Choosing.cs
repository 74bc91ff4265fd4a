/*
 * Picks the chest's next state and the spot it has to reach first. IdleState is the hub: when its
 * short timer runs out it takes a state from the pool of the current phase, skipping those whose
 * CanSwitch check fails, and hands it to SwitchState. SwitchState either starts the state on the
 * spot or goes through JumpTo, which stores a target and a follow-up state and then starts the
 * jump. A plain jump leads back to idle, which closes the loop.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

// What it does next, and where.
public partial class LockedChest
{
    private const int STAGE_COLUMN = 8;
    private const int STAGE_LANE = 2;

    /// <summary>
    /// Three jumps stand before each special move, so 12 of the 16 entries are jumps. Repeats are
    /// deliberate entries and carry the rhythm; removing them changes it.
    /// </summary>
    private static readonly int[] statePoolPhase1 =
    [
        STATE_JUMP, STATE_JUMP, STATE_JUMP, STATE_CHARGE,
        STATE_JUMP, STATE_JUMP, STATE_JUMP, STATE_SMASH,
        STATE_JUMP, STATE_JUMP, STATE_JUMP, STATE_LOCK,
        STATE_JUMP, STATE_JUMP, STATE_JUMP, STATE_CRUSHING_LOCK,
    ];

    /// <summary>
    /// Here STATE_CAMERA follows STATE_SPIT_TRASH with no jumps between them, unlike the other
    /// special moves.
    /// </summary>
    private static readonly int[] statePoolPhase2 =
    [
        STATE_JUMP, STATE_JUMP, STATE_JUMP, STATE_CHARGE,
        STATE_JUMP, STATE_JUMP, STATE_JUMP, STATE_SMASH,
        STATE_JUMP, STATE_JUMP, STATE_JUMP, STATE_CHARGE,
        STATE_JUMP, STATE_JUMP, STATE_JUMP, STATE_SPIT_TRASH, STATE_CAMERA,
        STATE_JUMP, STATE_JUMP, STATE_JUMP, STATE_SPIT_ZOMBIE_BLUEPRINTS,
        STATE_JUMP, STATE_JUMP, STATE_JUMP, STATE_PAY_TO_WIN,
    ];

    public class IdleState() : EntityStateMachineState(STATE_IDLE, ANIMATION_STATE_IDLE)
    {
        private const int TIME = 15;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            machine.GetStateTimer(entity).ResetTime(TIME);
        }

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateAI(machine, entity);
            // The order is a priority: running out of revivals beats a joke, and a joke beats the
            // pool. The timer is only run when neither applies, so a due joke does not wait for
            // the 15 to pass.
            if (GetRevivedTimes(entity) >= MAX_REVIVE_TIMES)
                SwitchState(entity, STATE_TIRED);
            else if (ShouldTriggerNextJoke(entity))
                TriggerNextJoke(entity);
            else if (machine.RunStateTimer(entity))
                StartNextState(machine, entity);
        }

        private static void StartNextState(EntityStateMachine machine, Entity entity)
        {
            var firstPhase = GetPhase(entity) == PHASE_1;
            // If no state can be taken, nothing is switched and the chest stays idle.
            if (machine.TryTakeNextState(
                    entity,
                    firstPhase ? statePoolPhase1 : statePoolPhase2,
                    state => firstPhase ? CanSwitchStatePhase1(entity, state) : CanSwitchStatePhase2(entity, state),
                    out var next))
                SwitchState(entity, next);
        }
    }

    /// <summary>
    /// States not listed, here the jump and the charge, need no target and always pass.
    /// </summary>
    public static bool CanSwitchStatePhase1(Entity chest, int state) => state switch
    {
        STATE_SMASH => FindHighJumpSmashTargetEntity(chest) is not null,
        STATE_LOCK => CanSwitchToLockState(chest),
        STATE_CRUSHING_LOCK => CanSwitchToCrushingLockState(chest),
        _ => true,
    };

    public static bool CanSwitchStatePhase2(Entity chest, int state) => state switch
    {
        STATE_SMASH => FindHighJumpSmashTargetEntity(chest) is not null,
        STATE_SPIT_TRASH => CanSwitchToSpitTrashState(chest),
        STATE_CAMERA => CanSwitchToCameraState(chest),
        STATE_PAY_TO_WIN => CanSwitchToPayToWinState(chest),
        _ => true,
    };

    public static bool CanSwitchToLockState(Entity chest) => GetBlueprintsToLock(chest.Level).Any();
    /// <summary>
    /// Needs both a cell to crush and a blueprint to demand for it, since CrushingLock uses one
    /// after the other.
    /// </summary>
    public static bool CanSwitchToCrushingLockState(Entity chest) =>
        FindCrushingLockTargetGridIndexes(chest).Any() && GetPossibleRequiredContraptionID(chest.Level).Any();
    public static bool CanSwitchToSpitTrashState(Entity chest) => HasAnyEnemy(chest);
    public static bool CanSwitchToCameraState(Entity chest) => cameraDetector.DetectExists(chest);
    public static bool CanSwitchToPayToWinState(Entity chest) => payToWinActionPool.Any(action => action.CanUse(chest));

    /// <summary>Some things it does only from its place on the stage.</summary>
    public static void SwitchState(Entity chest, int state)
    {
        switch (state)
        {
            case STATE_JUMP:
                // The follow-up is STATE_IDLE, so a plain jump ends in a new choice.
                JumpTo(chest, GetNewJumpTarget(chest), STATE_IDLE);
                break;
            case STATE_SPIT_TRASH or STATE_PAY_TO_WIN or STATE_BOMBARD or STATE_SUMMON_WITHER or STATE_GIANTIZE or STATE_FIREBREATH:
                // The wanted state travels along as the follow-up and begins only after the jump
                // to its place.
                JumpTo(chest, GetStateJumpTarget(chest, state), state);
                break;
            default:
                stateMachine.StartState(chest, state);
                break;
        }
    }

    public static Vector3 GetStateJumpTarget(Entity chest, int state) => state switch
    {
        STATE_PAY_TO_WIN or STATE_BOMBARD or STATE_SUMMON_WITHER or STATE_GIANTIZE or STATE_FIREBREATH =>
            chest.Level.GetEntityGridPosition(STAGE_COLUMN, STAGE_LANE),
        STATE_SPIT_TRASH or STATE_HYPERBEAM => chest.Level.GetEntityGridPosition(STAGE_COLUMN, FindRandomLaneWithEnemies(chest)),
        _ => GetNewJumpTarget(chest),
    };

    public static void JumpTo(Entity chest, Vector3 target, int state)
    {
        // Target and follow-up are stored first, so both are in place when STATE_JUMP is entered.
        SetNextJumpTarget(chest, target);
        SetNextJumpState(chest, state);
        stateMachine.StartState(chest, STATE_JUMP);
    }
}
