namespace Lumo.Vanilla.GameContent.Bosses;

public partial class TheGiant
{
    public const int STATE_IDLE = VanillaBossStates.IDLE;
    public const int STATE_APPEAR = VanillaBossStates.APPEAR;
    public const int STATE_STUNNED = VanillaBossStates.STUNNED;
    public const int STATE_DEATH = VanillaBossStates.DEATH;
    public const int STATE_DISASSEMBLY = VanillaBossStates.PRIVATE_NUMBER;
    public const int STATE_EYES = VanillaBossStates.PRIVATE_NUMBER + 1;
    public const int STATE_ROAR = VanillaBossStates.PRIVATE_NUMBER + 2;
    public const int STATE_ARMS = VanillaBossStates.PRIVATE_NUMBER + 3;
    public const int STATE_BREATH = VanillaBossStates.PRIVATE_NUMBER + 4;
    public const int STATE_BLIPPER = VanillaBossStates.PRIVATE_NUMBER + 5;
    public const int STATE_SNAKE = VanillaBossStates.PRIVATE_NUMBER + 6;
    public const int STATE_FAINT = VanillaBossStates.PRIVATE_NUMBER + 7;
    public const int STATE_CHASE = VanillaBossStates.PRIVATE_NUMBER + 8;

    public const int ANIMATION_STATE_IDLE = 0;
    public const int ANIMATION_STATE_DISASSEMBLY = 1;
    public const int ANIMATION_STATE_EYES = 2;
    public const int ANIMATION_STATE_ARMS = 3;
    public const int ANIMATION_STATE_ROAR = 4;
    public const int ANIMATION_STATE_BREATH = 5;
    public const int ANIMATION_STATE_CHASE = 6;
    public const int ANIMATION_STATE_BLIPPER = 7;
    public const int ANIMATION_STATE_SNAKE = 8;
    public const int ANIMATION_STATE_STUNNED = 100;
    public const int ANIMATION_STATE_FAINT = 101;
    public const int ANIMATION_STATE_DEATH = 102;

    private const int COLLAPSE_TIME = 18;
    private const float HALF_HEALTH = 0.5f;

    private static readonly int[] unstunnableStates = [STATE_DISASSEMBLY, STATE_BLIPPER, STATE_SNAKE, STATE_STUNNED, STATE_FAINT];

    public class TheGiantStateMachine : EntityStateMachine
    {
        public TheGiantStateMachine()
        {
            AddState(new IdleState());
            AddState(new AppearState());
            AddState(new DisassemblyState());
            AddState(new EyeState());
            AddState(new ArmsState());
            AddState(new RoarState());
            AddState(new BreathState());
            AddState(new StunState());
            AddState(new BlipperState());
            AddState(new SnakeState());
            AddState(new FaintState());
            AddState(new ChaseState());
            AddState(new DeathState());
        }
    }

    /// <summary>A state that ends when the giant dies.</summary>
    public abstract class LivingState(int state, int animationState, int time) : TimedState(state, animationState, time)
    {
        public override void OnUpdateLogic(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateLogic(machine, entity);
            CheckDeath(entity);
        }
    }

