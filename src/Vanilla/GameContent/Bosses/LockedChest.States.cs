namespace Lumo.Vanilla.GameContent.Bosses;

public partial class LockedChest
{
    public const int STATE_IDLE = VanillaBossStates.IDLE;
    public const int STATE_STUNNED = VanillaBossStates.STUNNED;
    public const int STATE_DEATH = VanillaBossStates.DEATH;
    public const int STATE_JUMP = VanillaBossStates.PRIVATE_NUMBER;
    public const int STATE_CHARGE = VanillaBossStates.PRIVATE_NUMBER + 1;
    public const int STATE_SMASH = VanillaBossStates.PRIVATE_NUMBER + 2;
    public const int STATE_LOCK = VanillaBossStates.PRIVATE_NUMBER + 3;
    public const int STATE_CRUSHING_LOCK = VanillaBossStates.PRIVATE_NUMBER + 4;
    public const int STATE_SPIT_TRASH = VanillaBossStates.PRIVATE_NUMBER + 5;
    public const int STATE_COUGH = VanillaBossStates.PRIVATE_NUMBER + 6;
    public const int STATE_SPECIAL_ATTACK = VanillaBossStates.PRIVATE_NUMBER + 7;
    public const int STATE_RELEASE_SPECIAL_ATTACK = VanillaBossStates.PRIVATE_NUMBER + 8;
    public const int STATE_CAMERA = VanillaBossStates.PRIVATE_NUMBER + 9;
    public const int STATE_SPIT_ZOMBIE_BLUEPRINTS = VanillaBossStates.PRIVATE_NUMBER + 10;
    public const int STATE_PAY_TO_WIN = VanillaBossStates.PRIVATE_NUMBER + 11;
    public const int STATE_FIVE_SMASHES = VanillaBossStates.PRIVATE_NUMBER + 12;
    public const int STATE_HYPERBEAM = VanillaBossStates.PRIVATE_NUMBER + 13;
    public const int STATE_FOUR_SOULS = VanillaBossStates.PRIVATE_NUMBER + 14;
    public const int STATE_BOMBARD = VanillaBossStates.PRIVATE_NUMBER + 15;
    public const int STATE_SUMMON_WITHER = VanillaBossStates.PRIVATE_NUMBER + 17;
    public const int STATE_GIANTIZE = VanillaBossStates.PRIVATE_NUMBER + 18;
    public const int STATE_FIREBREATH = VanillaBossStates.PRIVATE_NUMBER + 19;
    public const int STATE_TIRED = VanillaBossStates.PRIVATE_NUMBER + 20;

    public const int ANIMATION_STATE_IDLE = 0;
    public const int ANIMATION_STATE_STUNNED = 2;
    public const int ANIMATION_STATE_DEATH = 3;
    public const int ANIMATION_STATE_JUMP = 10000;
    public const int ANIMATION_STATE_SMASH = 10001;
    public const int ANIMATION_STATE_OPEN_CHEST = 10002;

    public class LockedChestStateMachine : EntityStateMachine
    {
        public LockedChestStateMachine()
        {
            AddState(new IdleState());
            AddState(new JumpState());
            AddState(new ChargeState());
            AddState(new HighJumpState());
            AddState(new LockState());
            AddState(new CrushingLockState());
            AddState(new SpitTrashState());
            AddState(new CoughState());
            AddState(new SpecialAttackState());
            AddState(new ReleaseSpecialAttackState());
            AddState(new CameraState());
            AddState(new SpitZombieBlueprintState());
            AddState(new PayToWinState());
            AddState(new FiveSmashesState());
            AddState(new HyperbeamState());
            AddState(new FourSoulsState());
            AddState(new StunnedState());
            AddState(new DeathState());
            AddState(new BombardState());
            AddState(new SummonWitherState());
            AddState(new GiantizeState());
            AddState(new FireBreathState());
            AddState(new TiredState());
        }
    }

