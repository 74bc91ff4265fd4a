namespace Lumo.Vanilla.GameContent.Bosses;

public partial class Daziz
{
    public const int STATE_IDLE = VanillaBossStates.IDLE;
    public const int STATE_APPEAR = VanillaBossStates.APPEAR;
    public const int STATE_FAINT = VanillaBossStates.DEATH;
    public const int STATE_DANMAKU = VanillaBossStates.PRIVATE_NUMBER;
    public const int STATE_HAMMER = VanillaBossStates.PRIVATE_NUMBER + 1;
    public const int STATE_GAP_BOMB = VanillaBossStates.PRIVATE_NUMBER + 2;
    public const int STATE_CAMERA = VanillaBossStates.PRIVATE_NUMBER + 3;
    public const int STATE_BACKFLIP = VanillaBossStates.PRIVATE_NUMBER + 4;
    public const int STATE_FRONTFLIP = VanillaBossStates.PRIVATE_NUMBER + 5;
    public const int STATE_FABRIC = VanillaBossStates.PRIVATE_NUMBER + 6;

    public const int ANIMATION_STATE_IDLE = 0;
    public const int ANIMATION_STATE_APPEAR = 1;
    public const int ANIMATION_STATE_DANMAKU = 2;
    public const int ANIMATION_STATE_FAINT = 3;
    public const int ANIMATION_STATE_HAMMER = 4;
    public const int ANIMATION_STATE_GAP_BOMB = 5;
    public const int ANIMATION_STATE_CAMERA = 6;
    public const int ANIMATION_STATE_BACKFLIP = 7;
    public const int ANIMATION_STATE_FRONTFLIP = 8;
    public const int ANIMATION_STATE_FABRIC = 9;

    private const int LANDED_TIME = 17;

    public class DazizStateMachine : EntityStateMachine
    {
        public DazizStateMachine()
        {
            AddState(new AppearState());
            AddState(new IdleState());
            AddState(new FlipState(STATE_BACKFLIP, ANIMATION_STATE_BACKFLIP, -1));
            AddState(new FlipState(STATE_FRONTFLIP, ANIMATION_STATE_FRONTFLIP, 1));
            AddState(new DanmakuState());
            AddState(new HammerState());
            AddState(new GapBombState());
            AddState(new CameraState());
            AddState(new FabricState());
            AddState(new EntityStateMachineState(STATE_FAINT, ANIMATION_STATE_FAINT));
        }
    }

    public class AppearState() : TimedState(STATE_APPEAR, ANIMATION_STATE_APPEAR, TIME)
    {
        private const int TIME = 30;

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            if (over)
                machine.StartState(entity, STATE_IDLE);
        }
    }

    public class IdleState() : EntityStateMachineState(STATE_IDLE, ANIMATION_STATE_IDLE)
    {
        private const int TIME = 90;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            machine.GetStateTimer(entity).ResetTime(TIME);
        }

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateAI(machine, entity);
            AlignToLane(entity);
            if (!machine.RunStateTimer(entity))
                return;
            var state = GetNextState(entity, machine.GetPreviousState(entity));
            machine.StartState(entity, state);
            machine.SetPreviousState(entity, state);
        }

        private static void AlignToLane(Entity entity)
        {
            var level = entity.Level;
            var z = level.GetEntityLaneZ(Math.Clamp(entity.GetLane(), 0, level.GetMaxLaneCount() - 1));
            if (entity.IsOnGround && MathF.Abs(z - entity.Position.Z) > ADJUST_Z_THRESOLD)
                entity.Position = entity.Position with { Z = (entity.Position.Z + z) / 2 };
        }
    }

    public class FlipState(int state, int animationState, float direction) : EntityStateMachineState(state, animationState)
    {
        public const int SUBSTATE_JUMP = 0;
        public const int SUBSTATE_LANDED = 1;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            Flip(entity, direction);
        }

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateAI(machine, entity);
            var over = machine.RunSubStateTimer(entity);
            if (machine.GetSubState(entity) == SUBSTATE_JUMP)
            {
                if (entity.IsOnGround)
                    machine.StartSubState(entity, SUBSTATE_LANDED, LANDED_TIME);
            }
            else if (over)
            {
                machine.StartState(entity, STATE_IDLE);
            }
        }
    }

    public class FabricState() : TimedState(STATE_FABRIC, ANIMATION_STATE_FABRIC, FABRIC_TIME)
    {
        public const int SUBSTATE_FABRICED = 0;
        public const int SUBSTATE_OFF = 1;

        private const int FABRIC_TIME = 30;
        private const int OFF_TIME = 10;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            if (!entity.HasBuff<DazizFabricBuff>())
                entity.AddBuff<DazizFabricBuff>();
            entity.Velocity = Vector3.Zero;
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            entity.RemoveBuffs<DazizFabricBuff>();
            entity.Velocity = Vector3.Zero;
        }

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            if (!over)
                return;
            if (step == SUBSTATE_FABRICED)
                machine.StartSubState(entity, SUBSTATE_OFF, OFF_TIME);
            else
                machine.StartState(entity, CanBackflip(entity) ? STATE_BACKFLIP : STATE_IDLE);
        }
    }
}
