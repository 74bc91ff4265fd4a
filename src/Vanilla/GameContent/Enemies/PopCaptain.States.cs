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

    public class SmashState(int state, int rowOffset) : EntityStateMachineState(state)
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_RESTORE = 1;
        public const float SUBSTATE_START_SECONDS = 1;
        public const float SUBSTATE_RESTORE_SECONDS = 2.5f;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            entity.TriggerAnimation("SmashTrigger");
            machine.GetSubStateTimer(entity).ResetSeconds(SUBSTATE_START_SECONDS);
        }

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateAI(machine, entity);
            var timer = machine.GetSubStateTimer(entity);
            if (!timer.RunToExpired(entity.GetAttackSpeed()))
                return;
            if (machine.GetSubState(entity) == SUBSTATE_START)
            {
                entity.PlaySound(VanillaSoundID.fling);
                Smash(entity, rowOffset);
                timer.ResetSeconds(SUBSTATE_RESTORE_SECONDS);
                machine.StartSubState(entity, SUBSTATE_RESTORE);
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
