/*
 * Plays three long imitations, each written as a list of steps that end on a time or a goal and
 * run their Start, Update and sound on the way. SummonWitherState and GiantizeState build on
 * JokeState, which makes the chest invincible meanwhile; FireBreathState builds on SteppedState
 * and handles that buff itself. Figures, scale and mushroom are kept on the chest entity, not in
 * the state objects. Since a state can be left at any step, each OnExit puts back what its steps
 * may have changed.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

// Of the wither, the giant and the dragon.
public partial class LockedChest
{
    /// <summary>Builds the right figure out of the right blocks. Almost.</summary>
    public class SummonWitherState() : JokeState(STATE_SUMMON_WITHER,
    [
        new(SUBSTATE_SOULSAND1) { Time = 15, Start = PlaceBlocks },
        new(SUBSTATE_SOULSAND2) { Time = 15, Start = static chest => BuildBlock(chest, 1, VanillaSoundID.soulSand) },
        new(SUBSTATE_SOULSAND3) { Time = 15, Start = static chest => BuildBlock(chest, 2, VanillaSoundID.soulSand) },
        new(SUBSTATE_SOULSAND4) { Start = static chest => BuildBlock(chest, 3, VanillaSoundID.soulSand), Goal = IsOnGround },
        new(SUBSTATE_JUMP1) { Animation = ANIMATION_STATE_JUMP, Start = HopHigh, Goal = IsAtTop },
        new(SUBSTATE_SKULL1)
        {
            Animation = ANIMATION_STATE_JUMP,
            Start = static chest => BuildBlock(chest, 4, VanillaSoundID.stone),
            Goal = IsOnGround,
        },
        new(SUBSTATE_JUMP2) { Animation = ANIMATION_STATE_JUMP, Start = HopHigh, Goal = IsAtTop },
        new(SUBSTATE_SKULL2)
        {
            Animation = ANIMATION_STATE_JUMP,
            Start = static chest => BuildBlock(chest, 5, VanillaSoundID.stone),
            Goal = IsOnGround,
        },
        new(SUBSTATE_JUMP3) { Animation = ANIMATION_STATE_JUMP, Start = HopHigh, Goal = IsAtTop },
        new(SUBSTATE_SKULL3) { Animation = ANIMATION_STATE_JUMP, Start = SummonWither, Goal = IsOnGround },
        new(SUBSTATE_DUMB) { Time = 150 },
        new(SUBSTATE_END) { Time = 30, Sound = VanillaSoundID.pop, Start = static chest => SetEmote(chest, EMOTE_QUESTION) },
    ])
    {
        // The numbers name the steps listed above and start at 3, as in the other states built on
        // JokeState; those built directly on SteppedState start at 0.
        public const int SUBSTATE_SOULSAND1 = 3;
        public const int SUBSTATE_SOULSAND2 = 4;
        public const int SUBSTATE_SOULSAND3 = 5;
        public const int SUBSTATE_SOULSAND4 = 6;
        public const int SUBSTATE_JUMP1 = 7;
        public const int SUBSTATE_SKULL1 = 8;
        public const int SUBSTATE_JUMP2 = 9;
        public const int SUBSTATE_SKULL2 = 10;
        public const int SUBSTATE_JUMP3 = 11;
        public const int SUBSTATE_SKULL3 = 12;
        public const int SUBSTATE_DUMB = 13;
        public const int SUBSTATE_END = 14;

        private const float HIGH_HOP = 20;
        private const float BLOCKS_DISTANCE = 80;
        // Just above zero, so that a tiny rest of upward speed already counts as the top of the
        // hop.
        private const float TOP_SPEED = 0.00001f;

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            SetEmote(entity, EMOTE_NONE);
            // Blocks still standing here mean the figure was never finished, so they go with the
            // state. After a successful summoning the target is already null and this does
            // nothing.
            GetBlocks(entity)?.Die(instaKillEffects, entity);
            SetStateTargetID(entity, null);
        }

        private static void HopHigh(Entity chest) => Hop(chest, HIGH_HOP);
        // True once the chest no longer rises, and also while it falls. The next block is
        // therefore placed at the peak, and the step after it waits for the ground before the next
        // hop.
        private static bool IsAtTop(Entity chest) => chest.Velocity.Y <= TOP_SPEED;

        private static void PlaceBlocks(Entity chest)
        {
            chest.PlaySound(VanillaSoundID.wood);
            var position = chest.Position + chest.GetFacingDirection() * BLOCKS_DISTANCE;
            // If the spawn fails, no target is set. The next step then finds no blocks and
            // BuildBlock goes straight to the question.
            if (chest.SpawnWithParams(VanillaEffectID.witherSummoningBlocks, position) is not { } blocks)
                return;
            // The blocks are remembered by ID as the state's target; the later steps find them
            // through GetBlocks.
            SetStateTargetID(chest, new EntityID(blocks));
            blocks.PlaySound(VanillaSoundID.soulSand);
        }

        public static Entity? GetBlocks(Entity chest) => GetStateTarget(chest);

        // Moves the figure to the given stage: 1 to 3 are the soul sand steps, 4 and 5 the first
        // two skulls, and the last skull is left to SummonWither. If the blocks have been
        // destroyed in between, the remaining steps are dropped.
        public static void BuildBlock(Entity chest, int progress, NamespaceID soundID)
        {
            if (GetBlocks(chest) is not { } blocks)
            {
                ShowQuestion(chest);
                return;
            }

            blocks.SetModelProperty("Progress", progress);
            blocks.PlaySound(soundID);
        }

        // Jumps to the last step, past the 150 of SUBSTATE_DUMB, so a broken figure gets its
        // question mark at once.
        public static void ShowQuestion(Entity chest) => stateMachine.StartStep(chest, SUBSTATE_END);

        private static void SummonWither(Entity chest)
        {
            // Without blocks no wither appears, but the steps run on: the chest lands, waits and
            // then wonders as usual.
            if (GetBlocks(chest) is not { } blocks)
                return;
            blocks.PlaySound(VanillaSoundID.stone);
            blocks.Die(instaKillEffects, chest);
            // Spawned by the blocks and at their position, so the boss stands where the figure
            // stood and not where the chest is.
            blocks.Spawn(VanillaBossID.pinkWither, blocks.Position);
            // Clears the target so that OnExit does not kill the blocks a second time.
            SetStateTargetID(chest, null);
        }
    }

    /// <summary>A mushroom, and one very big landing.</summary>
    public class GiantizeState() : JokeState(STATE_GIANTIZE,
    [
        new(SUBSTATE_HOLD)
        {
            Time = 30,
            Sound = VanillaSoundID.wood,
            Start = static chest =>
            {
                // The mushroom's animation is set apart from the chest's own: held here, eaten in
                // the next step, and gone when the growth starts.
                SetMushroomState(chest, MUSHROOM_ANIMATION_STATE_HOLD);
                chest.PlaySound(VanillaSoundID.pop);
            },
        },
        new(SUBSTATE_EAT)
        {
            Animation = ANIMATION_STATE_OPEN_CHEST,
            Time = 18,
            Sound = VanillaSoundID.chestOpen,
            Start = static chest => SetMushroomState(chest, MUSHROOM_ANIMATION_STATE_EAT),
        },
        new(SUBSTATE_CLOSE) { Animation = ANIMATION_STATE_OPEN_CHEST, Pose = 1, Time = 30, Sound = VanillaSoundID.chestClose },
        new(SUBSTATE_GROW)
        {
            Time = 15,
            Sound = VanillaSoundID.growBig,
            Start = static chest => SetMushroomState(chest, MUSHROOM_ANIMATION_STATE_NONE),
            Update = static chest => Scale(chest, stateMachine.GetSubStateTimer(chest).GetPassedPercentage()),
        },
        new(SUBSTATE_JUMP)
        {
            Time = 30,
            Start = static chest => chest.PlaySound(VanillaSoundID.launch, GIANT_PITCH),
            Update = static chest => chest.Velocity = new Vector3(0, RISE_SPEED, 0),
        },
        new(SUBSTATE_FALL) { Update = static chest => FallTo(chest, GetJumpTargetPosition(chest), RISE_SPEED), Goal = IsOnGround },
        new(SUBSTATE_LAND) { Time = 30, Start = Land },
        new(SUBSTATE_SHRINK)
        {
            Time = 15,
            Sound = VanillaSoundID.shrink,
            Update = static chest => Scale(chest, stateMachine.GetSubStateTimer(chest).GetTimeoutPercentage()),
        },
    ])
    {
        // The full size in multiples of the normal one; Scale works out the sizes between.
        public const float MAX_SCALE = 8;
        public const int SUBSTATE_HOLD = 3;
        public const int SUBSTATE_EAT = 4;
        public const int SUBSTATE_CLOSE = 5;
        public const int SUBSTATE_GROW = 6;
        public const int SUBSTATE_JUMP = 7;
        public const int SUBSTATE_FALL = 8;
        public const int SUBSTATE_LAND = 9;
        public const int SUBSTATE_SHRINK = 10;

        private const int TARGET_COLUMN = 7;
        private const int TARGET_LANE = 3;
        private const float GIANT_PITCH = 0.5f;

        // Shared by all chests and used by Smash to find what lies under the landing.
        private static readonly Detector collisionDetector = new CollisionDetector(true);

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            SetMushroomState(entity, MUSHROOM_ANIMATION_STATE_NONE);
            // Needed when the state is cut short: the shrinking step would otherwise be the only
            // way back to normal size.
            SetScaleMultiplier(entity, Vector3.One);
            StopLeap(entity);
        }

        // Growth runs from 0 to 1 and gives a scale from 1 to 8; at 0.5 it is 1 + 7 * 0.5 = 4.5.
        // Growing passes the share of time gone by, shrinking the share still left, so both use
        // the same line.
        private static void Scale(Entity entity, float growth) => SetScaleMultiplier(entity, Vector3.One * (1 + (MAX_SCALE - 1) * growth));

        private static void Land(Entity entity)
        {
            // The fall is stopped before the crush. Shrinking comes only in the next step, so
            // Smash runs while the chest is still at full scale.
            entity.Velocity = Vector3.Zero;
            Smash(entity);
            entity.Level.PlaySound(VanillaSoundID.doom, GIANT_PITCH);
            entity.Level.ShakeScreen(45, 0, 30);
        }

        // Y is the chest's own current height, so the target differs from the chest only across
        // the ground, and the drop itself is left to FallTo.
        public static Vector3 GetJumpTargetPosition(Entity chest) =>
            chest.Level.GetEntityGridPosition(TARGET_COLUMN, TARGET_LANE) with { Y = chest.Position.Y };

        public static void Smash(Entity chest) => Crush(chest, collisionDetector, crushEffects);
    }

    /// <summary>Breathes fire, and catches it.</summary>
    public class FireBreathState() : SteppedState(STATE_FIREBREATH, ANIMATION_STATE_OPEN_CHEST,
    [
        new(SUBSTATE_OPEN) { Time = 15, Sound = VanillaSoundID.chestOpen },
        new(SUBSTATE_ROAR) { Time = 60, Start = static chest => RedDragon.Roar(chest, chest.GetCenter()) },
        new(SUBSTATE_FIREBREATH)
        {
            Time = 45,
            Sound = VanillaSoundID.dragonBreath,
            Start = static chest => chest.InflictBurning(BURNING_TIME, new EntitySourceReference(chest), BURNING_DAMAGE),
            Update = Breathe,
        },
        new(SUBSTATE_HOP1) { Sound = VanillaSoundID.lockedChestOuch, Start = Hop, Goal = IsOnGround },
        new(SUBSTATE_HOP2) { Sound = VanillaSoundID.wood, Start = Hop, Goal = IsOnGround },
        new(SUBSTATE_HOP3) { Sound = VanillaSoundID.wood, Start = Hop, Goal = IsOnGround },
    ])
    {
        public const int SUBSTATE_OPEN = 0;
        public const int SUBSTATE_ROAR = 1;
        public const int SUBSTATE_FIREBREATH = 2;
        public const int SUBSTATE_HOP1 = 3;
        public const int SUBSTATE_HOP2 = 4;
        public const int SUBSTATE_HOP3 = 5;

        private const int BREATH_INTERVAL = 6;
        // The chest sets itself alight when the breath begins. The burning is given 300 while the
        // breath step lasts 45, so the hops follow with much of it still to run.
        private const int BURNING_TIME = 300;
        private const float BURNING_DAMAGE = 20;
        private const float DAMAGE_FACTOR = 0.01f;
        private const float SPEED = 20;
        private const float MAX_ANGLE = 30;

        // Added to the centre of the chest, so the flames leave 48 below it.
        private static readonly Vector3 mouthOffset = new(0, -48, 0);

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            SetFlipX(entity, false);
            // Added here because SteppedState is the direct base; OnExit takes it off again,
            // however the state ends.
            entity.AddBuff<LockedChestInvincibleBuff>();
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            entity.RemoveBuffs<LockedChestInvincibleBuff>();
        }

        private static void Breathe(Entity chest)
        {
            var timer = stateMachine.GetSubStateTimer(chest);
            // The angle follows the share of the step gone by: -30 at the start, 0 halfway and 30
            // at the end. The clamp keeps it in that range should the share fall outside 0 to 1.
            if (timer.PassedInterval(BREATH_INTERVAL))
                ShootFireBreath(chest, -MAX_ANGLE + 2 * MAX_ANGLE * Math.Clamp(timer.GetPassedPercentage(), 0, 1));
        }

        public static void ShootFireBreath(Entity chest, float directionAngle)
        {
            var param = chest.GetSpawnParams();
            // Each puff deals a hundredth of the chest's damage, since many are shot in one
            // breath.
            param.SetProperty(VanillaEntityProps.DAMAGE, chest.GetDamage() * DAMAGE_FACTOR);
            // If the spawn returns null, the assignment is skipped.
            chest.Spawn(VanillaEffectID.dragonFireBreath, chest.GetCenter() + mouthOffset, param)
                ?.Velocity = GetNeckDirection(chest, directionAngle) * SPEED;
        }

        // Turns an angle in degrees into a direction on the ground plane, mirrored in X by the
        // facing. With a facing of 1, 0 gives (1, 0, 0) and 30 gives about (0.87, 0, -0.5), so the
        // sweep runs from positive to negative Z.
        public static Vector3 GetNeckDirection(Entity chest, float angle)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
            return new Vector3(cos * chest.GetFacingX(), 0, -sin);
        }
    }
}
