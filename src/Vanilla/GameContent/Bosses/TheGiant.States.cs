/*
 * Names the giant's states, registers them and defines those that lead through its life. It
 * appears with rising health and goes on to disassembly; a stun at half health or less brings
 * phase 2, and death before phase 3 leads from idle into a faint that heals it and starts the
 * chase. Most are lists of steps run by a shared base, with Start, Update and Then as hooks that
 * change state through the static stateMachine. Idle and chase then hand over to each other until
 * DeathState breaks the giant up.
 */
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

    /// <summary>
    /// Counted from the start of the step, so that the thump falls in with the body hitting the
    /// ground.
    /// </summary>
    private const int COLLAPSE_TIME = 18;
    private const float HALF_HEALTH = 0.5f;

    private static readonly int[] unstunnableStates = [STATE_DISASSEMBLY, STATE_BLIPPER, STATE_SNAKE, STATE_STUNNED, STATE_FAINT];

    /// <summary>
    /// A state can be started only once it is added here. The one instance of each state serves
    /// every giant, so it must not keep values of a single boss.
    /// </summary>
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
    public abstract class LivingState(int state, int animationState, StateStep[] steps) : SteppedState(state, animationState, steps)
    {
        public override void OnUpdateLogic(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateLogic(machine, entity);
            CheckDeath(entity);
        }
    }

    /// <summary>Arrives as a wall of blocks.</summary>
    public class AppearState() : PlainState(STATE_APPEAR, ANIMATION_STATE_IDLE, new(0)
    {
        Time = 30,
        Start = static giant => SetInactive(giant, true),
        Update = static giant => giant.Health = giant.GetMaxHealth() * stateMachine.GetStateTimer(giant).GetPassedPercentage(),
        Then = static giant => stateMachine.StartState(giant, STATE_DISASSEMBLY),
    });

    /// <summary>Whoever stuns it says for how long.</summary>
    public class StunState() : LivingState(STATE_STUNNED, ANIMATION_STATE_STUNNED,
    [
        new(SUBSTATE_STUNNED) { Update = Collapse },
        new(SUBSTATE_RESTORE) { Pose = 1, Time = 30, Then = Recover },
    ])
    {
        public const int SUBSTATE_STUNNED = 0;
        public const int SUBSTATE_RESTORE = 1;

        private static void Recover(Entity entity)
        {
            stateMachine.StartState(entity, STATE_IDLE);
            // Any stun that ends in phase 1 at half health or less brings phase 2, not just the
            // one started by idle. With a maximum of 3000 that means 1500 or below. Idle tests the
            // same limit, so the two must stay alike.
            if (GetPhase(entity) == PHASE_1 && entity.Health <= entity.GetMaxHealth() * HALF_HEALTH)
                SetPhase(entity, PHASE_2);
        }
    }

    /// <summary>Not dead yet.</summary>
    public class FaintState() : SteppedState(STATE_FAINT, ANIMATION_STATE_FAINT,
    [
        new(SUBSTATE_FAINT) { Time = 90, Update = Collapse },
        new(SUBSTATE_HEAL) { Time = 30, Start = static giant => giant.AddBuff<TheGiantPhase3Buff>(), Update = Heal },
        new(SUBSTATE_ROAR) { Pose = 1, Time = 90, Sound = VanillaSoundID.giantRoar, Start = Awake, Update = RoarLoop },
        new(SUBSTATE_ROAR_END) { Pose = 2, Time = 30, Then = StartChase },
    ])
    {
        public const int SUBSTATE_FAINT = 0;
        public const int SUBSTATE_HEAL = 1;
        public const int SUBSTATE_ROAR = 2;
        public const int SUBSTATE_ROAR_END = 3;

        // The giant can be dead from the start of this state until Awake revives it, so the first
        // steps have to run on a dead boss.
        protected override bool RunsWithoutAI => true;

        private static void Heal(Entity entity)
        {
            // From here on idle takes its phase 3 branch, so the next death is final.
            SetPhase(entity, PHASE_3);
            // Uses the timer of the step and not of the state, so the 90 spent lying down do not
            // count and the health starts from zero.
            entity.Health = entity.GetMaxHealth() * stateMachine.GetSubStateTimer(entity).GetPassedPercentage();
        }

        // Runs after the healing step, so the giant gets up with its health refilled.
        private static void Awake(Entity entity)
        {
            if (entity.IsDead)
                entity.Revive();
        }
    }

    /// <summary>On all fours to the house.</summary>
    public class ChaseState() : LivingState(STATE_CHASE, ANIMATION_STATE_CHASE,
    [
        new(SUBSTATE_CRAWL_START) { Time = 10 },
        new(SUBSTATE_CRAWL) { Time = 10, Start = Thump, Update = static giant => giant.Velocity = giant.GetFacingDirection() },
        new(SUBSTATE_CRAWL_END) { Time = 10, Then = CrawlOn },
    ])
    {
        public const int SUBSTATE_CRAWL_START = 0;
        public const int SUBSTATE_CRAWL = 1;
        public const int SUBSTATE_CRAWL_END = 2;

        // Decides after every round. A flipped giant goes to disassembly instead of crawling, and
        // one that has reached the border rests in idle, which starts the chase again if CanCrawl
        // becomes true.
        private static void CrawlOn(Entity entity)
        {
            if (IsFlipX(entity))
                stateMachine.StartState(entity, STATE_DISASSEMBLY);
            else if (CanCrawl(entity))
                stateMachine.StartStep(entity, SUBSTATE_CRAWL_START);
            else
                stateMachine.StartState(entity, STATE_IDLE);
        }
    }

    /// <summary>Fifty zombies that want to do no more harm.</summary>
    public class DeathState() : PlainState(STATE_DEATH, ANIMATION_STATE_DEATH, new(0)
    {
        Time = 120,
        Sound = VanillaSoundID.giantRoar,
        Update = static giant => giant.Level.ShakeScreen(5, 5, 1),
        Then = FallApart,
    })
    {
        private const int ZOMBIES = 50;
        private const float BLAST_RADIUS = 120;
        private const float SOFT_FALL = -10000;

        protected override bool RunsWithoutAI => true;

        // The giant is removed last, because the sounds, the blast and the zombies all take their
        // place from it.
        private static void FallApart(Entity entity)
        {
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
            // The properties go into the spawn parameters, so the zombie has them from the moment
            // it is spawned.
            var param = entity.GetSpawnParams();
            param.SetProperty(LogicEnemyProps.HARMLESS, true);
            param.SetProperty(VanillaEnemyProps.NO_REWARD, true);
            param.SetProperty(VanillaEntityProps.FALL_RESISTANCE, SOFT_FALL);
            if (entity.Spawn(VanillaEnemyID.zombie, entity.GetCenter(), param) is not { } zombie)
                return;
            var (x, y, z) = (zombie.RNG.NextFloat(), zombie.RNG.NextFloat(), zombie.RNG.NextFloat());
            // With random values from 0 to 1, X and Z lie between -10 and 10 and Y between 3 and
            // 13, so each zombie is thrown upwards. Values of 0.5, 0.5 and 0 give (0, 8, -10).
            zombie.Velocity = new Vector3(20 * x - 10, 10 * y + 3, 20 * z - 10);
        }
    }

    /// <summary>Whether there is still lawn in front of it.</summary>
    public static bool CanCrawl(Entity boss) => boss.GetBounds().Min.X > LevelPositions.GetAttackBorderX(false);

    /// <summary>
    /// Both the end of the faint and idle in phase 3 come through here, so neither starts a crawl
    /// while the giant is flipped.
    /// </summary>
    private static void StartChase(Entity entity) =>
        stateMachine.StartState(entity, IsFlipX(entity) ? STATE_DISASSEMBLY : STATE_CHASE);

    private static void Collapse(Entity entity)
    {
        // Meant to be called on every update; it thumps only when the timer passes that one point.
        if (stateMachine.GetSubStateTimer(entity).PassedFrameFromMax(COLLAPSE_TIME))
            Thump(entity);
    }

    private static void Thump(Entity entity)
    {
        entity.Level.ShakeScreen(5, 0, 10);
        entity.PlaySound(VanillaSoundID.thump);
    }
}
