namespace Lumo.Vanilla.GameContent.Enemies;

public partial class PopCaptain
{
    public class MutantZombieStateMachine : EntityStateMachine
    {
        public MutantZombieStateMachine()
        {
            AddState(new ChoosingState(STATE_IDLE));
            AddState(new WalkState());
            AddState(new ChoosingState(STATE_MELEE_ATTACK));
            AddState(new SmashState(STATE_SMASH_DOWN, 1));
            AddState(new SmashState(STATE_SMASH_UP, -1));
            AddState(new DeathState());
        }

        public override float GetSpeed(Entity entity) => entity.GetAttackSpeed();
    }

    /// <summary>Only waits for something to do. The bites are the melee behaviour's.</summary>
    public class ChoosingState(int state) : EntityStateMachineState(state)
    {
        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateAI(machine, entity);
            UpdateState(entity, false);
        }
    }

    public class WalkState() : ChoosingState(STATE_WALK)
    {
        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            entity.UpdateWalkVelocity();
            base.OnUpdateAI(machine, entity);
        }
    }

    public class SmashState(int state, int rowOffset) : TimedState(state, SAME_ANIMATION, Ticks.FromSeconds(SUBSTATE_START_SECONDS))
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_RESTORE = 1;
        public const float SUBSTATE_START_SECONDS = 1;
        public const float SUBSTATE_RESTORE_SECONDS = 2.5f;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            entity.TriggerAnimation("SmashTrigger");
        }

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            if (!over)
                return;
            if (step == SUBSTATE_START)
            {
                entity.PlaySound(VanillaSoundID.fling);
                Smash(entity, rowOffset);
                machine.StartSubState(entity, SUBSTATE_RESTORE, Ticks.FromSeconds(SUBSTATE_RESTORE_SECONDS));
            }
            else
            {
                UpdateState(entity, true);
            }
        }
    }

    public class DeathState() : EntityStateMachineState(STATE_DEATH)
    {
        public const float DEATH_SECONDS = 2.5f;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            machine.GetStateTimer(entity).ResetSeconds(DEATH_SECONDS);
        }

        public override void OnUpdateLogic(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateLogic(machine, entity);
            if (machine.GetStateTimer(entity).RunToExpired())
                entity.FaintRemove();
            if (!entity.IsDead)
                UpdateState(entity, true);
        }
    }
}
