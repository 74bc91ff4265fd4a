namespace Lumo.Vanilla.GameContent.Bosses;

public partial class Nightmareaper
{
    /// <summary>Out of patience: pulls the walls shut.</summary>
    public class EnragedState() : TimedState(STATE_ENRAGE, ANIMATION_STATE_ENRAGE, START_TIME)
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_EXTEND = 1;
        public const int SUBSTATE_INSERT = 2;
        public const int SUBSTATE_PULL = 3;

        private const int START_TIME = 30;
        private const int STEP_TIME = 15;
        private const float SHAKE = 20;
        private const float STAY = 0.9f;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            entity.Velocity = Vector3.Zero;
            entity.PlaySound(VanillaSoundID.nightmareaperRage);
            entity.SetAnimationBool("FlapWing", false);
            entity.SetAnimationBool("Shake", true);
            entity.SetModelProperty("RageState", 0);
            foreach (var walls in FindWalls(entity))
                CrushingWalls.Enrage(walls);
            CancelDarkness(entity.Level);
        }

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            entity.Position = CENTER_POSITION + (entity.Position - CENTER_POSITION) * STAY;
            var progress = 1 - machine.GetSubStateTimer(entity).Frame / (float)STEP_TIME;
            switch (step)
            {
                case SUBSTATE_START when over:
                    entity.SetModelProperty("RageState", 1);
                    entity.SetModelProperty("RageProgress", 0f);
                    entity.SetAnimationBool("Shake", false);
                    machine.StartSubState(entity, SUBSTATE_EXTEND, STEP_TIME);
                    break;
                case SUBSTATE_EXTEND:
                    entity.SetModelProperty("RageProgress", progress);
                    if (over)
                        GrabWalls(machine, entity);
                    break;
                case SUBSTATE_INSERT:
                    entity.SetModelProperty("RageProgress", 1f);
                    if (over)
                        PullWalls(machine, entity);
                    break;
                case SUBSTATE_PULL:
                    entity.SetModelProperty("RageProgress", progress);
                    break;
            }
        }

        private static void GrabWalls(EntityStateMachine machine, Entity entity)
        {
            entity.Level.ShakeScreen(SHAKE, 0, STEP_TIME);
            foreach (var walls in FindWalls(entity))
                CrushingWalls.Shake(walls, SHAKE, 0, STEP_TIME);
            entity.PlaySound(VanillaSoundID.smash);
            machine.StartSubState(entity, SUBSTATE_INSERT, STEP_TIME);
        }

        private static void PullWalls(EntityStateMachine machine, Entity entity)
        {
            entity.SetModelProperty("RageState", 2);
            entity.SetModelProperty("RageProgress", 0f);
            foreach (var walls in FindWalls(entity))
                CrushingWalls.Close(walls);
            machine.StartSubState(entity, SUBSTATE_PULL, STEP_TIME);
        }

        private static Entity[] FindWalls(Entity entity) => entity.Level.FindEntities(VanillaEffectID.crushingWalls);
    }

    public class DeathState() : EntityStateMachineState(STATE_DEATH, ANIMATION_STATE_DEATH)
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_FAINT = 1;
        public const int SUBSTATE_DROP = 2;

        private const int START_TIME = 159;
        private const int FAINT_TIME = 21;
        private const int DROP_TIME = 60;
        private const float DRIFT_SPEED = 3;
        private const float NEAR = 20;

        private static readonly Vector3 deathPosition = CENTER_POSITION with { Y = 100 };

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            entity.SetAnimationBool("Shake", true);
            entity.SetAnimationBool("FlapWing", false);
            machine.GetSubStateTimer(entity).ResetTime(START_TIME);
            entity.RemoveBuffs<FlyBuff>();
            StopSpinSound(entity);
        }

        public override void OnUpdateLogic(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateLogic(machine, entity);
            var step = machine.GetSubState(entity);
            if (step != SUBSTATE_DROP)
                Drift(entity);
            if (!machine.GetSubStateTimer(entity).RunToExpired())
                return;
            switch (step)
            {
                case SUBSTATE_START:
                    entity.SetAnimationBool("Shake", false);
                    machine.StartSubState(entity, SUBSTATE_FAINT, FAINT_TIME);
                    break;
                case SUBSTATE_FAINT:
                    entity.AddBuff<NightmareaperFallBuff>();
                    machine.StartSubState(entity, SUBSTATE_DROP, DROP_TIME);
                    break;
                case SUBSTATE_DROP:
                    entity.Remove();
                    break;
            }
        }

        private static void Drift(Entity entity)
        {
            entity.Velocity = Vector3.Zero;
            var way = deathPosition - entity.Position;
            if (way.Magnitude > NEAR)
                entity.Position += way.Normalized * DRIFT_SPEED;
        }
    }
}
