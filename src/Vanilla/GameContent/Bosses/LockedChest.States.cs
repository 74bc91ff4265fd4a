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

    private const float HOP_SPEED = 10;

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
    public abstract class ShakeState(int state, int animationState, float seconds) : TimedState(state, animationState, Ticks.FromSeconds(seconds))
    {
        public const int SUBSTATE_SHAKE = 0;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            SetShake(entity, true);
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            SetShake(entity, false);
        }
    }

    /// <summary>A state that begins with three merry hops.</summary>
    public abstract class HoppingState(int state) : EntityStateMachineState(state, ANIMATION_STATE_IDLE)
    {
        public const int SUBSTATE_HOP1 = 0;
        public const int SUBSTATE_HOP2 = 1;
        public const int SUBSTATE_HOP3 = 2;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            entity.PlaySound(VanillaSoundID.lockedChestGiggles);
            Hop(entity, HOP_SPEED);
        }

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateAI(machine, entity);
            var step = machine.GetSubState(entity);
            if (step > SUBSTATE_HOP3)
            {
                UpdateAfterHops(machine, entity, step);
            }
            else if (entity.IsOnGround)
            {
                if (step == SUBSTATE_HOP3)
                {
                    OnHopped(machine, entity);
                    return;
                }

                Hop(entity, HOP_SPEED);
                entity.PlaySound(VanillaSoundID.wood);
                machine.StartSubState(entity, step + 1);
            }
        }

        protected abstract void OnHopped(EntityStateMachine machine, Entity entity);
        protected virtual void UpdateAfterHops(EntityStateMachine machine, Entity entity, int step) { }
    }

    public class StunnedState() : EntityStateMachineState(STATE_STUNNED, ANIMATION_STATE_STUNNED)
    {
        private const float SECONDS = 5;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            machine.GetStateTimer(entity).ResetSeconds(SECONDS);
        }

        public override void OnUpdateLogic(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateLogic(machine, entity);
            if (machine.RunStateTimer(entity))
                machine.StartState(entity, STATE_IDLE);
        }
    }

    public class JumpState() : EntityStateMachineState(STATE_JUMP, ANIMATION_STATE_JUMP)
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_END = 1;

        private const int LAND_TIME = 5;

        public override int GetAnimationSubstate(int substate) => substate;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            StartJump(entity, JUMP_SECONDS, GetNextJumpTarget(entity));
        }

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateAI(machine, entity);
            var over = machine.RunSubStateTimer(entity);
            if (machine.GetSubState(entity) == SUBSTATE_START)
            {
                if (!entity.IsOnGround)
                    return;
                entity.PlaySound(VanillaSoundID.wood);
                machine.StartSubState(entity, SUBSTATE_END, LAND_TIME);
            }
            else if (over)
            {
                var state = GetNextJumpState(entity);
                SetNextJumpState(entity, STATE_IDLE);
                machine.StartState(entity, state);
            }
        }
    }

    public class DeathState() : TimedState(STATE_DEATH, SAME_ANIMATION, TWITCH_TIME)
    {
        public const int SUBSTATE_TWITCH = 0;
        public const int SUBSTATE_CALM = 1;
        public const int SUBSTATE_OPEN = 2;
        public const int SUBSTATE_CLOSE = 3;

        private const int TWITCH_TIME = 60;
        private const int CALM_TIME = 30;
        private const int OPEN_TIME = 45;
        private const int CLOSE_TIME = 15;

        protected override bool RunsWithoutAI => true;

        public override int GetAnimationState(int substate) => substate switch
        {
            SUBSTATE_TWITCH => ANIMATION_STATE_JUMP,
            SUBSTATE_CALM => ANIMATION_STATE_IDLE,
            _ => ANIMATION_STATE_OPEN_CHEST,
        };

        public override int GetAnimationSubstate(int substate) => substate == SUBSTATE_CLOSE ? 1 : 0;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            entity.PlaySound(VanillaSoundID.lockedChestOuch);
        }

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            if (step == SUBSTATE_TWITCH)
            {
                SetFlipX(entity, !IsFlipX(entity));
                if (entity.IsOnGround)
                    Hop(entity, HOP_SPEED);
            }

            if (!over)
                return;
            switch (step)
            {
                case SUBSTATE_TWITCH:
                    machine.StartSubState(entity, SUBSTATE_CALM, CALM_TIME);
                    break;
                case SUBSTATE_CALM:
                    entity.PlaySound(VanillaSoundID.lockedChestDeath);
                    machine.StartSubState(entity, SUBSTATE_OPEN, OPEN_TIME);
                    break;
                case SUBSTATE_OPEN:
                    machine.StartSubState(entity, SUBSTATE_CLOSE, CLOSE_TIME);
                    break;
                default:
                    End(entity);
                    break;
            }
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
