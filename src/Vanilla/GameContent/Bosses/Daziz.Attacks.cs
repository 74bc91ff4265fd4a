namespace Lumo.Vanilla.GameContent.Bosses;

public partial class Daziz
{
    private static readonly DamageEffectList hammerEffects = new(
        VanillaDamageEffects.IMPACT, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN);

    /// <summary>Rings of bullets that turn one way in red, and back in blue.</summary>
    public class DanmakuState() : TimedState(STATE_DANMAKU, ANIMATION_STATE_DANMAKU, TURN_TIME)
    {
        public const int SUBSTATE_ROTATE_1 = 0;
        public const int SUBSTATE_ROTATE_2 = 1;
        public const int SUBSTATE_ROTATE_3 = 2;

        private const int TURN_TIME = 30;
        private const float TURN = 5;
        private const int BULLETS = 6;
        private const float BULLET_SPEED = 3;
        private const float BULLET_DAMAGE = 0.5f;
        private const float VOLUME = 0.5f;

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            var back = step == SUBSTATE_ROTATE_2;
            if (GetDanmakuTimer(entity) is { } interval && interval.RunToExpired())
            {
                interval.Reset();
                FireRing(entity, back);
            }

            if (!over)
                return;
            if (back)
                machine.StartState(entity, STATE_IDLE);
            else
                machine.StartSubState(entity, SUBSTATE_ROTATE_2, TURN_TIME);
        }

        private static void FireRing(Entity entity, bool back)
        {
            var angle = GetBulletAngle(entity) + (back ? -TURN : TURN);
            angle = Math.Clamp(angle - MathF.Floor(angle / 360) * 360, 0, 360);
            SetBulletAngle(entity, angle);
            for (var i = 0; i < BULLETS; i++)
            {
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

    public class HammerState() : TimedState(STATE_HAMMER, ANIMATION_STATE_HAMMER, RAISE_TIME)
    {
        public const int SUBSTATE_RAISE = 0;
        public const int SUBSTATE_HAMMERED = 1;

        private const int RAISE_TIME = 17;
        private const int HAMMERED_TIME = 8;
        private const float LEAP_TIME = 6.6667f;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            if (entity.Target is { } target && target.ExistsAndAlive())
                entity.Velocity = (target.Position - entity.Position) / LEAP_TIME;
        }

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            if (!over)
                return;
            if (step == SUBSTATE_RAISE)
            {
                machine.StartSubState(entity, SUBSTATE_HAMMERED, HAMMERED_TIME);
                Smash(entity);
            }
            else if (hammerPlaceBombDetector.DetectEntityCount(entity) >= BACKFLIP_ENEMY_COUNT && CanBackflip(entity))
            {
                machine.StartState(entity, STATE_BACKFLIP);
                ThrowBomb(entity, entity.GetCenter(), new Vector3(0, 5, 0));
            }
            else
            {
                machine.StartState(entity, STATE_IDLE);
            }
        }

        private void Smash(Entity entity)
        {
            if (hammerSmashDetector.Detect(entity) is null)
                return;
            entity.Level.ShakeScreen(10, 0, 15);
            entity.PlaySound(VanillaSoundID.fling);
            Crush(entity, hammerSmashDetector, hammerEffects);
        }
    }

    /// <summary>Out of one gap behind the defence, a bomb over it, and back through another.</summary>
    public class GapBombState() : TimedState(STATE_GAP_BOMB, ANIMATION_STATE_GAP_BOMB, PREPARE_TIME)
    {
        public const int SUBSTATE_PREPARE = 0;
        public const int SUBSTATE_WRAPPED = 1;
        public const int SUBSTATE_BOMB_THROWN = 2;
        public const int SUBSTATE_RETURN = 3;
        public const int SUBSTATE_LANDED = 4;

        private const int PREPARE_TIME = 40;
        private const int WRAPPED_TIME = 12;
        private const int THROWN_TIME = 30;
        private const int RETURN_TIME = 23;
        private const float GAP_X = 260;

        private static readonly Vector3 bombOffset = new(0, 40, 0);

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            if (!entity.HasBuff<DazizGapBuff>())
                entity.AddBuff<DazizGapBuff>();
            entity.PlaySound(VanillaSoundID.gapWarp);
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            entity.RemoveBuffs<DazizGapBuff>();
        }

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            switch (step)
            {
                case SUBSTATE_PREPARE when over:
                    machine.StartSubState(entity, SUBSTATE_WRAPPED, WRAPPED_TIME);
                    Warp(entity, entity.GetMirroredX(GAP_X, false), entity.Position.Z);
                    break;
                case SUBSTATE_WRAPPED when over:
                    machine.StartSubState(entity, SUBSTATE_BOMB_THROWN, THROWN_TIME);
                    ThrowBomb(entity, entity.Position + bombOffset, new Vector3(entity.GetFacingX() * -5, 10, 0));
                    entity.PlaySound(VanillaSoundID.fling);
                    break;
                case SUBSTATE_BOMB_THROWN when over:
                    machine.StartSubState(entity, SUBSTATE_RETURN, RETURN_TIME);
                    var level = entity.Level;
                    var lane = entity.RNG.Next(level.GetMaxLaneCount());
                    Warp(entity, level.GetEntityColumnX(GetBackColumn(entity, 0)), level.GetEntityLaneZ(lane));
                    break;
                case SUBSTATE_RETURN when entity.IsOnGround:
                    machine.StartSubState(entity, SUBSTATE_LANDED, LANDED_TIME);
                    break;
                case SUBSTATE_LANDED when over:
                    machine.StartState(entity, STATE_IDLE);
                    break;
            }
        }

        private static void Warp(Entity entity, float x, float z)
        {
            entity.Position = new Vector3(x, entity.Level.GetGroundY(x, z), z);
            entity.PlaySound(VanillaSoundID.gapWarp);
        }
    }

    public class CameraState() : TimedState(STATE_CAMERA, ANIMATION_STATE_CAMERA, PREPARE_TIME)
    {
        public const int SUBSTATE_PREPARE = 0;
        public const int SUBSTATE_JUMP = 1;
        public const int SUBSTATE_LANDED = 2;

        private const int PREPARE_TIME = 12;
        private const float FRAME_DISTANCE = 80;
        private const float FRAME_SPEED = 30;

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            switch (step)
            {
                case SUBSTATE_PREPARE when over:
                    machine.StartSubState(entity, SUBSTATE_JUMP);
                    ThrowFrame(entity);
                    Flip(entity, 1);
                    break;
                case SUBSTATE_JUMP when entity.IsOnGround:
                    if (CanBackflip(entity))
                        machine.StartState(entity, STATE_BACKFLIP);
                    else
                        machine.StartSubState(entity, SUBSTATE_LANDED, LANDED_TIME);
                    break;
                case SUBSTATE_LANDED when over:
                    machine.StartState(entity, STATE_IDLE);
                    break;
            }
        }

        private static void ThrowFrame(Entity entity)
        {
            var position = entity.Position + entity.GetFacingDirection() * FRAME_DISTANCE;
            entity.SpawnWithParams(VanillaEffectID.dazizCameraFrame, position with { Y = entity.Level.GetGroundY(position) })
                ?.Velocity = entity.GetFacingDirection() * FRAME_SPEED;
        }
    }

    private static void ThrowBomb(Entity boss, Vector3 position, Vector3 velocity)
    {
        var param = boss.GetSpawnParams();
        param.SetProperty(VanillaEntityProps.DAMAGE, boss.GetDamage());
        boss.Spawn(VanillaProjectileID.dazizMagicBomb, position, param)?.Velocity = velocity;
    }
}
