/*
 * Holds the wing attack, the flight over the lawn and the tail swipe. Flapping ends in tornadoes,
 * whose number and kind depend on the phase. The flight takes off, picks a lane, breathes fire
 * along it, glides back and lands, where it blows up the burning cells and passes straight to a
 * tail swipe. The swipe plays one of two mirrored pairs of steps and then returns to idle.
 * Rotation, gravity and the fire in the mouth are set on the entity during these states, and each
 * OnExit puts its own back in order.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class RedDragon
{
    public const float FLY_SPEED = 50;
    /// <summary>
    /// Multiplies the dragon's current damage, so a damage of 100 gives 300 for each burning cell.
    /// </summary>
    public const float FIRE_EXPLOSION_DAMAGE_MULTIPLIER = 3;
    public const int TAIL_SWIPE_COLUMN_RANGE = 6;
    /// <summary>
    /// Both lane limits are inclusive and relative to the dragon's lane: -2 to 2 makes five lanes.
    /// </summary>
    public const int TAIL_SWIPE_LANE_RANGE_START = -2;
    public const int TAIL_SWIPE_LANE_RANGE_END = 2;

    private static readonly DamageEffectList gridFireEffects = new(VanillaDamageEffects.EXPLOSION, VanillaDamageEffects.FIRE);
    /// <summary>
    /// Tells the victim's Die that it was thrown off the lawn rather than hurt.
    /// </summary>
    private static readonly DamageEffectList overboardEffects = new(VanillaDamageEffects.OUT_OF_BOUND);

    public class FlapWingsState() : LivingState(STATE_FLAP_WINGS, ANIMATION_STATE_FLAP_WINGS,
    [
        new(SUBSTATE_START) { Seconds = 2 / 3f },
        new(SUBSTATE_FLAP_1) { Seconds = 1, Sound = VanillaSoundID.dragonWings },
        new(SUBSTATE_FLAP_2) { Seconds = 1, Sound = VanillaSoundID.dragonWings },
        new(SUBSTATE_END) { Seconds = 0.5833f, Sound = VanillaSoundID.dragonWings, Start = BlowAway },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_FLAP_1 = 1;
        public const int SUBSTATE_FLAP_2 = 2;
        public const int SUBSTATE_END = 3;

        private const float SPEED = 2;
        private const float FIRE_SPEED = 4;
        private const int VARIANT_WIND = 0;

        // The fire shows from the first step as a warning of the burning tornado; the tornado
        // itself depends on the phase, not on this flag.
        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            if (GetPhase(entity) == PHASE_2)
                SetFireInMouth(entity, true);
        }

        // BlowAway already clears the fire, but death can end the state before that step is
        // reached.
        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            SetFireInMouth(entity, false);
        }

        // Runs once, as the last step begins, so the two flaps before it are only a warning.
        private static void BlowAway(Entity entity)
        {
            entity.PlaySound(VanillaSoundID.dragonGrowl);
            entity.Level.ShakeScreen(10, 0, 15);
            ShootTornado(entity);
            SetFireInMouth(entity, false);
        }

        /// <summary>Its own lane first, then the next on both sides, and so on.</summary>
        public static void ShootTornado(Entity entity)
        {
            var burning = GetPhase(entity) == PHASE_2;
            // The burning tornado comes alone, in the dragon's own lane; otherwise the level
            // decides the count.
            var count = burning ? 1 : entity.Level.GetRedDragonTornadoCount();
            for (var i = 0; i < count; i++)
            {
                // (i + 1) / 2 is the distance and odd i goes to higher lanes: i = 0, 1, 2, 3, 4
                // gives offsets 0, +1, -1, +2, -2. A lane off the lawn is dropped without a
                // replacement, so from lane 0 a count of 3 yields two tornadoes, in lanes 0 and 1.
                var lane = entity.GetLane() + (i + 1) / 2 * (i % 2 == 1 ? 1 : -1);
                if (lane >= 0 && lane < entity.Level.GetMaxLaneCount())
                    ShootTornado(entity, lane, burning);
            }
        }

        private static void ShootTornado(Entity entity, int lane, bool burning)
        {
            var param = entity.GetSpawnParams();
            // The variant goes in with the spawn parameters, so the tornado has it from the moment
            // it is created.
            param.SetProperty(LogicEntityProps.VARIANT, burning ? Tornado.VARIANT_FIRE : VARIANT_WIND);
            // Only Z is replaced: the tornadoes start side by side at the same X, each on the
            // centre line of its lane.
            var position = GetTornadoSourcePosition(entity) with { Z = entity.Level.GetEntityLaneZ(lane) };
            // Spawning can yield nothing; that lane is then skipped and the loop goes on.
            if (entity.Spawn(VanillaEffectID.tornado, position, param) is not { } tornado)
                return;
            tornado.Velocity = entity.GetFacingDirection() * (burning ? FIRE_SPEED : SPEED);
            if (burning)
                tornado.PlaySound(VanillaSoundID.refuel);
        }
    }

    /// <summary>Over the whole lawn and back, breathing fire on one lane. Death waits until it has landed.</summary>
    public class FlyState() : SteppedState(STATE_FLY, ANIMATION_STATE_FLY,
    [
        new(SUBSTATE_START) { Seconds = 4 / 3f, Update = TakeOff },
        new(SUBSTATE_FLY) { Pose = 1, Seconds = 1, Sound = VanillaSoundID.dragonGrowl, Start = Shake, Update = Hover },
        new(SUBSTATE_GLIDE) { Pose = 2, Seconds = 1.5f, Sound = VanillaSoundID.fireBreathBig, Start = ChooseLane, Update = Glide },
        new(SUBSTATE_GLIDE_BACK)
        {
            Pose = 2,
            Start = static dragon => SetRotation(dragon, HALF_TURN),
            Update = static dragon => dragon.Velocity = GetGlideVelocity(dragon),
            Goal = IsOnGround,
        },
        new(SUBSTATE_LAND)
        {
            Pose = 3,
            Seconds = 1,
            Sound = VanillaSoundID.meteorLand,
            Start = Land,
            Update = SettleDown,
            Then = SwipeTail,
        },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_FLY = 1;
        public const int SUBSTATE_GLIDE = 2;
        public const int SUBSTATE_GLIDE_BACK = 3;
        public const int SUBSTATE_LAND = 4;

        private const float RISE_SPEED = 5;
        private const float BACK_SPEED = 10;
        private const float LEAN = 0.3f;
        // Five times the normal breath speed, as the fire has to reach the ground while the dragon
        // rushes over it.
        private const float BREATH_SPEED = FIRE_BREATH_SPEED * 5;

        // Without gravity the take-off speed isn't eaten up, and the hover can hold its height.
        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            SetGravityMultiplier(entity, 0);
        }

        // Resets all that the flight changes. It also wipes any rotation set before the state is
        // left, which SwipeTail has to allow for.
        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            SetFireInMouth(entity, false);
            SetRotation(entity, 0);
            SetGravityMultiplier(entity, 1);
        }

        // Rises by 5 and backs off by 10 per unit of time, which makes room for the run over the
        // lawn.
        private static void TakeOff(Entity entity)
        {
            entity.Velocity = Vector3.Up * RISE_SPEED - entity.GetFacingDirection() * BACK_SPEED;
            BeatWings(entity);
        }

        private static void Shake(Entity entity) => entity.Level.ShakeScreen(10, 0, 15);

        private static void Hover(Entity entity)
        {
            entity.Velocity = Damp(entity.Velocity, Vector3.Zero);
            BeatWings(entity);
        }

        // Jumps to the lane at once instead of flying there. The lane stays fixed during the
        // glide, since the velocity has no Z part.
        private static void ChooseLane(Entity entity)
        {
            entity.Position = entity.Position with { Z = entity.Level.GetEntityLaneZ(FindRandomLaneWithEnemy(entity)) };
            entity.PlaySound(VanillaSoundID.dragonGrowl);
        }

        // Fires on each update, so the breath leaves an unbroken trail under the path. The short
        // shake is renewed each time and dies away soon after the glide ends.
        private static void Glide(Entity entity)
        {
            ShootBreath(entity);
            entity.Level.ShakeScreen(10, 0, 2);
            entity.Velocity = entity.GetFacingDirection() * FLY_SPEED;
        }

        // Called at the start of the landing step, so the cells lit on the way out explode once,
        // at touchdown.
        private static void Land(Entity entity)
        {
            entity.Level.ShakeScreen(20, 0, 30);
            DetonateFireGrids(entity);
        }

        private static void SwipeTail(Entity entity)
        {
            // Starting the next state runs this state's OnExit, which sets the rotation to 0. The
            // half turn must therefore come last, or it would be lost and the dragon would swipe
            // the wrong way round.
            stateMachine.StartState(entity, STATE_TAIL_SWIPE);
            stateMachine.StartSubState(entity, TailSwipeState.GetRandomReadySubstate(entity.RNG));
            SetRotation(entity, HALF_TURN);
        }

        public static void ShootBreath(Entity entity)
        {
            // Points mostly down with a slight lean forward: (0.3, -1) has length 1.044, so it
            // becomes about (0.287, -0.958). Normalizing keeps LEAN from changing the speed.
            var direction = new Vector3(LEAN * entity.GetFacingX(), -1, 0).Normalized;
            // Places the mouth straight ahead, 140 + 260 = 400 from the dragon, and leaves the
            // head rotation out of account, unlike GetSpitSourcePosition.
            var position = GetNeckRootPosition(entity) + entity.GetFacingDirection() * NECK_LENGTH;
            SpawnBreath(entity, position, direction * BREATH_SPEED, SHORT_BREATH);
        }

        /// <summary>The cells that it set on fire go up.</summary>
        public static void DetonateFireGrids(Entity entity)
        {
            var radius = entity.Level.GetRedDragonFireExplosionRadius();
            // Only fires on the dragon's own side count. Each one explodes separately at its own
            // centre, so neighbouring blasts can overlap and hit the same target more than once.
            foreach (var fire in entity.Level.FindEntities(other => other.IsEntityOf(VanillaEffectID.gridFire) && other.IsFriendly(entity)))
            {
                var center = fire.GetCenter();
                fire.Explode(center, radius, entity.GetFaction(), entity.GetDamage() * FIRE_EXPLOSION_DAMAGE_MULTIPLIER, gridFireEffects);
                // The visible blast uses the same radius as the damage; it may fail to spawn,
                // which doesn't affect the damage.
                Explosion.Spawn(fire, center, radius)?.SetTint(Color.Red);
                entity.PlaySound(VanillaSoundID.explosion);
                entity.PlaySound(VanillaSoundID.impact);
            }
        }
    }

    /// <summary>Throws the contraptions of five lanes one lane aside.</summary>
    public class TailSwipeState() : LivingState(STATE_TAIL_SWIPE, ANIMATION_STATE_TAIL_SWIPE,
    [
        new(SUBSTATE_CLOCKWISE_READY) { Seconds = 2 / 3f, Then = static dragon => stateMachine.StartStep(dragon, SUBSTATE_CLOCKWISE) },
        new(SUBSTATE_COUNTERCLOCKWISE_READY)
        {
            Pose = 1,
            Seconds = 2 / 3f,
            Then = static dragon => stateMachine.StartStep(dragon, SUBSTATE_COUNTERCLOCKWISE),
        },
        new(SUBSTATE_CLOCKWISE)
        {
            Pose = 2,
            Seconds = 1,
            Sound = VanillaSoundID.fling,
            Update = static dragon => SwipeInTime(dragon, -1),
            Then = static dragon => stateMachine.StartState(dragon, STATE_IDLE),
        },
        new(SUBSTATE_COUNTERCLOCKWISE)
        {
            Pose = 3,
            Seconds = 1,
            Sound = VanillaSoundID.fling,
            Update = static dragon => SwipeInTime(dragon, 1),
        },
    ])
    {
        // The two ready steps must keep numbers 0 and 1, because the random choice is used
        // directly as a step number. The paths are 0 to 2 and 1 to 3, so the Then of each ready
        // step jumps over a row, and step 2 goes to idle so as not to run on into step 3.
        public const int SUBSTATE_CLOCKWISE_READY = 0;
        public const int SUBSTATE_COUNTERCLOCKWISE_READY = 1;
        public const int SUBSTATE_CLOCKWISE = 2;
        public const int SUBSTATE_COUNTERCLOCKWISE = 3;

        private const int HIT_TIME = 3;
        private const int READY_STEPS = 2;
        private const float PUNCH_PITCH = 0.75f;

        public static int GetRandomReadySubstate(RandomGenerator rng) => rng.Next(READY_STEPS);

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            // Adds half a turn and wraps: after the flight it enters with 180, and (180 + 180) %
            // 360 leaves 0. Whoever starts this state must set the rotation with this turn in
            // mind.
            SetRotation(entity, (GetRotation(entity) + HALF_TURN) % (2 * HALF_TURN));
        }

        // The hit falls on one frame near the start of the swipe, not on each update, so a
        // contraption isn't pushed along lane after lane.
        private static void SwipeInTime(Entity entity, int laneDirection)
        {
            if (stateMachine.GetSubStateTimer(entity).PassedFrameFromMax(HIT_TIME))
                Swipe(entity, laneDirection);
        }

        public static void Swipe(Entity entity, int laneDirection)
        {
            var level = entity.Level;
            var (column, lane) = (entity.GetColumn(), entity.GetLane());
            // The six columns lie in front of the dragon. Facing left from column 9 they are 3 to
            // 8, without its own; facing right from column 0 they are 0 to 5, with its own.
            var first = entity.IsFacingLeft() ? column - TAIL_SWIPE_COLUMN_RANGE : column;
            for (var x = first; x < first + TAIL_SWIPE_COLUMN_RANGE; x++)
            {
                for (var y = lane + TAIL_SWIPE_LANE_RANGE_START; y <= lane + TAIL_SWIPE_LANE_RANGE_END; y++)
                {
                    // Columns and lanes beyond the lawn have no grid and are passed over, so the
                    // range needs no clamping.
                    if (level.GetGrid(x, y) is { } grid)
                        Swipe(entity, grid, laneDirection);
                }
            }
        }

        private static void Swipe(Entity entity, LawnGrid grid, int laneDirection)
        {
            foreach (var contraption in grid.GetEntities())
            {
                // Spares whatever isn't a plant or isn't hostile to the dragon, including
                // contraptions on its own side.
                if (contraption.Type != EntityTypes.PLANT || !contraption.IsHostile(entity))
                    continue;
                // With no cell on that side the contraption falls off the lawn and dies: from lane
                // 0 with direction -1 the target is lane -1, which doesn't exist. Otherwise it
                // keeps its column and moves to the next lane.
                if (entity.Level.GetGrid(grid.Column, grid.Lane + laneDirection) is null)
                    contraption.Die(overboardEffects, entity);
                else
                    contraption.StartChangingGrid(grid.Column, grid.Lane + laneDirection);
                contraption.PlaySound(VanillaSoundID.punch, PUNCH_PITCH);
            }
        }
    }
}
