namespace Lumo.Vanilla.GameContent.Bosses;

public partial class Nightmareaper
{
    public const int STATE_IDLE = VanillaBossStates.IDLE;
    public const int STATE_APPEAR = VanillaBossStates.APPEAR;
    public const int STATE_DEATH = VanillaBossStates.DEATH;
    public const int STATE_JAB = VanillaBossStates.PRIVATE_NUMBER;
    public const int STATE_SPIN = VanillaBossStates.PRIVATE_NUMBER + 1;
    public const int STATE_DARKNESS = VanillaBossStates.PRIVATE_NUMBER + 2;
    public const int STATE_REVIVE = VanillaBossStates.PRIVATE_NUMBER + 3;
    public const int STATE_ENRAGE = VanillaBossStates.PRIVATE_NUMBER + 4;

    public const int ANIMATION_STATE_IDLE = 0;
    public const int ANIMATION_STATE_APPEAR = 1;
    public const int ANIMATION_STATE_JAB = 2;
    public const int ANIMATION_STATE_DEATH = 3;
    public const int ANIMATION_STATE_SPIN = 4;
    public const int ANIMATION_STATE_DARKNESS = 5;
    public const int ANIMATION_STATE_REVIVE = 6;
    public const int ANIMATION_STATE_ENRAGE = 7;

    private static readonly int[] statePool = [STATE_JAB, STATE_DARKNESS, STATE_SPIN, STATE_REVIVE];

    public class NightmareaperStateMachine : EntityStateMachine
    {
        public NightmareaperStateMachine()
        {
            AddState(new AppearState());
            AddState(new IdleState());
            AddState(new JabState());
            AddState(new SpinState());
            AddState(new DarknessState());
            AddState(new ResurrectState());
            AddState(new EnragedState());
            AddState(new DeathState());
        }
    }

    /// <summary>Hangs high above the lake for a moment, then swoops down.</summary>
    public class AppearState() : PlainState(STATE_APPEAR, ANIMATION_STATE_APPEAR,
        new(0) { Time = 72, Start = static reaper => reaper.Position = APPEAR_POSITION, Update = Swoop })
    {
        private const float SWOOP_TIME = 30;
        private const float EARLY = 0.25f;

        private static void Swoop(Entity entity) => entity.Position = Vector3.Lerp(
            CENTER_POSITION, APPEAR_POSITION, stateMachine.GetStateTimer(entity).Frame / SWOOP_TIME - EARLY);
    }

    public class IdleState() : EntityStateMachineState(STATE_IDLE, ANIMATION_STATE_IDLE)
    {
        private const int TIME = 150;
        private const float MAX_SPEED = 4;
        private const float ACCELERATION = 0.05f;
        private const float MIN_X = 660;
        private const float MAX_X = 980;
        private const float RETURN_X = 820;
        private const float MAX_TURN = 10;
        private const float LANE_PULL = 0.133f;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            machine.GetStateTimer(entity).ResetTime(TIME);
            entity.SetAnimationBool("FlapWing", true);
        }

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateAI(machine, entity);
            if (machine.RunStateTimer(entity))
                StartNextState(machine, entity);
            Wander(entity);
            StopSpinSound(entity);
        }

        private static void StartNextState(EntityStateMachine machine, Entity entity)
        {
            var index = Array.IndexOf(statePool, machine.GetPreviousState(entity));
            for (var i = 0; i < statePool.Length; i++)
            {
                index = (index + 1) % statePool.Length;
                var state = statePool[index];
                if (!CanStart(entity, state))
                    continue;
                machine.StartState(entity, state);
                machine.SetPreviousState(entity, state);
                return;
            }
        }

        private static bool CanStart(Entity entity, int state) => state switch
        {
            STATE_JAB => (entity.Target = FindJabTarget(entity)) is not null,
            STATE_REVIVE => GetCorpsePositions(entity) is { Count: > 0 },
            _ => true,
        };

        private static void Wander(Entity entity)
        {
            var level = entity.Level;
            var speed = entity.Velocity.Magnitude;
            if (speed < MAX_SPEED)
                speed += ACCELERATION;
            var direction = GetMoveDirection(entity);
            entity.Velocity = new Vector3(direction.X * speed, entity.Velocity.Y, direction.Z * speed);

            var position = entity.Position;
            var (bottom, top) = (level.GetGridBottomZ(), level.GetGridTopZ());
            if (position.X <= MIN_X || position.X >= MAX_X || position.Z <= bottom || position.Z >= top)
            {
                SetMoveDirection(entity, (new Vector3(RETURN_X, 0, (bottom + top) / 2) - position).Normalized);
                return;
            }

            if (GetMoveRNG(entity) is { } rng)
                direction = Rotation.AngleAxis(rng.Next(-1f, 1f) * MAX_TURN, Vector3.Up) * direction;
            var laneZ = level.GetEntityLaneZ(entity.GetLane());
            entity.Position = position with { Z = position.Z + (laneZ - position.Z) * LANE_PULL };
            SetMoveDirection(entity, direction.Normalized);
        }
    }

    public class DarknessState() : PlainState(STATE_DARKNESS, ANIMATION_STATE_DARKNESS, new(0) { Time = 30, Start = CastDarkness })
    {
        private const int DARKNESS_TIME = 480;

        private static void CastDarkness(Entity entity)
        {
            entity.TriggerAnimation("Cast");
            entity.PlaySound(VanillaSoundID.reverseVampire);
            entity.PlaySound(VanillaSoundID.confuse);
            SetDarknessTimeout(entity.Level, DARKNESS_TIME);
        }
    }

    /// <summary>A skeleton wherever somebody fell.</summary>
    public class ResurrectState() : PlainState(STATE_REVIVE, ANIMATION_STATE_REVIVE, new(0) { Time = 30, Start = Resurrect })
    {
        private static void Resurrect(Entity boss)
        {
            foreach (var corpse in GetCorpsePositions(boss) ?? [])
            {
                if (boss.SpawnWithParams(VanillaEnemyID.skeleton, corpse with { Y = boss.Level.GetGroundY(corpse) }) is { } skeleton)
                    boss.Spawn(VanillaEffectID.boneParticles, skeleton.GetCenter());
                boss.PlaySound(VanillaSoundID.boneWallBuild);
            }

            GetCorpsePositions(boss)?.Clear();
            boss.TriggerAnimation("Cast");
            boss.PlaySound(VanillaSoundID.reviveCast);
            boss.PlaySound(VanillaSoundID.revived);
        }
    }
}
