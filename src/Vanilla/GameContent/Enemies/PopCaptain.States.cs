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

    public class SmashState(int state, int rowOffset) : SteppedState(state, SAME_ANIMATION,
    [
        new(SUBSTATE_START) { Seconds = SUBSTATE_START_SECONDS, Start = static captain => captain.TriggerAnimation("SmashTrigger") },
        new(SUBSTATE_RESTORE)
        {
            Seconds = SUBSTATE_RESTORE_SECONDS,
            Sound = VanillaSoundID.fling,
            Start = captain => Smash(captain, rowOffset),
            Then = static captain => UpdateState(captain, true),
        },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_RESTORE = 1;
        public const float SUBSTATE_START_SECONDS = 1;
        public const float SUBSTATE_RESTORE_SECONDS = 2.5f;
    }

    public class DeathState() : PlainState(
        STATE_DEATH, SAME_ANIMATION, new(0) { Seconds = DEATH_SECONDS, Then = static captain => captain.FaintRemove() })
    {
        public const float DEATH_SECONDS = 2.5f;

        protected override bool RunsWithoutAI => true;

        public override void OnUpdateLogic(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateLogic(machine, entity);
            if (!entity.IsDead)
                UpdateState(entity, true);
        }
    }
}
