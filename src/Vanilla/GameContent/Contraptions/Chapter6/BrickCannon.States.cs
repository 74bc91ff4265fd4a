namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

public partial class BrickCannon
{
    private class BrickCannonStateMachine : EntityStateMachine
    {
        public BrickCannonStateMachine()
        {
            AddState(new IdleState());
            AddState(new ReloadState());
            AddState(new LaunchState());
        }

        public override float GetSpeed(Entity entity) => entity.GetAttackSpeed();
    }

    private class IdleState() : EntityStateMachineState(STATE_IDLE)
    {
        public const float RELOAD_TIME_SECONDS = 30;

        public override void OnEnter(EntityStateMachine machine, Entity entity) =>
            machine.GetStateTimer(entity).ResetTime(Ticks.FromSeconds(RELOAD_TIME_SECONDS));

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            if (HasNoMissile(entity) && machine.GetStateTimer(entity).RunToExpired(machine.GetSpeed(entity)))
                machine.StartState(entity, STATE_RELOAD);
        }
    }

    private class ReloadState() : TimedState(STATE_RELOAD, SAME_ANIMATION, Ticks.FromSeconds(POP_TIME_SECONDS))
    {
        public const float POP_TIME_SECONDS = 1;
        public const float FINISH_TIME_SECONDS = 0.5f;
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_POP = 1;

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            if (!over)
                return;
            if (step != SUBSTATE_START)
            {
                machine.StartState(entity, STATE_IDLE);
                return;
            }
            entity.PlaySound(VanillaSoundID.gunReload, 0.75f);
            SetNoMissile(entity, false);
            machine.StartSubState(entity, SUBSTATE_POP, Ticks.FromSeconds(FINISH_TIME_SECONDS));
        }
    }

    private class LaunchState() : TimedState(STATE_LAUNCH, SAME_ANIMATION, Ticks.FromSeconds(LAUNCH_TIME_SECONDS))
    {
        public const float LAUNCH_TIME_SECONDS = 1.3333334f;
        public const float FINISH_TIME_SECONDS = 1;
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_LAUNCHED = 1;

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            if (!over)
                return;
            if (step != SUBSTATE_START)
            {
                machine.StartState(entity, STATE_IDLE);
                return;
            }
            ShootMissile(entity);
            SetNoMissile(entity, true);
            SetDanger(entity, false);
            machine.StartSubState(entity, SUBSTATE_LAUNCHED, Ticks.FromSeconds(FINISH_TIME_SECONDS));
        }

        private static void ShootMissile(Entity entity)
        {
            var param = entity.GetShootParams();
            param.spawnParam.SetProperty(CannonMissile.PROP_TARGET_POSITION, GetTargetPosition(entity));
            param.spawnParam.SetProperty(LogicEntityProps.VARIANT, IsDanger(entity) ? CannonMissile.VARIANT_DANGER : CannonMissile.VARIANT_NORMAL);
            entity.ShootProjectile(param);
        }
    }
}
