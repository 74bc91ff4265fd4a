/*
 * Plays the dragon's death as a chain of states, each a list of timed steps. DeathState lets it
 * collapse and then chooses: either it darkens, turns transparent and is removed, or it goes on to
 * DeathRoarState and from there to DeathFlyState. In that last flight it climbs, loses its lift
 * and falls, and SmashShip wrecks the ship where it lands. Tint, gravity and ground limit are
 * changed on the way, and the state that changed them puts them back in OnExit.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

// It fades away. On the ship, the first time, it takes the ship with it.
public partial class RedDragon
{
    private const int FIRST_BROKEN_COLUMN = 2;

    private static readonly DamageEffectList shipwreckEffects = new(VanillaDamageEffects.INSTA_KILL);

    public class DeathState() : DyingState(STATE_DEATH, ANIMATION_STATE_DEATH,
    [
        new(SUBSTATE_START)
        {
            Seconds = 2,
            Sound = VanillaSoundID.dragonHit,
            Update = Collapse,
            Then = static dragon => stateMachine.StartStep(dragon, EndsWithShip(dragon) ? SUBSTATE_SPECIAL : SUBSTATE_FADE),
        },
        new(SUBSTATE_FADE) { Seconds = 2, Update = Darken },
        new(SUBSTATE_DISAPPEAR) { Seconds = 1, Update = Disappear, Then = static dragon => dragon.Remove() },
        new(SUBSTATE_SPECIAL) { Pose = 1, Seconds = 2, Then = static dragon => stateMachine.StartState(dragon, STATE_DEATH_ROAR) },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_FADE = 1;
        public const int SUBSTATE_DISAPPEAR = 2;
        public const int SUBSTATE_SPECIAL = 3;

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            // Undoes the darkening, so the tint does not outlast this state.
            SetTintMultiplier(entity, Color.White);
        }

        private static void Darken(Entity entity)
        {
            // Doubled, so the dragon is black halfway through the step: a quarter of the way in,
            // light is 1 - 0.5 = 0.5, and from the half on it is 0. The clamp keeps it from going
            // negative.
            var light = 1 - Math.Clamp(stateMachine.GetSubStateTimer(entity).GetPassedPercentage() * 2, 0, 1);
            SetTintMultiplier(entity, new Color(light, light, light));
        }

        private static void Disappear(Entity entity)
        {
            var passed = Math.Clamp(stateMachine.GetSubStateTimer(entity).GetPassedPercentage(), 0, 1);
            // Stays at the black that Darken ended with and lowers only the alpha, from 1 to 0, so
            // there is no jump in colour between the two steps.
            SetTintMultiplier(entity, new Color(0, 0, 0, 1 - passed));
        }

        private static bool EndsWithShip(Entity entity) => entity.Level.AreaID == VanillaAreaID.ship && entity.Level.IsFirstAdventure();
    }

    public class DeathRoarState() : DyingState(STATE_DEATH_ROAR, ANIMATION_STATE_SPIT,
    [
        new(SUBSTATE_START) { Seconds = 1 },
        new(SUBSTATE_ROAR) { Pose = 1, Seconds = ROAR_SECONDS, Start = Roar },
        new(SUBSTATE_END) { Pose = 2, Seconds = 0.5f, Then = static dragon => stateMachine.StartState(dragon, STATE_DEATH_FLY) },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_ROAR = 1;
        public const int SUBSTATE_END = 2;
    }

    /// <summary>
    /// The steps are timed except for the fall, which lasts until the dragon reaches the ground.
    /// After the crash it stays for five more seconds before it is removed.
    /// </summary>
    public class DeathFlyState() : DyingState(STATE_DEATH_FLY, ANIMATION_STATE_DEATH_FLY,
    [
        new(SUBSTATE_START) { Seconds = 4 / 3f, Update = static dragon => Rise(dragon, 10) },
        new(SUBSTATE_FLY) { Pose = 1, Seconds = 5, Sound = VanillaSoundID.dragonGrowl, Start = LeaveSight, Update = Struggle },
        new(SUBSTATE_DAMAGED) { Pose = 1, Seconds = 1, Sound = VanillaSoundID.dragonHit, Start = LoseWings },
        new(SUBSTATE_FALL) { Pose = 2, Sound = VanillaSoundID.dragonEnd, Goal = IsOnGround },
        new(SUBSTATE_SMASHED) { Pose = 2, Seconds = 5, Start = SmashShip, Then = static dragon => dragon.Remove() },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_FLY = 1;
        public const int SUBSTATE_DAMAGED = 2;
        public const int SUBSTATE_FALL = 3;
        public const int SUBSTATE_SMASHED = 4;

        private const float DEPTH = -2000;
        private const int GROWL_INTERVAL = 60;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            // Without gravity the climb keeps the speed that Rise sets. LoseWings turns it on
            // again for the fall.
            SetGravityMultiplier(entity, 0);
            // Lowers the ground under the dragon, so that the fall can go on far below the usual
            // level before it counts as landed.
            SetGroundLimitOffset(entity, DEPTH);
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            // Both values live on the entity and not in the state, so they have to be put back by
            // hand.
            base.OnExit(machine, entity);
            SetGravityMultiplier(entity, 1);
            SetGroundLimitOffset(entity, 0);
        }

        private static void Rise(Entity entity, float speed)
        {
            // Sets the whole velocity on each update, which stops any sideways drift and keeps the
            // climb even: 10 at first, 5 while it struggles.
            entity.Velocity = Vector3.Up * speed;
            BeatWings(entity);
        }

        // From here on, only its shadow is seen.
        private static void LeaveSight(Entity entity) => entity.Level.GetAreaModelInterface()?.TriggerAnimation("LastFlight");

        private static void Struggle(Entity entity)
        {
            Rise(entity, 5);
            // Repeats the growl that the step already plays as its own sound.
            if (stateMachine.GetSubStateTimer(entity).PassedInterval(GROWL_INTERVAL))
                entity.PlaySound(VanillaSoundID.dragonGrowl);
        }

        private static void LoseWings(Entity entity)
        {
            entity.Level.ShakeScreen(10, 0, 15);
            // Rise is not called in this step any more, so with gravity back the last upward speed
            // is used up and the dragon begins to drop.
            SetGravityMultiplier(entity, 1);
        }

        public static void SmashShip(Entity entity)
        {
            const float BLAST_RADIUS = 1000;
            var level = entity.Level;
            level.ShakeScreen(30, 0, 60);
            Explosion.Spawn(entity, entity.Position, BLAST_RADIUS);
            entity.PlaySound(VanillaSoundID.explosion);
            entity.PlaySound(VanillaSoundID.meteorLand);
            // Shaking, blast and sounds come in any area. The broken model, the wrecked entities
            // and grids and the falling ship make sense only here.
            if (level.AreaID != VanillaAreaID.ship)
                return;
            level.GetAreaModelInterface()?.SetModelProperty("Broken", true);
            DestroyShipEntities(entity);
            DestroyShipGrids(level);
            // The wreck takes over the dragon's vertical speed, so that the two move down
            // together. If nothing was spawned, this is skipped.
            if (entity.Spawn(VanillaEffectID.fallenEndShip, new Vector3(1400, 0, 0)) is { } ship)
                ship.Velocity = ship.Velocity with { Y = entity.Velocity.Y };
        }

        public static void DestroyShipEntities(Entity dragon)
        {
            // Anything in columns below 2 is spared. Further on, what is vulnerable dies with the
            // dragon as the source, while fires and water stains are simply taken away; other
            // entities stay.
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
                // The golden buff goes first, so no grid ends up both golden and broken.
                grid.RemoveBuffs(VanillaBuffID.Grid.goldenGrid);
                grid.AddBuff(VanillaBuffID.Grid.shipBrokenGrid);
            }
        }
    }
}
