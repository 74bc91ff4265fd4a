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
    public class EyeState() : LivingState(STATE_EYES, ANIMATION_STATE_EYES, STEP_TIME)
    {
        public const int SUBSTATE_OPEN = 0;
        public const int SUBSTATE_FIRE = 1;
        public const int SUBSTATE_CLOSE = 2;

        private const int STEP_TIME = 30;
        private const float BULLET_SCALE = 2;

        public override int GetAnimationSubstate(int substate) => substate == SUBSTATE_CLOSE ? 1 : 0;

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            switch (step)
            {
                case SUBSTATE_OPEN when over:
                    machine.StartSubState(entity, SUBSTATE_FIRE, EYE_BULLET_INTERVAL * EYE_BULLET_COUNT);
                    break;
                case SUBSTATE_FIRE:
                    var timer = machine.GetSubStateTimer(entity);
                    for (var shots = timer.PassedIntervalCount(EYE_BULLET_INTERVAL); shots > 0; shots--)
                    {
                        if (!Fire(entity, timer.Frame / EYE_BULLET_INTERVAL % 2 == 0))
                            timer.Frame = 0;
                    }

                    if (timer.Expired)
                        machine.StartSubState(entity, SUBSTATE_CLOSE, STEP_TIME);
                    break;
                case SUBSTATE_CLOSE when over:
                    machine.StartState(entity, STATE_IDLE);
                    break;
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

    public class ArmsState() : LivingState(STATE_ARMS, ANIMATION_STATE_ARMS, LIFT_TIME)
    {
        public const int SUBSTATE_OUTER_LIFT = 0;
        public const int SUBSTATE_OUTER_SMASH = 1;
        public const int SUBSTATE_OUTER_SMASHED = 2;
        public const int SUBSTATE_INNER_LIFT = 3;
        public const int SUBSTATE_INNER_SMASH = 4;
        public const int SUBSTATE_INNER_SMASHED = 5;

        private const int LIFT_TIME = 30;
        private const int SMASH_TIME = 5;
        private const int SMASHED_TIME = 25;

        // Lifted, coming down, lifted, coming down.
        public override int GetAnimationSubstate(int substate) => substate switch
        {
            SUBSTATE_OUTER_LIFT => 0,
            SUBSTATE_OUTER_SMASH or SUBSTATE_OUTER_SMASHED => 1,
            SUBSTATE_INNER_LIFT => 2,
            _ => 3,
        };

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            if (!over)
                return;
            switch (step)
            {
                case SUBSTATE_OUTER_LIFT or SUBSTATE_INNER_LIFT:
                    machine.StartSubState(entity, step + 1, SMASH_TIME);
                    break;
                case SUBSTATE_OUTER_SMASH or SUBSTATE_INNER_SMASH:
                    Smash(entity, step == SUBSTATE_OUTER_SMASH);
                    machine.StartSubState(entity, step + 1, SMASHED_TIME);
                    break;
                case SUBSTATE_OUTER_SMASHED:
                    machine.StartSubState(entity, SUBSTATE_INNER_LIFT, LIFT_TIME);
                    break;
                default:
                    machine.StartState(entity, STATE_IDLE);
                    break;
            }
        }
    }

    public class RoarState() : LivingState(STATE_ROAR, ANIMATION_STATE_ROAR, SHORT_TIME)
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_LOOP = 1;
        public const int SUBSTATE_END = 2;

        private const int SHORT_TIME = 15;
        private const int LOOP_TIME = 90;

        public override int GetAnimationSubstate(int substate) => substate;

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            if (step == SUBSTATE_LOOP)
                RoarLoop(entity);
            if (!over)
                return;
            switch (step)
            {
                case SUBSTATE_START:
                    machine.StartSubState(entity, SUBSTATE_LOOP, LOOP_TIME);
                    entity.PlaySound(VanillaSoundID.giantRoar);
                    break;
                case SUBSTATE_LOOP:
                    machine.StartSubState(entity, SUBSTATE_END, SHORT_TIME);
                    break;
                default:
                    machine.StartState(entity, STATE_IDLE);
                    break;
            }
        }
    }

    /// <summary>Foul air in every lane.</summary>
    public class BreathState() : LivingState(STATE_BREATH, ANIMATION_STATE_BREATH, START_TIME)
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_BREATH = 1;
        public const int SUBSTATE_END = 2;

        private const int START_TIME = 30;
        private const int BREATH_TIME = 45;
        private const int END_TIME = 15;
        private const float GAS_DISTANCE = 80;

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            if (!over)
                return;
            switch (step)
            {
                case SUBSTATE_START:
                    machine.StartSubState(entity, SUBSTATE_BREATH, BREATH_TIME);
                    Breathe(entity);
                    break;
                case SUBSTATE_BREATH:
                    machine.StartSubState(entity, SUBSTATE_END, END_TIME);
                    break;
                default:
                    machine.StartState(entity, STATE_IDLE);
                    break;
            }
        }

        private static void Breathe(Entity entity)
        {
            entity.PlaySound(VanillaSoundID.poisonCast);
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
