/*
 * Holds the four weapon states: gun, missile, punch and shock. The gun fires a stream at a target
 * it keeps looking for; when it stops, it picks a new target for the missile, or goes idle if
 * there is none. Missile, punch and shock are lists of steps, where the blow itself is the Start
 * action of a step after the wind-up. Gun and missile share the detect timer, while punch and
 * shock search again at the moment they strike.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class Frankenstein
{
    public const int SUBSTATE_GUN_READY = 0;
    public const int SUBSTATE_GUN_FIRE = 1;
    public const int SUBSTATE_MISSILE_AIM = 0;
    public const int SUBSTATE_MISSILE_FIRED = 1;
    public const int SUBSTATE_PUNCH_READY = 0;
    public const int SUBSTATE_PUNCH_FIRE = 1;
    public const int SUBSTATE_PUNCH_FINISHED = 2;
    public const int SUBSTATE_SHOCK_READY = 0;
    public const int SUBSTATE_SHOCK_FINISHED = 1;

    /// <summary>
    /// Wind-up of all four weapons, so changing it moves them together.
    /// </summary>
    private const int READY_TIME = 30;

    private const int detectIntervalFrames = 3;
    /// <summary>
    /// Length of the firing step in timer frames. At one bullet a frame that is about 60 bullets
    /// with a tenth of the boss's damage each, or some six times its damage if they all hit.
    /// </summary>
    private const int shootingPeriodFrames = 60;
    private const float upperArmLength = 60;

    public class GunState() : EntityStateMachineState(STATE_GUN, ANIMATION_STATE_GUN)
    {
        private const float BULLET_DAMAGE = 0.1f;
        private const int LEAST_SPREAD = 95;
        private const int MOST_SPREAD = 110;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            machine.GetSubStateTimer(entity).ResetTime(READY_TIME);
            GetDetectTimer(entity)?.Reset();
            SetGunDirection(entity, entity.GetFacingDirection());
            entity.PlaySound(VanillaSoundID.gunReload);
        }

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateAI(machine, entity);
            // When the wait is over the code goes on, so the first bullets can fly in this same
            // update.
            if (machine.GetSubState(entity) == SUBSTATE_GUN_READY && machine.RunSubStateTimer(entity))
                machine.StartSubState(entity, SUBSTATE_GUN_FIRE, shootingPeriodFrames);

            var detect = GetDetectTimer(entity);
            // Looks again every 3 frames, at once when the target is gone, and on each update if
            // there is no timer.
            if (detect.RunToExpiredOrNull(machine.GetSpeed(entity)) || entity.Target?.Exists() != true)
            {
                detect?.ResetTime(detectIntervalFrames);
                entity.Target = FindGunTarget(entity);
            }

            // Applies during the wind-up too: with nobody to shoot at, the gun is given up without
            // a shot. The return matters, since the state has changed by then and the code below
            // belongs to the old one.
            if (!entity.Target.ExistsAndAlive())
            {
                EndFiring(machine, entity);
                return;
            }

            if (machine.GetSubState(entity) != SUBSTATE_GUN_FIRE)
                return;
            var timer = machine.GetSubStateTimer(entity);
            timer.Run(machine.GetSpeed(entity));
            // One shot for each frame the timer moved, so speed 2 gives two per update: the burst
            // takes half as long but has about as many bullets.
            for (var shots = timer.PassedIntervalCount(1); shots > 0; shots--)
                FireBullet(entity);
            if (timer.Expired)
                EndFiring(machine, entity);
        }

        private static void EndFiring(EntityStateMachine machine, Entity entity)
        {
            entity.Target = FindMissileTarget(entity);
            machine.StartState(entity, entity.Target is null ? STATE_IDLE : STATE_MISSILE);
        }

        private static void FireBullet(Entity entity)
        {
            var direction = GetGunDirection(entity);
            if (GetBulletRNG(entity) is { } rng)
            {
                // Each axis gets its own factor, from 0.95 to about 1.1, and normalizing then
                // leaves only the change of angle: (0.8, 0.6) with 0.95 and 1.09 becomes (0.76,
                // 0.654), so 36.9 degrees turn into 40.7. A level shot has Y 0 and stays level.
                direction = new Vector3(Spread(direction.X, rng), Spread(direction.Y, rng), Spread(direction.Z, rng));
            }

            direction = direction.Normalized;
            // Written back, so the arm jerks with the bullet and the next shot spreads from here,
            // until Aim pulls it towards the target again.
            SetGunDirection(entity, direction);
            var param = entity.GetShootParams();
            param.projectileID = VanillaProjectileID.bullet;
            param.position = entity.Position + innerArmRootOffset + direction * upperArmLength;
            param.velocity = direction * entity.GetShotVelocity().Magnitude;
            param.damage = entity.GetDamage() * BULLET_DAMAGE;
            param.soundID = VanillaSoundID.gunShot;
            entity.ShootProjectile(param);
            entity.TriggerAnimation("GunFire");
            entity.TriggerModel("GunFire");
        }

        private static float Spread(float value, RandomGenerator rng) => value * rng.Next(LEAST_SPREAD, MOST_SPREAD) / 100f;
    }

    public class MissileState() : SteppedState(STATE_MISSILE, ANIMATION_STATE_MISSILE,
    [
        new(SUBSTATE_MISSILE_AIM) { Time = READY_TIME, Sound = VanillaSoundID.gunReload, Start = RaiseArm, Update = KeepTarget },
        new(SUBSTATE_MISSILE_FIRED) { Time = 9, Start = FireMissile, Update = KeepTarget },
    ])
    {
        private const float MUZZLE_DISTANCE = 80;
        private const float SPEED_FACTOR = 0.8f;
        private const float DAMAGE_FACTOR = 2;

        private static void RaiseArm(Entity entity)
        {
            GetDetectTimer(entity)?.ResetTime(detectIntervalFrames);
            SetMissileDirection(entity, entity.GetFacingDirection());
        }

        // Runs in both steps and may switch to another target at each search. When nobody is left
        // the boss goes idle, which during the aiming step calls the missile off.
        private static void KeepTarget(Entity entity)
        {
            var detect = GetDetectTimer(entity);
            if (detect.RunToExpiredOrNull(stateMachine.GetSpeed(entity)))
            {
                detect?.ResetTime(detectIntervalFrames);
                entity.Target = FindMissileTarget(entity);
            }

            if (!entity.Target.ExistsAndAlive())
                stateMachine.StartState(entity, STATE_IDLE);
        }

        private static void FireMissile(Entity entity)
        {
            var direction = GetMissileDirection(entity);
            var param = entity.GetShootParams();
            param.projectileID = VanillaProjectileID.missile;
            param.position = entity.Position + outerArmRootOffset + direction * MUZZLE_DISTANCE;
            param.velocity = direction * (SPEED_FACTOR * entity.GetShotVelocity().Magnitude);
            param.damage = entity.GetDamage() * DAMAGE_FACTOR;
            param.soundID = VanillaSoundID.missile;
            entity.ShootProjectile(param);
        }
    }

    /// <summary>
    /// The blow lands as the third step begins, 33 frames in at normal speed: 30 of wind-up and 3
    /// of swing.
    /// </summary>
    public class PunchState() : SteppedState(STATE_PUNCH, ANIMATION_STATE_PUNCH,
    [
        new(SUBSTATE_PUNCH_READY) { Time = READY_TIME, Sound = VanillaSoundID.teslaPower },
        new(SUBSTATE_PUNCH_FIRE) { Pose = 1, Time = 3 },
        new(SUBSTATE_PUNCH_FINISHED) { Pose = 2, Time = 15, Start = Punch },
    ])
    {
        private static void Punch(Entity entity)
        {
            // Hits everybody in reach now, not only Target, who may have moved away during the
            // wind-up. The shake and sounds come even if nobody is hit.
            foreach (var target in entity.Level.FindEntities(other => IsPunchable(entity, other)))
                target.TakeDamage(target.GetTakenCrushDamage(), crushEffects, entity);
            entity.Level.ShakeScreen(5, 0, 15);
            entity.PlaySound(VanillaSoundID.teslaAttack);
            entity.PlaySound(VanillaSoundID.smash);
        }
    }

    public class ShockState() : SteppedState(STATE_SHOCK, ANIMATION_STATE_SHOCK,
    [
        new(SUBSTATE_SHOCK_READY) { Time = READY_TIME, Sound = VanillaSoundID.teslaPower },
        new(SUBSTATE_SHOCK_FINISHED) { Time = 15, Start = ShockAnybody },
    ])
    {
        private const int SHORT_CIRCUIT_TIME = 150;

        private static readonly Vector3 arcOffset = new(-100, 0, 0);

        private static void ShockAnybody(Entity entity)
        {
            // Searched again because the target chosen before the wind-up may be gone by now.
            entity.Target = FindShockingTarget(entity);
            if (entity.Target is not null)
                Shock(entity);
        }

        // One kind of contraption goes dark, and all gunpowder is charged.
        private static void Shock(Entity boss)
        {
            var targets = boss.Level.FindEntities(other => IsShockable(boss, other));
            if (targets.Length == 0)
                return;
            // Draws a target, not a kind, so a kind with more targets is likelier. With two of one
            // kind, one of another and one tnt, drawing the first kind darkens both, charges the
            // tnt and skips the other. If the tnt itself is drawn, no other contraption goes dark.
            var kind = (GetShockRNG(boss) is { } rng ? targets.Random(rng) : targets[0]).GetDefinitionID();
            // Lets only the first darkened contraption play the sound, so a group doesn't play it
            // many times over.
            var silent = true;
            foreach (var target in targets)
            {
                if (target.IsEntityOf(VanillaContraptionID.tnt))
                {
                    TNT.Charge(target);
                }
                else if (target.IsEntityOf(kind))
                {
                    target.ShortCircuit(SHORT_CIRCUIT_TIME, new EntitySourceReference(boss));
                    if (silent)
                        target.PlaySound(VanillaSoundID.powerOff);
                    silent = false;
                }
                else
                {
                    continue;
                }

                SpawnArc(boss, boss.Position + outerArmRootOffset + arcOffset, target.Position);
            }

            boss.PlaySound(VanillaSoundID.teslaAttack);
        }
    }
}
