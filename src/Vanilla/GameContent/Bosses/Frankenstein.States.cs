namespace Lumo.Vanilla.GameContent.Bosses;

public partial class Frankenstein
{
    public const int STATE_IDLE = VanillaBossStates.IDLE;
    public const int STATE_WAKING = VanillaBossStates.APPEAR;
    public const int STATE_FAINT = VanillaBossStates.STUNNED;
    public const int STATE_DEAD = VanillaBossStates.DEATH;
    public const int STATE_JUMP = VanillaBossStates.PRIVATE_NUMBER;
    public const int STATE_GUN = VanillaBossStates.PRIVATE_NUMBER + 1;
    public const int STATE_MISSILE = VanillaBossStates.PRIVATE_NUMBER + 2;
    public const int STATE_PUNCH = VanillaBossStates.PRIVATE_NUMBER + 3;
    public const int STATE_SHOCK = VanillaBossStates.PRIVATE_NUMBER + 4;

    public const int ANIMATION_STATE_IDLE = 0;
    public const int ANIMATION_STATE_AWAKE = 1;
    public const int ANIMATION_STATE_JUMP = 2;
    public const int ANIMATION_STATE_DEATH = 3;
    public const int ANIMATION_STATE_GUN = 4;
    public const int ANIMATION_STATE_MISSILE = 5;
    public const int ANIMATION_STATE_PUNCH = 6;
    public const int ANIMATION_STATE_SHOCK = 7;
    public const int ANIMATION_STATE_FAINT = 8;

    public const int SUBSTATE_AWAKE_START = 0;
    public const int SUBSTATE_AWAKE_LAUGH = 1;
    public const int SUBSTATE_AWAKE_RISE = 2;
    public const int SUBSTATE_DEAD_STAND = 0;
    public const int SUBSTATE_DEAD_HEAD_DROPPED = 1;

    public class FrankensteinStateMachine : EntityStateMachine
    {
        public FrankensteinStateMachine()
        {
            AddState(new IdleState());
            AddState(new JumpState());
            AddState(new GunState());
            AddState(new DeadState());
            AddState(new MissileState());
            AddState(new PunchState());
            AddState(new ShockState());
            AddState(new AwakeState());
            AddState(new FaintState());
        }

        public override float GetSpeed(Entity entity) => GetFrankensteinActionSpeed(entity);

        protected override void OnEnterState(Entity entity, int state)
        {
            base.OnEnterState(entity, state);
            if (state == STATE_WAKING || state == STATE_FAINT && !IsParalyzed(entity))
                entity.AddBuff<FrankensteinTransformingBuff>();
            else
                entity.RemoveBuffs<FrankensteinTransformingBuff>();
            entity.SetAnimationBool("EyelightStable", state is not (STATE_FAINT or STATE_DEAD));
            GetDetectTimer(entity)?.Stop();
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
            if (!machine.RunStateTimer(entity))
                return;
            var state = GetNextState(entity, machine.GetPreviousState(entity));
            machine.StartState(entity, state);
            machine.SetPreviousState(entity, state);
        }

        // Steel adds a punch after each jump and a shock after each punch, if there is anybody to feel them.
        private static int GetNextState(Entity boss, int previous)
        {
            if (previous == STATE_GUN)
                return STATE_JUMP;
            if (IsSteelPhase(boss) && previous is STATE_JUMP or STATE_PUNCH)
            {
                if (previous == STATE_JUMP && (boss.Target = FindPunchTarget(boss)) is not null)
                    return STATE_PUNCH;
                if ((boss.Target = FindShockingTarget(boss)) is not null)
                    return STATE_SHOCK;
            }

            return (boss.Target = FindGunTarget(boss)) is null ? STATE_JUMP : STATE_GUN;
        }
    }

    public class AwakeState() : TimedState(STATE_WAKING, ANIMATION_STATE_AWAKE, START_TIME)
    {
        private const int START_TIME = 30;
        private const int LAUGH_TIME = 60;
        private const int RISE_TIME = 100;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            SetParalyzed(entity, false);
            entity.PlaySound(VanillaSoundID.powerOn);
        }

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            if (!over)
                return;
            switch (step)
            {
                case SUBSTATE_AWAKE_START:
                    entity.PlaySound(IsSteelPhase(entity) ? VanillaSoundID.frankensteinSteelLaugh : VanillaSoundID.frankensteinLaugh);
                    machine.StartSubState(entity, SUBSTATE_AWAKE_LAUGH, LAUGH_TIME);
                    break;
                case SUBSTATE_AWAKE_LAUGH:
                    machine.StartSubState(entity, SUBSTATE_AWAKE_RISE, RISE_TIME);
                    break;
                case SUBSTATE_AWAKE_RISE:
                    machine.StartState(entity, STATE_IDLE);
                    break;
            }
        }
    }

    /// <summary>Whoever makes it faint says for how long.</summary>
    public class FaintState() : EntityStateMachineState(STATE_FAINT, ANIMATION_STATE_FAINT)
    {
        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateAI(machine, entity);
            if (!machine.RunSubStateTimer(entity))
                return;
            if (CanTransformPhase(entity))
            {
                EnterSteelPhase(entity);
                DoTransformationEffects(entity);
            }

            machine.StartState(entity, STATE_WAKING);
        }
    }

    public class DeadState() : EntityStateMachineState(STATE_DEAD, ANIMATION_STATE_DEATH)
    {
        private const int STAND_TIME = 90;
        private const int HEADLESS_TIME = 120;
        private const float BLAST_RADIUS = 120;
        private const float HEAD_BLAST_RADIUS = 30;

        private static readonly Vector3 headOffset = new(-12.5f, 153, 0);

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            machine.GetSubStateTimer(entity).ResetTime(STAND_TIME);
            entity.SetAnimationBool("Sparks", true);
            entity.Level.AddLoopSoundEntity(VanillaSoundID.electricSpark, entity.ID);
        }

        public override void OnUpdateLogic(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateLogic(machine, entity);
            if (!machine.GetSubStateTimer(entity).RunToExpired())
                return;
            if (machine.GetSubState(entity) == SUBSTATE_DEAD_STAND)
            {
                DropHead(entity);
                machine.StartSubState(entity, SUBSTATE_DEAD_HEAD_DROPPED, HEADLESS_TIME);
                return;
            }

            Explosion.Spawn(entity, entity.GetCenter(), BLAST_RADIUS);
            entity.PlaySound(VanillaSoundID.explosion);
            entity.Level.ShakeScreen(10, 0, 15);
            entity.Remove();
        }

        private static void DropHead(Entity entity)
        {
            var position = entity.Position + headOffset;
            var facing = entity.GetFacingX();
            if (entity.Spawn(VanillaEffectID.frankensteinHead, position) is { } head)
            {
                head.Velocity += new Vector3(facing * 5, 1, 0);
                head.SetDisplayScale(new Vector3(-facing, 1, 1));
                FrankensteinHead.SetSteelPhase(head, IsSteelPhase(entity));
            }

            entity.Level.ShakeScreen(5, 0, 15);
            entity.PlaySound(VanillaSoundID.explosion);
            entity.PlaySound(VanillaSoundID.powerOff);
            Explosion.Spawn(entity, position, HEAD_BLAST_RADIUS);
        }
    }
}
