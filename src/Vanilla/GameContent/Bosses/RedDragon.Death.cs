namespace Lumo.Vanilla.GameContent.Bosses;

// It fades away. On the ship, the first time, it takes the ship with it.
public partial class RedDragon
{
    private const int FIRST_BROKEN_COLUMN = 2;

    private static readonly DamageEffectList shipwreckEffects = new(VanillaDamageEffects.INSTA_KILL);

    public class DeathState() : DyingState(STATE_DEATH, ANIMATION_STATE_DEATH, 2)
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_FADE = 1;
        public const int SUBSTATE_DISAPPEAR = 2;
        public const int SUBSTATE_SPECIAL = 3;

        public override int GetAnimationSubstate(int substate) => substate == SUBSTATE_SPECIAL ? 1 : 0;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            entity.PlaySound(VanillaSoundID.dragonHit);
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            SetTintMultiplier(entity, Color.White);
        }

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            var passed = machine.GetSubStateTimer(entity).GetPassedPercentage();
            switch (step)
            {
                case SUBSTATE_START:
                    Collapse(machine, entity);
                    if (over)
                        NextStep(machine, entity, EndsWithShip(entity) ? SUBSTATE_SPECIAL : SUBSTATE_FADE, 2);
                    break;
                case SUBSTATE_FADE:
                    var light = 1 - Math.Clamp(passed * 2, 0, 1);
                    SetTintMultiplier(entity, new Color(light, light, light));
                    if (over)
                        NextStep(machine, entity, SUBSTATE_DISAPPEAR, 1);
                    break;
                case SUBSTATE_DISAPPEAR:
                    SetTintMultiplier(entity, new Color(0, 0, 0, 1 - Math.Clamp(passed, 0, 1)));
                    if (over)
                        entity.Remove();
                    break;
                case SUBSTATE_SPECIAL when over:
                    machine.StartState(entity, STATE_DEATH_ROAR);
                    break;
            }
        }

        private static bool EndsWithShip(Entity entity) => entity.Level.AreaID == VanillaAreaID.ship && entity.Level.IsFirstAdventure();
    }

    public class DeathRoarState() : DyingState(STATE_DEATH_ROAR, ANIMATION_STATE_SPIT, 1)
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_ROAR = 1;
        public const int SUBSTATE_END = 2;

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            if (!over)
                return;
            switch (step)
            {
                case SUBSTATE_START:
                    Roar(entity);
                    NextStep(machine, entity, SUBSTATE_ROAR, ROAR_SECONDS);
                    break;
                case SUBSTATE_ROAR:
                    NextStep(machine, entity, SUBSTATE_END, 0.5f);
                    break;
                case SUBSTATE_END:
                    machine.StartState(entity, STATE_DEATH_FLY);
                    break;
            }
        }
    }

    public class DeathFlyState() : DyingState(STATE_DEATH_FLY, ANIMATION_STATE_DEATH_FLY, 4 / 3f)
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_FLY = 1;
        public const int SUBSTATE_DAMAGED = 2;
        public const int SUBSTATE_FALL = 3;
        public const int SUBSTATE_SMASHED = 4;

        private const float DEPTH = -2000;
        private const float FAST = 10;
        private const float SLOW = 5;
        private const int GROWL_INTERVAL = 60;

        public override int GetAnimationSubstate(int substate) => (substate + 1) / 2;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            SetGravityMultiplier(entity, 0);
            SetGroundLimitOffset(entity, DEPTH);
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            SetGravityMultiplier(entity, 1);
            SetGroundLimitOffset(entity, 0);
        }

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            switch (step)
            {
                case SUBSTATE_START:
                    entity.Velocity = Vector3.Up * FAST;
                    BeatWings(machine, entity);
                    if (!over)
                        break;
                    entity.PlaySound(VanillaSoundID.dragonGrowl);
                    NextStep(machine, entity, SUBSTATE_FLY, 5);
                    break;
                case SUBSTATE_FLY:
                    entity.Velocity = Vector3.Up * SLOW;
                    BeatWings(machine, entity);
                    if (machine.GetSubStateTimer(entity).PassedInterval(GROWL_INTERVAL))
                        entity.PlaySound(VanillaSoundID.dragonGrowl);
                    if (!over)
                        break;
                    entity.Level.ShakeScreen(10, 0, 15);
                    entity.PlaySound(VanillaSoundID.dragonHit);
                    SetGravityMultiplier(entity, 1);
                    NextStep(machine, entity, SUBSTATE_DAMAGED, 1);
                    break;
                case SUBSTATE_DAMAGED when over:
                    entity.PlaySound(VanillaSoundID.dragonEnd);
                    machine.StartSubState(entity, SUBSTATE_FALL);
                    break;
                case SUBSTATE_FALL when entity.IsOnGround:
                    SmashShip(entity);
                    NextStep(machine, entity, SUBSTATE_SMASHED, 5);
                    break;
                case SUBSTATE_SMASHED when over:
                    entity.Remove();
                    break;
            }
        }

        public static void SmashShip(Entity entity)
        {
            const float BLAST_RADIUS = 1000;
            var level = entity.Level;
            level.ShakeScreen(30, 0, 60);
            Explosion.Spawn(entity, entity.Position, BLAST_RADIUS);
            entity.PlaySound(VanillaSoundID.explosion);
            entity.PlaySound(VanillaSoundID.meteorLand);
            if (level.AreaID != VanillaAreaID.ship)
                return;
            level.GetAreaModelInterface()?.SetModelProperty("Broken", true);
            DestroyShipEntities(entity);
            DestroyShipGrids(level);
            if (entity.Spawn(VanillaEffectID.fallenEndShip, new Vector3(1400, 0, 0)) is { } ship)
                ship.Velocity = ship.Velocity with { Y = entity.Velocity.Y };
        }

        public static void DestroyShipEntities(Entity dragon)
        {
            foreach (var entity in dragon.Level.FindEntities(static other => other.GetColumn() >= FIRST_BROKEN_COLUMN && other.ExistsAndAlive()))
            {
                if (entity.IsVulnerableEntity())
                    entity.Die(shipwreckEffects, dragon);
                else if (entity.IsEntityOf(VanillaEffectID.gridFire) || entity.IsEntityOf(VanillaEffectID.waterStain))
                    entity.Remove();
            }
        }

        public static void DestroyShipGrids(LevelEngine level)
        {
            foreach (var grid in level.GetAllGrids())
            {
                if (grid is null || grid.Column < FIRST_BROKEN_COLUMN)
                    continue;
                grid.RemoveBuffs(VanillaBuffID.Grid.goldenGrid);
                grid.AddBuff(VanillaBuffID.Grid.shipBrokenGrid);
            }
        }
    }
}
