/*
 * Defines the boss's states, the machine that runs them and the choice of what follows idle. Idle
 * lasts 90 frames and then asks GetNextState, which also sets the target for the attack it picks.
 * Fainting leads to waking, and on the way the boss turns to steel if its health is low enough.
 * Death runs in two steps and ends by removing the entity. A new state needs its own number here
 * and an AddState call in the machine's constructor.
 */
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

        /// <summary>
        /// The gun and missile states pass this speed to their timers, so a faster boss fires and
        /// looks for targets more often.
        /// </summary>
        public override float GetSpeed(Entity entity) => GetFrankensteinActionSpeed(entity);

        protected override void OnEnterState(Entity entity, int state)
        {
            base.OnEnterState(entity, state);
            // The && binds tighter than the ||: waking gets the buff in either case, fainting only
            // when not paralyzed. Entering another state, or fainting while paralyzed, takes it
            // off.
            if (state == STATE_WAKING || state == STATE_FAINT && !IsParalyzed(entity))
                entity.AddBuff<FrankensteinTransformingBuff>();
            else
                entity.RemoveBuffs<FrankensteinTransformingBuff>();
            entity.SetAnimationBool("EyelightStable", state is not (STATE_FAINT or STATE_DEAD));
            // Stops the timer left over from the last state; gun and missile set it again when
            // they begin.
            GetDetectTimer(entity)?.Stop();
        }
    }

    public class IdleState() : PlainState(STATE_IDLE, ANIMATION_STATE_IDLE, new(0)
    {
        Time = 90,
        Then = static boss => stateMachine.StartNextState(boss, GetNextState),
    })
    {
        // Steel adds a punch after each jump and a shock after each punch, if there is anybody to feel them.
        private static int GetNextState(Entity boss, int previous)
        {
            if (previous == STATE_GUN)
                return STATE_JUMP;
            // The pattern covers both states, so the steel check holds for jump and punch alike.
            // After a jump with nobody to punch, the shock is tried at once; after a punch, only
            // the shock is. With neither, the choice falls through to the gun.
            if (IsSteelPhase(boss) && previous is STATE_JUMP or STATE_PUNCH)
            {
                if (previous == STATE_JUMP && (boss.Target = FindPunchTarget(boss)) is not null)
                    return STATE_PUNCH;
                if ((boss.Target = FindShockingTarget(boss)) is not null)
                    return STATE_SHOCK;
            }

            // The search writes Target even when it finds nobody, so a jump chosen here starts
            // with Target null.
            return (boss.Target = FindGunTarget(boss)) is null ? STATE_JUMP : STATE_GUN;
        }
    }

    public class AwakeState() : SteppedState(STATE_WAKING, ANIMATION_STATE_AWAKE,
    [
        new(SUBSTATE_AWAKE_START) { Time = 30, Sound = VanillaSoundID.powerOn, Start = static boss => SetParalyzed(boss, false) },
        new(SUBSTATE_AWAKE_LAUGH) { Time = 60, Start = Laugh },
        new(SUBSTATE_AWAKE_RISE) { Time = 100 },
    ])
    {
        private static void Laugh(Entity entity) =>
            entity.PlaySound(IsSteelPhase(entity) ? VanillaSoundID.frankensteinSteelLaugh : VanillaSoundID.frankensteinLaugh);
    }

    /// <summary>Whoever makes it faint says for how long.</summary>
    public class FaintState() : SteppedState(STATE_FAINT, ANIMATION_STATE_FAINT, [new(0) { Then = WakeUp }])
    {
        private static void WakeUp(Entity entity)
        {
            if (CanTransformPhase(entity))
            {
                // Has to come before the waking state, whose laugh depends on the steel phase.
                EnterSteelPhase(entity);
                DoTransformationEffects(entity);
            }

            stateMachine.StartState(entity, STATE_WAKING);
        }
    }

    public class DeadState() : SteppedState(STATE_DEAD, ANIMATION_STATE_DEATH,
    [
        new(SUBSTATE_DEAD_STAND) { Time = 90, Start = GiveSparks },
        new(SUBSTATE_DEAD_HEAD_DROPPED) { Time = 120, Start = DropHead, Then = BlowUp },
    ])
    {
        // Hides the outer class's constant of the same name, which is 60. Without this line BlowUp
        // would still compile, with half the radius.
        private const float BLAST_RADIUS = 120;
        private const float HEAD_BLAST_RADIUS = 30;

        private static readonly Vector3 headOffset = new(-12.5f, 153, 0);

        // The dying steps have to go on when AI no longer runs, since BlowUp at their end is what
        // removes the body.
        protected override bool RunsWithoutAI => true;

        private static void GiveSparks(Entity entity)
        {
            entity.SetAnimationBool("Sparks", true);
            entity.Level.AddLoopSoundEntity(VanillaSoundID.electricSpark, entity.ID);
        }

        private static void BlowUp(Entity entity)
        {
            Explosion.Spawn(entity, entity.GetCenter(), BLAST_RADIUS);
            entity.PlaySound(VanillaSoundID.explosion);
            entity.Level.ShakeScreen(10, 0, 15);
            // Comes last, since the blast, sound and shake still use the entity and its level.
            entity.Remove();
        }

        private static void DropHead(Entity entity)
        {
            var position = entity.Position + headOffset;
            var facing = entity.GetFacingX();
            // If the spawn fails, only the flying head is left out; the shake, sounds and blast
            // still come.
            if (entity.Spawn(VanillaEffectID.frankensteinHead, position) is { } head)
            {
                // Thrown the way the boss faces: a facing of -1 gives it -5 sideways and a scale
                // of 1, while a facing of 1 gives 5 and mirrors it.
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
