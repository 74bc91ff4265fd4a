/*
 * Four attacks, each a SteppedState whose steps carry a time, a goal or callbacks. The callbacks
 * are static and receive the boss, so what must last between updates, such as the bullet angle and
 * its timer, is kept with her. Hammer and camera may lead straight into a backflip when
 * CanBackflip finds room for it. Hammer and gap bomb both make their bombs through the outer
 * ThrowBomb.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class Daziz
{
    private static readonly DamageEffectList hammerEffects = new(
        VanillaDamageEffects.IMPACT, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN);

    /// <summary>Rings of bullets that turn one way in red, and back in blue.</summary>
    public class DanmakuState() : SteppedState(STATE_DANMAKU, ANIMATION_STATE_DANMAKU,
    [
        new(SUBSTATE_ROTATE_1) { Time = 30, Update = static daziz => FireRings(daziz, false) },
        new(SUBSTATE_ROTATE_2) { Time = 30, Update = static daziz => FireRings(daziz, true) },
    ])
    {
        public const int SUBSTATE_ROTATE_1 = 0;
        public const int SUBSTATE_ROTATE_2 = 1;
        public const int SUBSTATE_ROTATE_3 = 2;

        // Degrees between one ring and the next; since the angle is stored, successive rings form
        // a spiral.
        private const float TURN = 5;
        private const int BULLETS = 6;
        private const float BULLET_SPEED = 3;
        private const float BULLET_DAMAGE = 0.5f;
        private const float VOLUME = 0.5f;

        private static void FireRings(Entity entity, bool back)
        {
            // Runs on each update of a step, but fires only when the timer expires; without a
            // timer nothing is fired.
            if (GetDanmakuTimer(entity) is not { } interval || !interval.RunToExpired())
                return;
            interval.Reset();
            FireRing(entity, back);
        }

        private static void FireRing(Entity entity, bool back)
        {
            var angle = GetBulletAngle(entity) + (back ? -TURN : TURN);
            // Wraps the angle into one turn: 358 + 5 = 363 becomes 3, and 2 - 5 = -3 becomes 357.
            // The clamp holds the result in range if rounding goes astray.
            angle = Math.Clamp(angle - MathF.Floor(angle / 360) * 360, 0, 360);
            SetBulletAngle(entity, angle);
            for (var i = 0; i < BULLETS; i++)
            {
                // Six bullets stand 60 degrees apart and fly level: angle 0 goes along +X, 90
                // along +Z.
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle + i * 360f / BULLETS));
                var param = entity.GetShootParams();
                param.projectileID = VanillaProjectileID.dazizBullet;
                param.position = entity.GetCenter();
                param.velocity = new Vector3(cos * BULLET_SPEED, 0, sin * BULLET_SPEED);
                param.damage = entity.GetDamage() * BULLET_DAMAGE;
                entity.ShootProjectile(param)?.SetHSVToColor(back ? Color.Blue : Color.Red);
            }

            entity.PlaySound(VanillaSoundID.danmaku, 1, VOLUME);
        }
    }

    /// <summary>
    /// Leaps at the target chosen by GetNextState, strikes where she comes down, then either
    /// backflips away from a bomb or returns to idle.
    /// </summary>
    public class HammerState() : SteppedState(STATE_HAMMER, ANIMATION_STATE_HAMMER,
    [
        new(SUBSTATE_RAISE) { Time = 17, Start = LeapAtTarget },
        new(SUBSTATE_HAMMERED) { Time = 8, Start = Smash, Then = LeaveBomb },
    ])
    {
        public const int SUBSTATE_RAISE = 0;
        public const int SUBSTATE_HAMMERED = 1;

        private const float LEAP_TIME = 6.6667f;

        private static void LeapAtTarget(Entity entity)
        {
            // The target was stored before this state began and may have died since; then her
            // velocity is left unchanged.
            if (entity.Target is { } target && target.ExistsAndAlive())
                entity.Velocity = (target.Position - entity.Position) / LEAP_TIME;
        }

        private static void LeaveBomb(Entity entity)
        {
            // Needs both enough enemies and room behind her. The backflip is started first and the
            // bomb then rises from her centre.
            if (hammerPlaceBombDetector.DetectEntityCount(entity) >= BACKFLIP_ENEMY_COUNT && CanBackflip(entity))
            {
                stateMachine.StartState(entity, STATE_BACKFLIP);
                ThrowBomb(entity, entity.GetCenter(), new Vector3(0, 5, 0));
            }
            else
            {
                stateMachine.StartState(entity, STATE_IDLE);
            }
        }

        private static void Smash(Entity entity)
        {
            // Nothing found means no shake, no sound and no damage; a hit on empty ground stays
            // silent.
            if (hammerSmashDetector.Detect(entity) is null)
                return;
            entity.Level.ShakeScreen(10, 0, 15);
            entity.PlaySound(VanillaSoundID.fling);
            // No damage is given, so Crush asks each entity for its own GetTakenCrushDamage.
            Crush(entity, hammerSmashDetector, hammerEffects);
        }
    }

    /// <summary>Out of one gap behind the defence, a bomb over it, and back through another.</summary>
    public class GapBombState() : SteppedState(STATE_GAP_BOMB, ANIMATION_STATE_GAP_BOMB,
    [
        new(SUBSTATE_PREPARE) { Time = 40, Sound = VanillaSoundID.gapWarp },
        new(SUBSTATE_WRAPPED) { Time = 12, Start = static daziz => Warp(daziz, daziz.GetMirroredX(GAP_X, false), daziz.Position.Z) },
        new(SUBSTATE_BOMB_THROWN) { Time = 30, Sound = VanillaSoundID.fling, Start = ThrowBomb },
        new(SUBSTATE_RETURN) { Start = Return, Goal = IsOnGround },
        new(SUBSTATE_LANDED) { Time = LANDED_TIME },
    ])
    {
        public const int SUBSTATE_PREPARE = 0;
        public const int SUBSTATE_WRAPPED = 1;
        public const int SUBSTATE_BOMB_THROWN = 2;
        public const int SUBSTATE_RETURN = 3;
        public const int SUBSTATE_LANDED = 4;

        private const float GAP_X = 260;

        private static readonly Vector3 bombOffset = new(0, 40, 0);

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            // The check keeps a second entry from stacking the buff; OnExit takes it off however
            // the state ends.
            if (!entity.HasBuff<DazizGapBuff>())
                entity.AddBuff<DazizGapBuff>();
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            entity.RemoveBuffs<DazizGapBuff>();
        }

        // Starts 40 above her position and flies against her facing, because she now stands behind
        // the defence.
        private static void ThrowBomb(Entity entity) =>
            Daziz.ThrowBomb(entity, entity.Position + bombOffset, new Vector3(entity.GetFacingX() * -5, 10, 0));

        private static void Return(Entity entity)
        {
            var level = entity.Level;
            // Draws from 0 to the lane count less one, so she may come back in a lane other than
            // the one she left.
            var lane = entity.RNG.Next(level.GetMaxLaneCount());
            Warp(entity, level.GetEntityColumnX(GetBackColumn(entity, 0)), level.GetEntityLaneZ(lane));
        }

        private static void Warp(Entity entity, float x, float z)
        {
            // Height is taken at the destination, since the ground there may differ from where she
            // was.
            entity.Position = new Vector3(x, entity.Level.GetGroundY(x, z), z);
            entity.PlaySound(VanillaSoundID.gapWarp);
        }
    }

    /// <summary>
    /// Throws a camera frame ahead while flipping forwards, then flips back if there is room, or
    /// else lands.
    /// </summary>
    public class CameraState() : SteppedState(STATE_CAMERA, ANIMATION_STATE_CAMERA,
    [
        new(SUBSTATE_PREPARE) { Time = 12 },
        new(SUBSTATE_JUMP) { Start = ThrowFrameAndFlip, Goal = IsOnGround, Then = FlipBackOrLand },
        new(SUBSTATE_LANDED) { Time = LANDED_TIME },
    ])
    {
        public const int SUBSTATE_PREPARE = 0;
        public const int SUBSTATE_JUMP = 1;
        public const int SUBSTATE_LANDED = 2;

        private const float FRAME_DISTANCE = 80;
        private const float FRAME_SPEED = 30;

        private static void ThrowFrameAndFlip(Entity entity)
        {
            ThrowFrame(entity);
            Flip(entity, 1);
        }

        private static void FlipBackOrLand(Entity entity)
        {
            // StartState leaves this attack for the backflip, which has a landing step of its own;
            // the landing step here is reached only without room.
            if (CanBackflip(entity))
                stateMachine.StartState(entity, STATE_BACKFLIP);
            else
                stateMachine.StartStep(entity, SUBSTATE_LANDED);
        }

        private static void ThrowFrame(Entity entity)
        {
            // The frame starts 80 ahead at the ground height of that point, not at hers, and
            // slides on the way she faces.
            var position = entity.Position + entity.GetFacingDirection() * FRAME_DISTANCE;
            entity.SpawnWithParams(VanillaEffectID.dazizCameraFrame, position with { Y = entity.Level.GetGroundY(position) })
                ?.Velocity = entity.GetFacingDirection() * FRAME_SPEED;
        }
    }

    private static void ThrowBomb(Entity boss, Vector3 position, Vector3 velocity)
    {
        var param = boss.GetSpawnParams();
        // Set in the spawn parameters so that the bomb has her damage from the start; the velocity
        // follows only if a bomb was spawned.
        param.SetProperty(VanillaEntityProps.DAMAGE, boss.GetDamage());
        boss.Spawn(VanillaProjectileID.dazizMagicBomb, position, param)?.Velocity = velocity;
    }
}
