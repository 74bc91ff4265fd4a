/*
 * Decides what the dragon does next and brings it to where it can do it. The idle state waits for
 * a timer, takes a state from the pool of the current phase and hands it to SwitchState. That
 * starts the state at once or calls JumpTo, which stores a target and the state to follow;
 * JumpState reads both and starts the stored state after landing. Idling also watches the health,
 * and at half of it moves on to the second phase with a roar.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class RedDragon
{
    private const float PHASE_2_HEALTH = 0.5f;

    private static readonly Detector eatDetector = new RedDragonEatDetector();
    private static readonly int[] statePoolPhase1 = [STATE_SPIT, STATE_FLAP_WINGS, STATE_EAT, STATE_JUMP];
    private static readonly int[] statePoolPhase2 = [STATE_LARGE_FIREBALL, STATE_FLAP_WINGS, STATE_SPIT_UP, STATE_FLY, STATE_JUMP];

    public class IdleState() : EntityStateMachineState(STATE_IDLE, ANIMATION_STATE_IDLE)
    {
        private const int PHASE_1_TIME = 90;
        private const int PHASE_2_TIME = 60;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            machine.GetStateTimer(entity).ResetTime(GetPhase(entity) == PHASE_1 ? PHASE_1_TIME : PHASE_2_TIME);
            // Entering idle lifts invincibility, whatever set it before.
            SetInvincible(entity, false);
        }

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateAI(machine, entity);
            UpdateStateSwitch(machine, entity);
        }

        public override void OnUpdateLogic(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateLogic(machine, entity);
            CheckDeath(entity);
        }

        private static void UpdateStateSwitch(EntityStateMachine machine, Entity entity)
        {
            var firstPhase = GetPhase(entity) == PHASE_1;
            // Asked before the timer, so the change of phase does not wait for the idle time to
            // run out. With a maximum of 1000, a health of 500 is already low enough.
            if (firstPhase && entity.Health <= entity.GetMaxHealth() * PHASE_2_HEALTH)
            {
                SetPhase(entity, PHASE_2);
                // The second pool has no STATE_EAT, but its fire still takes its variant from
                // these flags, so the meals of the first phase are forgotten here.
                SetEatenFlags(entity, 0);
                machine.StartState(entity, STATE_ROAR);
                return;
            }

            if (!machine.RunStateTimer(entity))
                return;
            // If nothing in the pool passes the filter, no state is started and the dragon stays
            // idle.
            if (machine.TryTakeNextState(
                    entity,
                    firstPhase ? statePoolPhase1 : statePoolPhase2,
                    state => firstPhase ? CanSwitchStatePhase1(entity, state) : CanSwitchStatePhase2(entity, state),
                    out var next))
                SwitchState(entity, next);
        }
    }

    /// <summary>
    /// Spitting and flapping need a target somewhere in the level. With none, STATE_EAT and
    /// STATE_JUMP still pass, so the first pool is not left without a choice.
    /// </summary>
    public static bool CanSwitchStatePhase1(Entity entity, int state) => state is not (STATE_SPIT or STATE_FLAP_WINGS) || HasTargets(entity);
    /// <summary>
    /// With no target, STATE_SPIT_UP and STATE_JUMP are what remains of the second pool.
    /// </summary>
    public static bool CanSwitchStatePhase2(Entity entity, int state) =>
        state is not (STATE_FLAP_WINGS or STATE_LARGE_FIREBALL or STATE_FLY) || HasTargets(entity);

    /// <summary>Jumps to where it wants to be first, if it is not there.</summary>
    public static void SwitchState(Entity entity, int state)
    {
        switch (state)
        {
            case STATE_SPIT or STATE_FLAP_WINGS or STATE_LARGE_FIREBALL:
                // These attacks want an enemy in the dragon's own lane. If there is none, it jumps
                // to a lane that has one and attacks after landing.
                if (HasEnemiesInTheLane(entity))
                    stateMachine.StartState(entity, state);
                else
                    JumpTo(entity, FindEnemyJumpTargetPosition(entity), state);
                break;
            case STATE_JUMP:
                // Picked from a pool, a jump is a move for its own sake: to another lane, and then
                // back to idle.
                JumpTo(entity, FindRandomJumpTargetPosition(entity), STATE_IDLE);
                break;
            case STATE_EAT:
                // With nothing to eat it breathes fire instead, also from the middle. The detector
                // is asked before any jump, from where the dragon stands now.
                StartInMiddle(entity, HasEatableTargets(entity) ? STATE_EAT : STATE_FIRE_BREATH);
                break;
            case STATE_SPIT_UP:
                StartInMiddle(entity, state);
                break;
            case STATE_FLY:
                stateMachine.StartState(entity, state);
                break;
        }
    }

    private static void StartInMiddle(Entity entity, int state)
    {
        var middle = GetMiddleLane(entity);
        if (entity.GetLane() == middle)
            stateMachine.StartState(entity, state);
        else
            JumpTo(entity, GetJumpBorderPositionByLane(entity, middle), state);
    }

    public static void JumpTo(Entity entity, Vector3 target, int state)
    {
        // Both fields have to be set before the state starts, since the jump steers by the target
        // and ends with the stored state.
        SetJumpFinishState(entity, state);
        SetJumpTarget(entity, target);
        stateMachine.StartState(entity, STATE_JUMP);
    }

    private static bool IsTarget(Entity dragon, Entity target) => target.IsVulnerableEntity() && target.IsHostile(dragon);
    private static bool HasTargets(Entity entity) => entity.Level.EntityExists(target => IsTarget(entity, target));

    public static bool HasEatableTargets(Entity entity) => eatDetector.DetectEntityCount(entity) > 0;
    public static bool HasEnemiesInTheLane(Entity entity) =>
        entity.Level.EntityExists(target => IsTarget(entity, target) && target.GetLane() == entity.GetLane());
    /// <summary>
    /// Each lane is listed once however crowded it is: enemies in lanes 0, 0, 0 and 3 give 0 and 3,
    /// with equal chances in the draw below.
    /// </summary>
    public static int[] FindLanesWithEnemies(Entity boss) =>
        [.. boss.Level.FindEntities(target => IsTarget(boss, target)).Select(static target => target.GetLane()).Distinct()];
    /// <summary>
    /// With no enemies the list is empty and the dragon's own lane is the answer, so nothing is
    /// drawn from an empty array.
    /// </summary>
    public static int FindRandomLaneWithEnemy(Entity boss) =>
        FindLanesWithEnemies(boss) is { Length: > 0 } lanes ? lanes.Random(boss.RNG) : boss.GetLane();
    public static Vector3 FindEnemyJumpTargetPosition(Entity boss) => GetJumpBorderPositionByLane(boss, FindRandomLaneWithEnemy(boss));

    public static Vector3 FindRandomJumpTargetPosition(Entity boss)
    {
        var own = boss.GetLane();
        // Draws from one lane fewer than there are and skips its own. With five lanes and the
        // dragon in lane 2, a draw of 1 stays 1, while 2 becomes 3 and 3 becomes 4.
        var lane = boss.RNG.Next(0, boss.Level.GetMaxLaneCount() - 1);
        return GetJumpBorderPositionByLane(boss, lane >= own ? lane + 1 : lane);
    }

    /// <summary>
    /// The fall has no fixed length and ends on the ground. Its update eases the dragon towards the
    /// target but keeps the current height, which is left to velocity and gravity.
    /// </summary>
    public class JumpState() : LivingState(STATE_JUMP, ANIMATION_STATE_JUMP,
    [
        new(SUBSTATE_START) { Seconds = 1 / 6f },
        new(SUBSTATE_FALL)
        {
            Pose = 1,
            Start = Jump,
            Update = static dragon => dragon.Position = Damp(dragon.Position, GetJumpTarget(dragon) with { Y = dragon.Position.Y }),
            Goal = IsOnGround,
        },
        new(SUBSTATE_END) { Pose = 2, Seconds = 0.5f, Sound = VanillaSoundID.thump, Start = Land, Then = Finish },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_FALL = 1;
        public const int SUBSTATE_END = 2;

        private const float jumpFlyingSeconds = 0.5f;

        // Gravity times half the flying time is the speed that gravity uses up at the top of the
        // arc. With gravity 1 and 16 ticks it is 8: 8 ticks up, 8 ticks down to the same height.
        private static void Jump(Entity entity) =>
            entity.Velocity = entity.Velocity with { Y = entity.GetGravity() * Ticks.FromSeconds(jumpFlyingSeconds) * 0.5f };

        private static void Land(Entity entity)
        {
            LandCrush(entity);
            entity.Level.ShakeScreen(5, 0, 15);
        }

        private static void Finish(Entity entity)
        {
            var state = GetJumpFinishState(entity);
            // Cleared before the next state starts, so a stored state is used for one jump only. A
            // negative value leads to idle.
            SetJumpFinishState(entity, NO_STATE);
            stateMachine.StartState(entity, state < 0 ? STATE_IDLE : state);
        }
    }
}
