namespace Lumo.Vanilla.GameContent.Bosses;

public partial class TheGiant
{
    public const int EYE_BULLET_INTERVAL = 30;
    public const int EYE_BULLET_COUNT = 4;
    public const float EYE_BULLET_DAMAGE_MULTIPLIER = 3;
    public const float EYE_BULLET_SPEED = 30;

    public static readonly Vector3 OUTER_EYE_BULLET_OFFSET = new(70, 140, 0);
    public static readonly Vector3 INNER_EYE_BULLET_OFFSET = new(140, 140, 0);

    private static readonly Detector outerEyeBulletDetector = new TheGiantEyeDetector(true);
    private static readonly Detector innerEyeBulletDetector = new TheGiantEyeDetector(false);
    private static readonly Detector outerArmDetector = new TheGiantArmDetector(true);
    private static readonly Detector innerArmDetector = new TheGiantArmDetector(false);
    private static readonly Detector outerArmDamageDetector = new TheGiantArmDetector(true) { canDetectInvisible = true };
    private static readonly Detector innerArmDamageDetector = new TheGiantArmDetector(false) { canDetectInvisible = true };
    private static readonly DamageEffectList smashEffects = new(VanillaDamageEffects.IMPACT, VanillaDamageEffects.DAMAGE_BOTH_ARMOR_AND_BODY);

    public static Entity? FindEyeBulletTarget(Entity boss, bool outerEye) =>
        (outerEye ? outerEyeBulletDetector : innerEyeBulletDetector).DetectEntityWithTheLeast(boss, target => target.Position.X - boss.Position.X);

    public static bool CanArmsAttack(Entity boss) => outerArmDetector.DetectExists(boss) || innerArmDetector.DetectExists(boss);

    public static void Smash(Entity boss, bool outer)
    {
        using var lease = ListPool<IEntityCollider>.Rent(out var smashDetectBuffer);
        (outer ? outerArmDamageDetector : innerArmDamageDetector).DetectMultiple(boss, smashDetectBuffer);
        if (CrushAny(boss, smashDetectBuffer, smashEffects))
            boss.PlaySound(VanillaSoundID.smash);
        boss.Level.ShakeScreen(10, 0, 15);
        boss.PlaySound(VanillaSoundID.thump);
    }

    /// <summary>Each eye has its side, and helps the other out.</summary>
    public class EyeState() : LivingState(STATE_EYES, ANIMATION_STATE_EYES,
    [
        new(SUBSTATE_OPEN) { Time = 30 },
        new(SUBSTATE_FIRE) { Time = EYE_BULLET_INTERVAL * EYE_BULLET_COUNT, Update = Fire },
        new(SUBSTATE_CLOSE) { Pose = 1, Time = 30 },
    ])
    {
        public const int SUBSTATE_OPEN = 0;
        public const int SUBSTATE_FIRE = 1;
        public const int SUBSTATE_CLOSE = 2;

        private const float BULLET_SCALE = 2;

        // Until there is nobody left to see.
        private static void Fire(Entity entity)
        {
            var timer = stateMachine.GetSubStateTimer(entity);
            for (var shots = timer.PassedIntervalCount(EYE_BULLET_INTERVAL); shots > 0; shots--)
            {
                if (!Fire(entity, timer.Frame / EYE_BULLET_INTERVAL % 2 == 0))
                    timer.Frame = 0;
            }
        }

        private static bool Fire(Entity entity, bool outerEye)
        {
            var target = FindEyeBulletTarget(entity, outerEye);
            if (!target.ExistsAndAlive())
            {
                outerEye = !outerEye;
                target = FindEyeBulletTarget(entity, outerEye);
            }

            if (!target.ExistsAndAlive())
                return false;
            ShootBullet(entity, target, outerEye);
            return true;
        }

        public static void ShootBullet(Entity boss, Entity target, bool outerEye)
        {
            boss.Level.ShakeScreen(5, 0, 5);
            var param = boss.GetShootParams();
            param.projectileID = VanillaProjectileID.reflectionBullet;
            param.position = boss.Position + boss.ModifyShotOffset(outerEye ? OUTER_EYE_BULLET_OFFSET : INNER_EYE_BULLET_OFFSET);
            param.velocity = (target.GetCenter() - param.position).Normalized * EYE_BULLET_SPEED;
            param.soundID = null;
            param.damage = boss.GetDamage() * EYE_BULLET_DAMAGE_MULTIPLIER;
            param.spawnParam.SetProperty(EngineEntityProps.SCALE, Vector3.One * BULLET_SCALE);
            param.spawnParam.SetProperty(EngineEntityProps.DISPLAY_SCALE, Vector3.One * BULLET_SCALE);
            if (boss.ShootProjectile(param) is not { } bullet)
                return;
            bullet.PlaySound(VanillaSoundID.reflection, DEEP_PITCH);
            bullet.PlaySound(VanillaSoundID.mineExplode, DEEP_PITCH);
        }
    }

    public class ArmsState() : LivingState(STATE_ARMS, ANIMATION_STATE_ARMS,
    [
        new(SUBSTATE_OUTER_LIFT) { Time = 30 },
        new(SUBSTATE_OUTER_SMASH) { Pose = 1, Time = 5 },
        new(SUBSTATE_OUTER_SMASHED) { Pose = 1, Time = 25, Start = static giant => Smash(giant, true) },
        new(SUBSTATE_INNER_LIFT) { Pose = 2, Time = 30 },
        new(SUBSTATE_INNER_SMASH) { Pose = 3, Time = 5 },
        new(SUBSTATE_INNER_SMASHED) { Pose = 3, Time = 25, Start = static giant => Smash(giant, false) },
    ])
    {
        public const int SUBSTATE_OUTER_LIFT = 0;
        public const int SUBSTATE_OUTER_SMASH = 1;
        public const int SUBSTATE_OUTER_SMASHED = 2;
        public const int SUBSTATE_INNER_LIFT = 3;
        public const int SUBSTATE_INNER_SMASH = 4;
        public const int SUBSTATE_INNER_SMASHED = 5;
    }

    public class RoarState() : LivingState(STATE_ROAR, ANIMATION_STATE_ROAR,
    [
        new(SUBSTATE_START) { Time = 15 },
        new(SUBSTATE_LOOP) { Pose = 1, Time = 90, Sound = VanillaSoundID.giantRoar, Update = RoarLoop },
        new(SUBSTATE_END) { Pose = 2, Time = 15 },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_LOOP = 1;
        public const int SUBSTATE_END = 2;
    }

    /// <summary>Foul air in every lane.</summary>
    public class BreathState() : LivingState(STATE_BREATH, ANIMATION_STATE_BREATH,
    [
        new(SUBSTATE_START) { Time = 30 },
        new(SUBSTATE_BREATH) { Time = 45, Sound = VanillaSoundID.poisonCast, Start = Breathe },
        new(SUBSTATE_END) { Time = 15 },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_BREATH = 1;
        public const int SUBSTATE_END = 2;

        private const float GAS_DISTANCE = 80;

        private static void Breathe(Entity entity)
        {
            var level = entity.Level;
            var x = entity.Position.X + entity.GetFacingX() * GAS_DISTANCE;
            for (var lane = 0; lane < level.GetMaxLaneCount(); lane++)
            {
                var z = level.GetEntityLaneZ(lane);
                entity.SpawnWithParams(VanillaEffectID.mummyGas, new Vector3(x, level.GetGroundY(x, z), z))?.Velocity = entity.GetFacingDirection();
            }
        }
    }
}
