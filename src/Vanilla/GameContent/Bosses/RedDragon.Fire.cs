/*
 * Holds the attacks by fire: three spits, a sweeping breath, one giant fireball and a breath into
 * the sky that calls meteors. Each is a state made of timed steps, whose delegates aim by the neck
 * and spawn projectiles or effects. All but the spits derive from FieryState, which lights the
 * mouth on entry and puts it out on exit, while CloseMouth does so earlier, in the closing step.
 * The sweep and the upward breath share SpawnBreath, where the last meals decide the variant. That
 * meal can also turn the sweep into a self-explosion before it begins.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class RedDragon
{
    public const float FIRE_BREATH_DAMAGE_MULTIPLIER = 0.01f;
    public const float FIRE_BREATH_SPEED = 20;
    public const float FIRE_BREATH_ANGLE_START = -30;
    public const float FIRE_BREATH_ANGLE_END = 30;
    public const float METEOR_DAMAGE_MULTIPLIER = 3;
    public const int METEOR_COUNT = 3;

    public static readonly Vector3 METEOR_HSV_OFFSET = new(-20, 0, 0);

    private const int BREATH_INTERVAL = 6;
    private const int SHORT_BREATH = 30;

    private static void CloseMouth(Entity entity) => SetFireInMouth(entity, false);

    /// <summary>
    /// Damage and variant go into the spawn parameters, so the effect has them from the start; the
    /// velocity is set afterwards. With a damage of 100 each puff carries 1. Without a timeout the
    /// parameter is left alone, and if nothing is spawned the result is null.
    /// </summary>
    private static Entity? SpawnBreath(Entity entity, Vector3 position, Vector3 velocity, int? timeout = null)
    {
        var param = entity.GetSpawnParams();
        param.SetProperty(VanillaEntityProps.DAMAGE, entity.GetDamage() * FIRE_BREATH_DAMAGE_MULTIPLIER);
        param.SetProperty(LogicEntityProps.VARIANT, GetFireVariant(entity));
        if (timeout is { } time)
            param.SetProperty(VanillaEntityProps.MAX_TIMEOUT, time);
        var breath = entity.Spawn(VanillaEffectID.dragonFireBreath, position, param);
        breath?.Velocity = velocity;
        return breath;
    }

    /// <summary>Three charges down its lane.</summary>
    public class SpitState() : LivingState(STATE_SPIT, ANIMATION_STATE_SPIT,
    [
        new(SUBSTATE_START) { Seconds = 1 },
        new(SUBSTATE_SPIT_1) { Pose = 1, Seconds = 0.2f, Start = ShootFireball },
        new(SUBSTATE_SPIT_2) { Pose = 1, Seconds = 0.2f, Start = ShootFireball },
        new(SUBSTATE_SPIT_3) { Pose = 1, Seconds = 0.2f, Start = ShootFireball },
        new(SUBSTATE_END) { Pose = 2, Seconds = 0.5f },
    ])
    {
        public const int SUBSTATE_START = 0;
        // Three equal steps instead of one long one, because each step calls its Start once: that
        // makes one shot every 0.2 seconds.
        public const int SUBSTATE_SPIT_1 = 1;
        public const int SUBSTATE_SPIT_2 = 2;
        public const int SUBSTATE_SPIT_3 = 3;
        public const int SUBSTATE_END = 4;

        private const float SPEED = 20;

        public static void ShootFireball(Entity entity)
        {
            var param = entity.GetShootParams();
            param.projectileID = VanillaProjectileID.fireCharge;
            // Direction and position are read anew for each shot, so all three follow the neck as
            // it is at that moment.
            param.velocity = GetNeckDirection(entity) * SPEED;
            param.position = GetSpitSourcePosition(entity);
            param.soundID = VanillaSoundID.fireCharge;
            param.damage = entity.GetDamage();
            entity.ShootProjectile(param);
        }
    }

    /// <summary>A state with fire in its mouth, until it has come out.</summary>
    public abstract class FieryState(int state, int animationState, StateStep[] steps) : LivingState(state, animationState, steps)
    {
        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            SetFireInMouth(entity, true);
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            // Also covers a state that is left before its closing step, where CloseMouth has not
            // run.
            SetFireInMouth(entity, false);
        }
    }

    /// <summary>Sweeps over all lanes, unless dinner has other plans.</summary>
    public class FireBreathState() : FieryState(STATE_FIRE_BREATH, ANIMATION_STATE_SPIT,
    [
        new(SUBSTATE_START) { Seconds = 1, Update = static dragon => TurnHead(dragon, FIRE_BREATH_ANGLE_START), Then = StartBreath },
        new(SUBSTATE_LOOP) { Pose = 1, Seconds = 1.5f, Update = Sweep },
        new(SUBSTATE_END) { Pose = 2, Seconds = 0.5f, Start = CloseMouth, Update = static dragon => TurnHead(dragon, 0) },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_LOOP = 1;
        public const int SUBSTATE_END = 2;

        private static readonly Vector3 breathOffset = new(0, -48, 0);

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            // The state can end with the head still turned, for instance after a self-explosion,
            // so the angle is put back here.
            SetHeadRotation(entity, 0);
        }

        private static void TurnHead(Entity entity, float angle) =>
            SetHeadRotation(entity, Ticks.SmoothDamp(GetHeadRotation(entity), angle, DAMPING));

        // Being the step's Then, this has to choose what follows. After a bad meal the dragon
        // explodes and is stunned and the loop is not started; otherwise the loop is started by
        // hand.
        private static void StartBreath(Entity entity)
        {
            entity.PlaySound(VanillaSoundID.dragonGrowl);
            if (ShouldExplodeOnBreath(entity))
                SelfExplode(entity);
            else
                stateMachine.StartStep(entity, SUBSTATE_LOOP);
        }

        private static void Sweep(Entity entity)
        {
            var timer = stateMachine.GetSubStateTimer(entity);
            var passed = Math.Clamp(timer.GetPassedPercentage(), 0, 1);
            // Moves evenly from -30 to 30: a quarter of the way in the angle is -30 + 60 * 0.25 =
            // -15, at the half it is 0. The clamp above keeps it from going past the end. Turning
            // comes before the shot, so each puff leaves at the new angle.
            SetHeadRotation(entity, FIRE_BREATH_ANGLE_START + (FIRE_BREATH_ANGLE_END - FIRE_BREATH_ANGLE_START) * passed);
            if (timer.PassedInterval(BREATH_INTERVAL))
                ShootFireBreath(entity);
        }

        public static void ShootFireBreath(Entity entity) =>
            SpawnBreath(entity, GetSpitSourcePosition(entity) + breathOffset, GetNeckDirection(entity) * FIRE_BREATH_SPEED);
    }

    public class LargeFireballState() : FieryState(STATE_LARGE_FIREBALL, ANIMATION_STATE_SPIT,
    [
        new(SUBSTATE_START) { Seconds = 1 },
        new(SUBSTATE_CREATE) { Pose = 1, Seconds = 2, Sound = VanillaSoundID.dragonGrowl, Start = CreateLargeFireball },
        new(SUBSTATE_END) { Pose = 2, Seconds = 0.5f, Start = CloseMouth },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_CREATE = 1;
        public const int SUBSTATE_END = 2;

        private const float DAMAGE_MULTIPLIER = 18;
        // How far the fireball should fly before it is triggered, turned into a time by dividing
        // by its speed: at speed 5 that is 10 / 5 = 2. At speed 0 there is nothing to divide by,
        // and the 10 itself serves as the time, just as at speed 1.
        private const float TRIGGER_DISTANCE = 10;

        private static readonly Vector3 fireballOffset = new(0, -20, 0);

        // The speed comes from the level and not from a constant, so the trigger time has to be
        // worked out for each shot. The damage is multiplied by 18: 100 becomes 1800.
        public static void CreateLargeFireball(Entity entity)
        {
            var speed = entity.Level.GetRedDragonGiantFireballSpeed();
            var param = entity.GetShootParams();
            param.projectileID = VanillaProjectileID.explosiveLargeFireball;
            param.position = GetSpitSourcePosition(entity) + fireballOffset;
            param.pivot = VanillaEntityProps.SHOT_PIVOT_BOTTOM;
            param.velocity = GetNeckDirection(entity) * speed;
            param.soundID = VanillaSoundID.dragonBreath;
            param.damage = entity.GetDamage() * DAMAGE_MULTIPLIER;
            // One that stands still never gets there: it burns out after the same time.
            if (entity.ShootProjectile(param) is { } fireball)
                ExplosiveLargeFireball.SetTriggerTime(fireball, speed > 0 ? TRIGGER_DISTANCE / speed : TRIGGER_DISTANCE);
            entity.PlaySound(VanillaSoundID.refuel);
        }
    }

    /// <summary>Up into the sky. What comes down again is hot.</summary>
    public class SpitUpState() : FieryState(STATE_SPIT_UP, ANIMATION_STATE_SPIT_UP,
    [
        new(SUBSTATE_START) { Seconds = 1 },
        new(SUBSTATE_SPIT) { Pose = 1, Seconds = 2, Sound = VanillaSoundID.dragonGrowl, Start = CallMeteors, Update = Spit },
        new(SUBSTATE_END) { Pose = 2, Seconds = 0.5f, Start = CloseMouth },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_SPIT = 1;
        public const int SUBSTATE_END = 2;

        private const float LEAN = 0.3f;

        private static void Spit(Entity entity)
        {
            // One puff per interval for as long as the step lasts. The meteors are called only
            // once, at its start.
            if (stateMachine.GetSubStateTimer(entity).PassedInterval(BREATH_INTERVAL))
                ShootBreath(entity);
        }

        private static void CallMeteors(Entity entity)
        {
            // The buff is filled in completely before it is added, so it does not run with missing
            // values. It belongs to the level and carries its own faction, damage and generator,
            // so it need not ask the dragon for them later.
            var meteors = entity.Level.NewBuff<BeaconMeteorBuff>();
            BeaconMeteorBuff.SetFaction(meteors, entity.GetFaction());
            BeaconMeteorBuff.SetDamage(meteors, entity.GetDamage() * METEOR_DAMAGE_MULTIPLIER);
            BeaconMeteorBuff.SetCount(meteors, METEOR_COUNT);
            BeaconMeteorBuff.SetHSVOffset(meteors, METEOR_HSV_OFFSET);
            BeaconMeteorBuff.SetVariant(meteors, BeaconMeteorBuff.VARIANT_BOULDER);
            BeaconMeteorBuff.SetRNG(meteors, NewRNG(entity));
            entity.Level.AddBuff(meteors);
        }

        public static void ShootBreath(Entity entity)
        {
            // Mostly up, with a slight lean to where it faces. Normalized, because (0.3, 1) is
            // about 1.04 long: the result is about (0.29, 0.96), so both the neck length and the
            // speed below come out exact.
            var direction = new Vector3(LEAN * entity.GetFacingX(), 1, 0).Normalized;
            // Starts one neck length from the root, where the mouth is when the neck points along
            // this direction. The short timeout makes these puffs end early.
            SpawnBreath(entity, GetNeckRootPosition(entity) + direction * NECK_LENGTH, direction * FIRE_BREATH_SPEED, SHORT_BREATH);
        }
    }
}
