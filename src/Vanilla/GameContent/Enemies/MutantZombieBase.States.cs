namespace Lumo.Vanilla.GameContent.Enemies;

public abstract partial class MutantZombieBase
{
    public class MutantZombieStateMachine : EntityStateMachine
    {
        public MutantZombieStateMachine()
        {
            AddState(new IdleState());
            AddState(new WalkState());
            AddState(new AttackState());
            AddState(new ThrowState());
            AddState(new DeathState());
        }

        public override float GetSpeed(Entity entity) => entity.GetAttackSpeed();
    }

    public class IdleState() : EntityStateMachineState(STATE_IDLE, STATE_IDLE)
    {
        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateAI(machine, entity);
            UpdateState(entity);
        }
    }

    public class WalkState() : EntityStateMachineState(STATE_WALK, STATE_WALK)
    {
        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateAI(machine, entity);
            entity.UpdateWalkVelocity();
            UpdateState(entity);
        }
    }

    public class AttackState() : SteppedState(STATE_SMASH, STATE_SMASH,
    [
        new(SUBSTATE_START)
        {
            Time = 40,
            Sound = VanillaSoundID.mutantCry,
            Start = static zombie => zombie.TriggerAnimation("AttackTrigger"),
        },
        new(SUBSTATE_ATTACKED) { Time = 20, Start = Strike },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_ATTACKED = 1;

        private const float GROUND_MARGIN = 5;
        private const float SHAKE = 10;
        private const int SHAKE_TIME = 15;

        private static readonly Vector3 splashScale = new(3, 3, 3);
        private static readonly DamageEffectList crushEffects = new(
            VanillaDamageEffects.IMPACT, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN);
        private static readonly DamageEffectList drownEffects = new(
            VanillaDamageEffects.IMPACT, VanillaDamageEffects.REMOVE_ON_DEATH, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN);

        private static void Strike(Entity zombie)
        {
            if (zombie.Position.Y <= zombie.GetRealGroundLimitY() + GROUND_MARGIN)
                HitGround(zombie);
            using var lease = ListPool<IEntityCollider>.Rent(out var colliders);
            hammerDetector.DetectMultiple(zombie, colliders);
            foreach (var collider in colliders)
                Crush(zombie, collider);
        }

        private static void HitGround(Entity zombie)
        {
            var x = zombie.Position.X + zombie.GetRange() * zombie.GetFacingX() * 0.5f;
            zombie.PlaySound(zombie.Level.IsWaterAt(x, zombie.Position.Z) ? VanillaSoundID.splashBig : VanillaSoundID.thump);
            zombie.Level.ShakeScreen(SHAKE, 0, SHAKE_TIME);
        }

        private static void Crush(Entity zombie, IEntityCollider collider)
        {
            var target = collider.Entity;
            var amount = target.GetTakenCrushDamage();
            if (target.IsOnWater())
            {
                collider.TakeDamage(amount, drownEffects, zombie);
                target.PlaySplashEffect(splashScale);
            }
            else if (collider.TakeDamage(amount, crushEffects, zombie).BodyResult is { Fatal: true, Entity: { Type: EntityTypes.PLANT } crushed })
            {
                crushed.PlaySound(VanillaSoundID.smash);
            }
        }
    }

    public class ThrowState() : SteppedState(STATE_THROW, STATE_THROW,
    [
        new(SUBSTATE_START) { Time = 35 },
        new(SUBSTATE_THROWN) { Time = 10, Sound = VanillaSoundID.swing, Start = ThrowImp },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_THROWN = 1;

        private const float IMP_SPEED = 20;

        private static readonly Vector2 handOffset = new(24, 155);

        private static void ThrowImp(Entity zombie)
        {
            SetHasImp(zombie, false);
            var facing = zombie.GetFacingX();
            if (zombie.SpawnWithParams(VanillaEnemyID.imp, zombie.Position + new Vector3(facing * handOffset.X, handOffset.Y, 0)) is not { } imp)
                return;
            imp.PlaySound(VanillaSoundID.impLaugh);
            imp.Velocity = new Vector3(facing * IMP_SPEED, 0, 0);
        }
    }

    public class DeathState() : SteppedState(STATE_DEATH, STATE_DEATH,
    [
        new(SUBSTATE_START) { Time = 120, Start = DropWeapon },
        new(SUBSTATE_DROP)
        {
            Time = 30,
            Sound = VanillaSoundID.thump,
            Start = static zombie => zombie.Level.ShakeScreen(SHAKE, 0, SHAKE_TIME),
            Then = static zombie => zombie.FaintRemove(),
        },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_DROP = 1;

        private const float SHAKE = 10;
        private const int SHAKE_TIME = 10;

        private static readonly Vector3 weaponOffset = new(0, 71, 0);

        protected override bool RunsWithoutAI => true;

        public override void OnUpdateLogic(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateLogic(machine, entity);
            if (!entity.IsDead)
                machine.StartState(entity, STATE_IDLE);
        }

        private static void DropWeapon(Entity zombie) =>
            zombie.Spawn(VanillaEffectID.mutantZombieWeapon, zombie.Position + weaponOffset)?.SetModelProperty("Weapon", GetWeapon(zombie));
    }
}
