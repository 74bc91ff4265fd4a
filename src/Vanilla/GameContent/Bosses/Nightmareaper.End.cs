namespace Lumo.Vanilla.GameContent.Bosses;

public partial class Nightmareaper
{
    /// <summary>Out of patience: pulls the walls shut.</summary>
    public class EnragedState() : SteppedState(STATE_ENRAGE, ANIMATION_STATE_ENRAGE,
    [
        new(SUBSTATE_START) { Time = 30, Sound = VanillaSoundID.nightmareaperRage, Start = Rage, Update = Stay },
        new(SUBSTATE_EXTEND) { Time = 15, Start = ExtendArms, Update = Reach },
        new(SUBSTATE_INSERT) { Time = 15, Sound = VanillaSoundID.smash, Start = GrabWalls, Update = Hold },
        new(SUBSTATE_PULL) { Time = 15, Start = PullWalls, Update = Reach, Goal = static reaper => false },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_EXTEND = 1;
        public const int SUBSTATE_INSERT = 2;
        public const int SUBSTATE_PULL = 3;

        private const float SHAKE = 20;
        private const int SHAKE_TIME = 15;
        private const float STAY = 0.9f;

        private static void Rage(Entity entity)
        {
            entity.Velocity = Vector3.Zero;
            entity.SetAnimationBool("FlapWing", false);
            entity.SetAnimationBool("Shake", true);
            entity.SetModelProperty("RageState", 0);
            foreach (var walls in FindWalls(entity))
                CrushingWalls.Enrage(walls);
            CancelDarkness(entity.Level);
        }

        private static void ExtendArms(Entity entity)
        {
            entity.SetModelProperty("RageState", 1);
            entity.SetModelProperty("RageProgress", 0f);
            entity.SetAnimationBool("Shake", false);
        }

        private static void GrabWalls(Entity entity)
        {
            entity.Level.ShakeScreen(SHAKE, 0, SHAKE_TIME);
            foreach (var walls in FindWalls(entity))
                CrushingWalls.Shake(walls, SHAKE, 0, SHAKE_TIME);
        }

        private static void PullWalls(Entity entity)
        {
            entity.SetModelProperty("RageState", 2);
            entity.SetModelProperty("RageProgress", 0f);
            foreach (var walls in FindWalls(entity))
                CrushingWalls.Close(walls);
        }

        private static void Stay(Entity entity) => entity.Position = CENTER_POSITION + (entity.Position - CENTER_POSITION) * STAY;

        private static void Reach(Entity entity)
        {
            Stay(entity);
            entity.SetModelProperty("RageProgress", stateMachine.GetSubStateTimer(entity).GetPassedPercentage());
        }

        private static void Hold(Entity entity)
        {
            Stay(entity);
            entity.SetModelProperty("RageProgress", 1f);
        }

        private static Entity[] FindWalls(Entity entity) => entity.Level.FindEntities(VanillaEffectID.crushingWalls);
    }

    public class DeathState() : SteppedState(STATE_DEATH, ANIMATION_STATE_DEATH,
    [
        new(SUBSTATE_START) { Time = 159, Start = Tremble, Update = Drift },
        new(SUBSTATE_FAINT) { Time = 21, Start = static reaper => reaper.SetAnimationBool("Shake", false), Update = Drift },
        new(SUBSTATE_DROP)
        {
            Time = 60,
            Start = static reaper => reaper.AddBuff<NightmareaperFallBuff>(),
            Then = static reaper => reaper.Remove(),
        },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_FAINT = 1;
        public const int SUBSTATE_DROP = 2;

        private const float DRIFT_SPEED = 3;
        private const float NEAR = 20;

        private static readonly Vector3 deathPosition = CENTER_POSITION with { Y = 100 };

        protected override bool RunsWithoutAI => true;

        private static void Tremble(Entity entity)
        {
            entity.SetAnimationBool("Shake", true);
            entity.SetAnimationBool("FlapWing", false);
            entity.RemoveBuffs<FlyBuff>();
            StopSpinSound(entity);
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