    /// <summary>Arrives as a wall of blocks.</summary>
    public class AppearState() : EntityStateMachineState(STATE_APPEAR, ANIMATION_STATE_IDLE)
    {
        private const int TIME = 30;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            machine.GetStateTimer(entity).ResetTime(TIME);
            SetInactive(entity, true);
        }

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateAI(machine, entity);
            var over = machine.RunStateTimer(entity);
            entity.Health = entity.GetMaxHealth() * machine.GetStateTimer(entity).GetPassedPercentage();
            if (over)
                machine.StartState(entity, STATE_DISASSEMBLY);
        }
    }

    public class StunState() : LivingState(STATE_STUNNED, ANIMATION_STATE_STUNNED, 0)
    {
        public const int SUBSTATE_STUNNED = 0;
        public const int SUBSTATE_RESTORE = 1;

        private const int RESTORE_TIME = 30;

        public override int GetAnimationSubstate(int substate) => substate == SUBSTATE_RESTORE ? 1 : 0;

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            if (step == SUBSTATE_STUNNED)
            {
                Collapse(machine, entity);
                if (over)
                    machine.StartSubState(entity, SUBSTATE_RESTORE, RESTORE_TIME);
            }
            else if (over)
            {
                machine.StartState(entity, STATE_IDLE);
                if (GetPhase(entity) == PHASE_1 && entity.Health <= entity.GetMaxHealth() * HALF_HEALTH)
                    SetPhase(entity, PHASE_2);
            }
        }
    }

    /// <summary>Not dead yet.</summary>
    public class FaintState() : TimedState(STATE_FAINT, ANIMATION_STATE_FAINT, LONG_TIME)
    {
        public const int SUBSTATE_FAINT = 0;
        public const int SUBSTATE_HEAL = 1;
        public const int SUBSTATE_ROAR = 2;
        public const int SUBSTATE_ROAR_END = 3;

        private const int LONG_TIME = 90;
        private const int SHORT_TIME = 30;

        protected override bool RunsWithoutAI => true;

        public override int GetAnimationSubstate(int substate) => Math.Max(substate - 1, 0);

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            switch (step)
            {
                case SUBSTATE_FAINT:
                    Collapse(machine, entity);
                    if (!over)
                        break;
                    machine.StartSubState(entity, SUBSTATE_HEAL, SHORT_TIME);
                    entity.AddBuff<TheGiantPhase3Buff>();
                    break;
                case SUBSTATE_HEAL:
                    SetPhase(entity, PHASE_3);
                    entity.Health = entity.GetMaxHealth() * machine.GetSubStateTimer(entity).GetPassedPercentage();
                    if (!over)
                        break;
                    if (entity.IsDead)
                        entity.Revive();
                    machine.StartSubState(entity, SUBSTATE_ROAR, LONG_TIME);
                    entity.PlaySound(VanillaSoundID.giantRoar);
                    break;
                case SUBSTATE_ROAR:
                    RoarLoop(entity);
                    if (over)
                        machine.StartSubState(entity, SUBSTATE_ROAR_END, SHORT_TIME);
                    break;
                case SUBSTATE_ROAR_END when over:
                    StartChase(machine, entity);
                    break;
            }
        }
    }

    /// <summary>On all fours to the house.</summary>
    public class ChaseState() : LivingState(STATE_CHASE, ANIMATION_STATE_CHASE, STEP_TIME)
    {
        public const int SUBSTATE_CRAWL_START = 0;
        public const int SUBSTATE_CRAWL = 1;
        public const int SUBSTATE_CRAWL_END = 2;

        private const int STEP_TIME = 10;

        public override int GetAnimationSubstate(int substate) => 0;

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            if (step == SUBSTATE_CRAWL)
                entity.Velocity = entity.GetFacingDirection();
            if (!over)
                return;
            switch (step)
            {
                case SUBSTATE_CRAWL_START:
                    machine.StartSubState(entity, SUBSTATE_CRAWL, STEP_TIME);
                    Thump(entity);
                    break;
                case SUBSTATE_CRAWL:
                    machine.StartSubState(entity, SUBSTATE_CRAWL_END, STEP_TIME);
                    break;
                case SUBSTATE_CRAWL_END when !IsFlipX(entity) && CanCrawl(entity):
                    machine.StartSubState(entity, SUBSTATE_CRAWL_START, STEP_TIME);
                    break;
                case SUBSTATE_CRAWL_END:
                    machine.StartState(entity, IsFlipX(entity) ? STATE_DISASSEMBLY : STATE_IDLE);
                    break;
            }
        }
    }

    /// <summary>Fifty zombies that want to do no more harm.</summary>
    public class DeathState() : EntityStateMachineState(STATE_DEATH, ANIMATION_STATE_DEATH)
    {
        private const int TIME = 120;
        private const int ZOMBIES = 50;
        private const float BLAST_RADIUS = 120;
        private const float SOFT_FALL = -10000;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            machine.GetStateTimer(entity).ResetTime(TIME);
            entity.PlaySound(VanillaSoundID.giantRoar);
        }

        public override void OnUpdateLogic(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateLogic(machine, entity);
            entity.Level.ShakeScreen(5, 5, 1);
            if (!machine.RunStateTimer(entity))
                return;
            entity.PlaySound(VanillaSoundID.zombieDeath, DEEP_PITCH);
            entity.PlaySound(VanillaSoundID.explosion);
            Explosion.Spawn(entity, entity.GetCenter(), BLAST_RADIUS);
            entity.Level.ShakeScreen(20, 0, 30);
            for (var i = 0; i < ZOMBIES; i++)
                ReleaseZombie(entity);
            entity.Remove();
        }

        private static void ReleaseZombie(Entity entity)
        {
            var param = entity.GetSpawnParams();
            param.SetProperty(LogicEnemyProps.HARMLESS, true);
            param.SetProperty(VanillaEnemyProps.NO_REWARD, true);
            param.SetProperty(VanillaEntityProps.FALL_RESISTANCE, SOFT_FALL);
            if (entity.Spawn(VanillaEnemyID.zombie, entity.GetCenter(), param) is not { } zombie)
                return;
            var (x, y, z) = (zombie.RNG.NextFloat(), zombie.RNG.NextFloat(), zombie.RNG.NextFloat());
            zombie.Velocity = new Vector3(20 * x - 10, 10 * y + 3, 20 * z - 10);
        }
    }

    /// <summary>Whether there is still lawn in front of it.</summary>
    public static bool CanCrawl(Entity boss) => boss.GetBounds().Min.X > LevelPositions.GetAttackBorderX(false);

    private static void StartChase(EntityStateMachine machine, Entity entity) =>
        machine.StartState(entity, IsFlipX(entity) ? STATE_DISASSEMBLY : STATE_CHASE);

    private static void Collapse(EntityStateMachine machine, Entity entity)
    {
        if (machine.GetSubStateTimer(entity).PassedFrameFromMax(COLLAPSE_TIME))
            Thump(entity);
    }

    private static void Thump(Entity entity)
    {
        entity.Level.ShakeScreen(5, 0, 10);
        entity.PlaySound(VanillaSoundID.thump);
    }
}
