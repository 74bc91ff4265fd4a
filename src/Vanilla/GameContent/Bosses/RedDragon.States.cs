/*
 * Defines the dragon's state numbers, registers its states, and holds the appearing, stunned and
 * roaring ones. A state is mostly a table of steps: Start runs when a step begins, Update while it
 * lasts, and Seconds or Goal decides when it ends. Then names where to go next; without it the
 * steps go on in table order. The entrance flies past, glides back, lands and hands over to the
 * roar, which ends in idle. Helpers at the bottom are shared with the flight, and the timers and
 * the current step are reached through the one shared state machine.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class RedDragon
{
    public const int STATE_IDLE = VanillaBossStates.IDLE;
    public const int STATE_APPEAR = VanillaBossStates.APPEAR;
    public const int STATE_STUNNED = VanillaBossStates.STUNNED;
    public const int STATE_DEATH = VanillaBossStates.DEATH;
    /// <summary>
    /// The dragon's own states count up from PRIVATE_NUMBER to stay apart from the common boss
    /// states. Offsets must remain unique, since StartState finds a state by its number.
    /// </summary>
    public const int STATE_SPIT = VanillaBossStates.PRIVATE_NUMBER;
    public const int STATE_JUMP = VanillaBossStates.PRIVATE_NUMBER + 1;
    public const int STATE_FLAP_WINGS = VanillaBossStates.PRIVATE_NUMBER + 2;
    public const int STATE_EAT = VanillaBossStates.PRIVATE_NUMBER + 3;
    public const int STATE_FIRE_BREATH = VanillaBossStates.PRIVATE_NUMBER + 4;
    public const int STATE_LARGE_FIREBALL = VanillaBossStates.PRIVATE_NUMBER + 5;
    public const int STATE_ROAR = VanillaBossStates.PRIVATE_NUMBER + 6;
    public const int STATE_SPIT_UP = VanillaBossStates.PRIVATE_NUMBER + 7;
    public const int STATE_FLY = VanillaBossStates.PRIVATE_NUMBER + 8;
    public const int STATE_TAIL_SWIPE = VanillaBossStates.PRIVATE_NUMBER + 9;
    public const int STATE_DEATH_ROAR = VanillaBossStates.PRIVATE_NUMBER + 10;
    public const int STATE_DEATH_FLY = VanillaBossStates.PRIVATE_NUMBER + 11;

    public const int ANIMATION_STATE_IDLE = 0;
    public const int ANIMATION_STATE_APPEAR = 1;
    public const int ANIMATION_STATE_STUNNED = 2;
    public const int ANIMATION_STATE_DEATH = 3;
    /// <summary>
    /// A separate numbering from the states: flying is offset 8 there but 10005 here, so one can't
    /// be computed from the other. Some states borrow an animation, as the roar does with the spit
    /// and the entrance with the flight.
    /// </summary>
    public const int ANIMATION_STATE_SPIT = 10000;
    public const int ANIMATION_STATE_JUMP = 10001;
    public const int ANIMATION_STATE_FLAP_WINGS = 10002;
    public const int ANIMATION_STATE_EAT = 10003;
    public const int ANIMATION_STATE_SPIT_UP = 10004;
    public const int ANIMATION_STATE_FLY = 10005;
    public const int ANIMATION_STATE_TAIL_SWIPE = 10006;
    public const int ANIMATION_STATE_DEATH_FLY = 10007;

    private const float DAMPING = 0.2f;
    private const float HALF_TURN = 180;
    private const int WING_INTERVAL = 15;
    private const int COLLAPSE_TIME = 25;

    public class RedDragonStateMachine : EntityStateMachine
    {
        /// <summary>
        /// A new state has to be added here as well as given a number, or StartState has nothing to
        /// start.
        /// </summary>
        public RedDragonStateMachine()
        {
            AddState(new IdleState());
            AddState(new AppearState());
            AddState(new StunnedState());
            AddState(new DeathState());
            AddState(new DeathRoarState());
            AddState(new DeathFlyState());
            AddState(new JumpState());
            AddState(new SpitState());
            AddState(new FlapWingsState());
            AddState(new EatState());
            AddState(new FireBreathState());
            AddState(new RoarState());
            AddState(new LargeFireballState());
            AddState(new SpitUpState());
            AddState(new FlyState());
            AddState(new TailSwipeState());
        }
    }

    /// <summary>A state that ends when the dragon dies.</summary>
    public abstract class LivingState(int state, int animationState, StateStep[] steps) : SteppedState(state, animationState, steps)
    {
        /// <summary>
        /// Death is checked after the step has run, so it has the last word even when that step has
        /// just started another state.
        /// </summary>
        public override void OnUpdateLogic(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateLogic(machine, entity);
            CheckDeath(entity);
        }
    }

    /// <summary>
    /// Leaves out the death check of LivingState, which would otherwise keep firing on a dragon
    /// that is already dying, and asks to run without AI so the sequence can reach its end.
    /// </summary>
    public abstract class DyingState(int state, int animationState, StateStep[] steps) : SteppedState(state, animationState, steps)
    {
        protected override bool RunsWithoutAI => true;
    }

    // The flying animation has a take-off in front.
    public class AppearState() : LivingState(STATE_APPEAR, ANIMATION_STATE_FLY,
    [
        new(SUBSTATE_FLY) { Pose = 1, Seconds = 2, Start = ComeFromBehind, Update = FlyPast },
        new(SUBSTATE_GLIDE)
        {
            Pose = 2,
            Sound = VanillaSoundID.dragonGrowl,
            Start = static dragon => SetRotation(dragon, 0),
            Update = static dragon => dragon.Velocity = GetGlideVelocity(dragon),
            Goal = IsOnGround,
        },
        new(SUBSTATE_LAND)
        {
            Pose = 3,
            Seconds = 1,
            Sound = VanillaSoundID.thump,
            Start = static dragon => dragon.Level.ShakeScreen(20, 0, 30),
            Update = SettleDown,
            Then = static dragon =>
            {
                // The order matters: StartStep works on the current state, so the roar has to be
                // started first. It then skips the roar's normal first step for the one meant for
                // the entrance.
                stateMachine.StartState(dragon, STATE_ROAR);
                stateMachine.StartStep(dragon, RoarState.SUBSTATE_APPEAR_START);
            },
        },
    ])
    {
        public const int SUBSTATE_FLY = 0;
        public const int SUBSTATE_GLIDE = 1;
        public const int SUBSTATE_LAND = 2;

        // Runs also when death cuts the entrance short, so the dragon never leaves it weightless
        // or turned around.
        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            SetRotation(entity, 0);
            SetGravityMultiplier(entity, 1);
        }

        // The body is turned by half a turn because the dragon travels against its facing. With
        // gravity at 0 it keeps its height during the pass; the glide brings it down afterwards.
        private static void ComeFromBehind(Entity entity)
        {
            SetRotation(entity, HALF_TURN);
            entity.Position = new Vector3(APPEAR_START_X, APPEAR_START_Y, entity.Level.GetEntityLaneZ(GetMiddleLane(entity)));
            SetGravityMultiplier(entity, 0);
            SetInvincible(entity, true);
        }

        // Velocity is set anew on each update, which keeps the speed constant at 50 whatever else
        // has slowed the dragon.
        private static void FlyPast(Entity entity)
        {
            entity.Velocity = entity.GetFacingDirection() * -FLY_SPEED;
            BeatWings(entity);
        }
    }

    /// <summary>Whoever stuns it says for how long it lies.</summary>
    public class StunnedState() : LivingState(STATE_STUNNED, ANIMATION_STATE_STUNNED,
    [
        new(SUBSTATE_START) { Seconds = 2, Update = Collapse },
        new(SUBSTATE_END) { Pose = 1, Seconds = 2 },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_END = 1;
    }

    /// <summary>
    /// The table order is not the order of play. A normal roar goes 0, 1, 2; after the entrance it
    /// goes 3, 1, 2. The end step therefore needs its own Then, or it would run on into the
    /// entrance step.
    /// </summary>
    public class RoarState() : LivingState(STATE_ROAR, ANIMATION_STATE_SPIT,
    [
        new(SUBSTATE_START) { Seconds = 1 },
        new(SUBSTATE_ROAR) { Pose = 1, Seconds = ROAR_SECONDS, Start = Roar },
        new(SUBSTATE_END) { Pose = 2, Seconds = 0.5f, Then = static dragon => stateMachine.StartState(dragon, STATE_IDLE) },
        new(SUBSTATE_APPEAR_START) { Pose = 3, Seconds = 1, Then = static dragon => stateMachine.StartStep(dragon, SUBSTATE_ROAR) },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_ROAR = 1;
        public const int SUBSTATE_END = 2;
        public const int SUBSTATE_APPEAR_START = 3;
    }

    /// <summary>
    /// Call on each update. The interval is counted on the step's timer, giving one sound per 15
    /// frames of the current step.
    /// </summary>
    private static void BeatWings(Entity entity)
    {
        if (stateMachine.GetSubStateTimer(entity).PassedInterval(WING_INTERVAL))
            entity.PlaySound(VanillaSoundID.dragonWings);
    }

    /// <summary>
    /// The frame is counted from the timer's maximum, so the thump stays 25 frames into the step
    /// even when the stun is made longer or shorter.
    /// </summary>
    private static void Collapse(Entity entity)
    {
        if (!stateMachine.GetSubStateTimer(entity).PassedFrameFromMax(COLLAPSE_TIME))
            return;
        entity.PlaySound(VanillaSoundID.thump);
        entity.Level.ShakeScreen(10, 0, 15);
    }

    /// <summary>
    /// Eases X alone to the border while height and lane stay, and lets the remaining speed die
    /// out. LandCrush is called on each update of the landing step, not just at touchdown.
    /// </summary>
    private static void SettleDown(Entity entity)
    {
        entity.Position = Damp(entity.Position, entity.Position with { X = GetJumpBorderX(entity) });
        entity.Velocity = Damp(entity.Velocity, Vector3.Zero);
        LandCrush(entity);
    }
}