    /// <summary>A state that trembles first.</summary>
    public abstract class ShakeState(int state, int animationState, float seconds, StateStep[] steps) : SteppedState(state, animationState,
    [
        new(SUBSTATE_SHAKE)
        {
            Animation = ANIMATION_STATE_IDLE,
            Seconds = seconds,
            Start = static chest => SetShake(chest, true),
            Then = static chest =>
            {
                SetShake(chest, false);
                stateMachine.StartStep(chest, SUBSTATE_SHAKE + 1);
            },
        },
        .. steps,
    ])
    {
        public const int SUBSTATE_SHAKE = 0;

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            SetShake(entity, false);
        }
    }

    /// <summary>A state that begins with three merry hops.</summary>
    public abstract class HoppingState(int state, StateStep[] steps, Action<Entity>? then = null) : SteppedState(
        state, ANIMATION_STATE_IDLE,
    [
        new(SUBSTATE_HOP1) { Sound = VanillaSoundID.lockedChestGiggles, Start = Hop, Goal = IsOnGround },
        new(SUBSTATE_HOP2) { Sound = VanillaSoundID.wood, Start = Hop, Goal = IsOnGround },
        new(SUBSTATE_HOP3) { Sound = VanillaSoundID.wood, Start = Hop, Goal = IsOnGround, Then = then },
        .. steps,
    ])
    {
        public const int SUBSTATE_HOP1 = 0;
        public const int SUBSTATE_HOP2 = 1;
        public const int SUBSTATE_HOP3 = 2;
    }

    /// <summary>Whoever stuns it says for how long.</summary>
    public class StunnedState() : PlainState(STATE_STUNNED, ANIMATION_STATE_STUNNED, new(0) { Seconds = 5 })
    {
        protected override bool RunsWithoutAI => true;
    }

    public class JumpState() : SteppedState(STATE_JUMP, ANIMATION_STATE_JUMP,
    [
        new(SUBSTATE_START) { Start = static chest => StartJump(chest, JUMP_SECONDS, GetNextJumpTarget(chest)), Goal = IsOnGround },
        new(SUBSTATE_END)
        {
            Pose = 1,
            Time = 5,
            Sound = VanillaSoundID.wood,
            Then = static chest =>
            {
                var state = GetNextJumpState(chest);
                SetNextJumpState(chest, STATE_IDLE);
                stateMachine.StartState(chest, state);
            },
        },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_END = 1;
    }

    public class DeathState() : SteppedState(STATE_DEATH, SAME_ANIMATION,
    [
        new(SUBSTATE_TWITCH) { Animation = ANIMATION_STATE_JUMP, Time = 60, Sound = VanillaSoundID.lockedChestOuch, Update = Twitch },
        new(SUBSTATE_CALM) { Animation = ANIMATION_STATE_IDLE, Time = 30 },
        new(SUBSTATE_OPEN) { Animation = ANIMATION_STATE_OPEN_CHEST, Time = 45, Sound = VanillaSoundID.lockedChestDeath },
        new(SUBSTATE_CLOSE) { Animation = ANIMATION_STATE_OPEN_CHEST, Pose = 1, Time = 15, Then = End },
    ])
    {
        public const int SUBSTATE_TWITCH = 0;
        public const int SUBSTATE_CALM = 1;
        public const int SUBSTATE_OPEN = 2;
        public const int SUBSTATE_CLOSE = 3;

        protected override bool RunsWithoutAI => true;

        private static void Twitch(Entity chest)
        {
            SetFlipX(chest, !IsFlipX(chest));
            if (chest.IsOnGround)
                Hop(chest);
        }

        private static void End(Entity entity)
        {
            if (!entity.Level.IsFirstAdventure())
            {
                ReallyDestroy(entity);
                return;
            }

            var param = entity.GetSpawnParams();
            param.SetProperty(LogicEntityProps.VARIANT, GetRevivedTimes(entity) + 1);
            entity.Level.Produce(VanillaPickupID.lockedChestPickup, entity.Position, entity, param);
            entity.Remove();
        }
    }
}
