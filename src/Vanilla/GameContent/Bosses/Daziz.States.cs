/*
 * Defines the boss's states and the machine that holds them. Idle is the hub: when its time ends
 * it asks GetNextState what to do. The two flips share one class, and fabric leads to a backflip
 * or back to idle. While the fabric state lasts, BossResistance_Daziz refuses damage, so its
 * length is also the length of her protection.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class Daziz
{
    /// <summary>
    /// State ids come from VanillaBossStates, and the faint uses the common DEATH id.
    /// </summary>
    public const int STATE_IDLE = VanillaBossStates.IDLE;
    public const int STATE_APPEAR = VanillaBossStates.APPEAR;
    public const int STATE_FAINT = VanillaBossStates.DEATH;
    public const int STATE_DANMAKU = VanillaBossStates.DAZIZ_DANMAKU;
    public const int STATE_HAMMER = VanillaBossStates.DAZIZ_HAMMER;
    public const int STATE_GAP_BOMB = VanillaBossStates.DAZIZ_GAP_BOMB;
    public const int STATE_CAMERA = VanillaBossStates.DAZIZ_CAMERA;
    public const int STATE_BACKFLIP = VanillaBossStates.DAZIZ_BACKFLIP;
    public const int STATE_FRONTFLIP = VanillaBossStates.DAZIZ_FRONTFLIP;
    public const int STATE_FABRIC = VanillaBossStates.DAZIZ_FABRIC;

    /// <summary>
    /// Numbered apart from the state ids; each state is given one of both, and swapping them would
    /// still compile, as both are int.
    /// </summary>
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

    /// <summary>
    /// Shared by the landing steps of the flips, the gap bomb and the camera.
    /// </summary>
    private const int LANDED_TIME = 17;

    public class DazizStateMachine : EntityStateMachine
    {
        /// <summary>
        /// Every STATE constant above has one entry here; a new state must be added too before it
        /// can be started.
        /// </summary>
        public DazizStateMachine()
        {
            AddState(new AppearState());
            AddState(new IdleState());
            // One class under two ids: -1 flips away from her facing, 1 towards it.
            AddState(new FlipState(STATE_BACKFLIP, ANIMATION_STATE_BACKFLIP, -1));
            AddState(new FlipState(STATE_FRONTFLIP, ANIMATION_STATE_FRONTFLIP, 1));
            AddState(new DanmakuState());
            AddState(new HammerState());
            AddState(new GapBombState());
            AddState(new CameraState());
            AddState(new FabricState());
            // Has no steps or callbacks here, so nothing in it leads on to another state.
            AddState(new EntityStateMachineState(STATE_FAINT, ANIMATION_STATE_FAINT));
        }
    }

    public class AppearState() : SteppedState(STATE_APPEAR, ANIMATION_STATE_APPEAR, [new(0) { Time = 30 }]);

    public class IdleState() : PlainState(STATE_IDLE, ANIMATION_STATE_IDLE, new(0)
    {
        Time = 90,
        Update = AlignToLane,
        Then = static daziz => stateMachine.StartNextState(daziz, GetNextState),
    })
    {
        private static void AlignToLane(Entity entity)
        {
            var level = entity.Level;
            // The clamp gives her the nearest edge lane when she stands outside the lanes.
            var z = level.GetEntityLaneZ(Math.Clamp(entity.GetLane(), 0, level.GetMaxLaneCount() - 1));
            // Halves the distance on each update, 16 to 8 to 4, until it is within the threshold,
            // so she glides instead of jumping. In the air she is left alone, since a flip steers
            // her Z by velocity.
            if (entity.IsOnGround && MathF.Abs(z - entity.Position.Z) > ADJUST_Z_THRESOLD)
                entity.Position = entity.Position with { Z = (entity.Position.Z + z) / 2 };
        }
    }

    /// <summary>
    /// The jump step ends on touching the ground, not after a set time, so uneven ground does not
    /// cut it short.
    /// </summary>
    public class FlipState(int state, int animationState, float direction) : SteppedState(state, animationState,
    [
        new(SUBSTATE_JUMP) { Start = daziz => Flip(daziz, direction), Goal = IsOnGround },
        new(SUBSTATE_LANDED) { Time = LANDED_TIME },
    ])
    {
        public const int SUBSTATE_JUMP = 0;
        public const int SUBSTATE_LANDED = 1;
    }

    /// <summary>
    /// Covered for 30, then uncovered for 10; only then is the room for a backflip checked.
    /// </summary>
    public class FabricState() : SteppedState(STATE_FABRIC, ANIMATION_STATE_FABRIC,
    [
        new(SUBSTATE_FABRICED) { Time = 30 },
        new(SUBSTATE_OFF)
        {
            Time = 10,
            Then = static daziz => stateMachine.StartState(daziz, CanBackflip(daziz) ? STATE_BACKFLIP : STATE_IDLE),
        },
    ])
    {
        public const int SUBSTATE_FABRICED = 0;
        public const int SUBSTATE_OFF = 1;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            // Keeps a second entry from adding the buff twice; OnExit removes it.
            if (!entity.HasBuff<DazizFabricBuff>())
                entity.AddBuff<DazizFabricBuff>();
            // Breaks off a leap or flip that the fabric interrupted.
            entity.Velocity = Vector3.Zero;
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            entity.RemoveBuffs<DazizFabricBuff>();
            // Cleared again so that speed picked up in this state does not carry into the next.
            entity.Velocity = Vector3.Zero;
        }
    }
}
