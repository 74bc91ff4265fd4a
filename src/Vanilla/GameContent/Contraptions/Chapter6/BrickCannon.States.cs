/*
 * The cannon's states: waiting, reloading and launching. IdleState starts a reload once the cannon
 * has been empty long enough; LaunchState fires the missile and marks the cannon empty again. The
 * no-missile flag on the entity links them: Launch sets it, IdleState waits on it and Load clears
 * it. Reload and launch are stepped, with the real action at the start of their second step.
 */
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

        /// <summary>
        /// Attack speed shortens the waits: at speed 2, the 30 seconds in IdleState pass in 15.
        /// </summary>
        public override float GetSpeed(Entity entity) => entity.GetAttackSpeed();
    }

    private class IdleState() : EntityStateMachineState(STATE_IDLE)
    {
        public const float RELOAD_TIME_SECONDS = 30;

        /// <summary>
        /// Each entry starts the full time anew, so progress made before leaving the state is lost.
        /// </summary>
        public override void OnEnter(EntityStateMachine machine, Entity entity) =>
            machine.GetStateTimer(entity).ResetTime(Ticks.FromSeconds(RELOAD_TIME_SECONDS));

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            // The flag is tested first, so the timer stands still while a missile is loaded and
            // the countdown covers only the time the cannon is empty.
            if (HasNoMissile(entity) && machine.GetStateTimer(entity).RunToExpired(machine.GetSpeed(entity)))
                machine.StartState(entity, STATE_RELOAD);
        }
    }

    private class ReloadState() : SteppedState(STATE_RELOAD, SAME_ANIMATION,
    [
        new(SUBSTATE_START) { Seconds = POP_TIME_SECONDS },
        new(SUBSTATE_POP) { Seconds = FINISH_TIME_SECONDS, Start = Load },
    ])
    {
        public const float POP_TIME_SECONDS = 1;
        public const float FINISH_TIME_SECONDS = 0.5f;
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_POP = 1;

        // Runs after POP_TIME_SECONDS, so the cannon counts as empty during the first step of the
        // reload.
        private static void Load(Entity entity)
        {
            entity.PlaySound(VanillaSoundID.gunReload, 0.75f);
            SetNoMissile(entity, false);
        }
    }

    private class LaunchState() : SteppedState(STATE_LAUNCH, SAME_ANIMATION,
    [
        new(SUBSTATE_START) { Seconds = LAUNCH_TIME_SECONDS },
        new(SUBSTATE_LAUNCHED) { Seconds = FINISH_TIME_SECONDS, Start = Launch },
    ])
    {
        public const float LAUNCH_TIME_SECONDS = 1.3333334f;
        public const float FINISH_TIME_SECONDS = 1;
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_LAUNCHED = 1;

        // The order matters: ShootMissile reads the danger flag to pick the variant, so the flag
        // may be cleared only afterwards. Clearing it makes danger hold for one missile.
        private static void Launch(Entity entity)
        {
            ShootMissile(entity);
            SetNoMissile(entity, true);
            SetDanger(entity, false);
        }

        private static void ShootMissile(Entity entity)
        {
            var param = entity.GetShootParams();
            // Read when the missile leaves and not when the launch began, so a target position
            // changed during the first step still takes effect.
            param.spawnParam.SetProperty(CannonMissile.PROP_TARGET_POSITION, GetTargetPosition(entity));
            param.spawnParam.SetProperty(LogicEntityProps.VARIANT, IsDanger(entity) ? CannonMissile.VARIANT_DANGER : CannonMissile.VARIANT_NORMAL);
            entity.ShootProjectile(param);
        }
    }
}
