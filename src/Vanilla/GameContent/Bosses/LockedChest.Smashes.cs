namespace Lumo.Vanilla.GameContent.Bosses;

public partial class LockedChest
{
    public const int ULTIMATE_SMASH_TIMES = 5;

    private const float RISE_SPEED = 100;
    private const float FALL_SPEED = 50;
    private const float FALL_AIM = 0.8f;

    private static readonly Detector crushDetector = new GridDetector(true);
    private static readonly Detector highJumpDetector = new LockedChestDetector(LockedChestDetector.MODE_SMASH, true);

    private static readonly DamageEffectList crushEffects = new(VanillaDamageEffects.IMPACT, VanillaDamageEffects.IGNORE_ARMOR);
    private static readonly DamageEffectList smashEffects = new(VanillaDamageEffects.EXPLOSION, VanillaDamageEffects.IGNORE_ARMOR);
    private static readonly DamageEffectList instaKillEffects = new(VanillaDamageEffects.INSTA_KILL);
    private static readonly DamageEffectList sliceEffects = new(VanillaDamageEffects.SLICE);

    /// <summary>Three long jumps, each onto somebody.</summary>
    public class ChargeState() : ShakeState(STATE_CHARGE, ANIMATION_STATE_JUMP, 1)
    {
        public const int SUBSTATE_CHARGE1 = 1;
        public const int SUBSTATE_CHARGE2 = 2;
        public const int SUBSTATE_CHARGE3 = 3;
        public const int SUBSTATE_END = 4;

        private const int END_TIME = 5;

        public override int GetAnimationState(int substate) => substate == SUBSTATE_SHAKE ? ANIMATION_STATE_IDLE : ANIMATION_STATE_JUMP;
        public override int GetAnimationSubstate(int substate) => substate == SUBSTATE_END ? 1 : 0;

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            if (step == SUBSTATE_SHAKE)
            {
                if (!over)
                    return;
                StartJump(entity, JUMP_SECONDS, GetNewChargeTarget(entity));
                machine.StartSubState(entity, SUBSTATE_CHARGE1);
                SetShake(entity, false);
            }
            else if (step == SUBSTATE_END)
            {
                if (over)
                    machine.StartState(entity, STATE_IDLE);
            }
            else
            {
                SpawnShadow(entity, false);
                if (entity.IsOnGround)
                    Land(machine, entity, step);
            }
        }

        private static void Land(EntityStateMachine machine, Entity entity, int step)
        {
            entity.PlaySound(VanillaSoundID.wood);
            if (step != SUBSTATE_CHARGE3)
                StartJump(entity, JUMP_SECONDS, GetNewChargeTarget(entity));
            ChargeCrush(entity);
            machine.StartSubState(entity, step + 1, END_TIME);
        }
    }

    public static void ChargeCrush(Entity chest)
    {
        const float DAMAGE = 300;
        Crush(chest, crushDetector, crushEffects, DAMAGE);
    }

    /// <summary>Up out of sight, and down on a chosen victim.</summary>
    public class HighJumpState() : ShakeState(STATE_SMASH, ANIMATION_STATE_SMASH, 1)
    {
        public const int SUBSTATE_JUMP = 1;
        public const int SUBSTATE_FALL = 2;
        public const int SUBSTATE_END = 3;
        public const int SUBSTATE_PRICKED = 4;

        private const float DAMAGE = 58115310;
        private const int STEP_TIME = 30;

        public override int GetAnimationState(int substate) => GetSmashAnimation(substate);
        public override int GetAnimationSubstate(int substate) => GetSmashAnimationSubstate(substate);

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            RemoveSmashTarget(entity);
            SetGravityMultiplier(entity, 1);
        }

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            switch (step)
            {
                case SUBSTATE_SHAKE when over:
                    machine.StartSubState(entity, SUBSTATE_JUMP, STEP_TIME);
                    SetShake(entity, false);
                    Launch(entity);
                    break;
                case SUBSTATE_JUMP:
                    Rise(entity);
                    if (over)
                        machine.StartSubState(entity, SUBSTATE_FALL);
                    break;
                case SUBSTATE_FALL:
                    Fall(entity);
                    if (!entity.IsOnGround)
                        break;
                    HighJumpSmash(entity, DAMAGE);
                    machine.StartSubState(entity, SUBSTATE_END, STEP_TIME);
                    LandSmash(entity);
                    break;
                case SUBSTATE_END when over:
                    machine.StartState(entity, STATE_IDLE);
                    break;
                case SUBSTATE_PRICKED:
                    entity.Velocity = Vector3.Zero;
                    if (over)
                        machine.StartState(entity, STATE_IDLE);
                    break;
            }
        }

        public static void HighJumpSmash(Entity chest, float damage)
        {
            using var lease = ListPool<IEntityCollider>.Rent(out var highJumpDamageBuffer);
            highJumpDetector.DetectMultiple(chest, highJumpDamageBuffer);
            foreach (var collider in highJumpDamageBuffer)
                collider.TakeDamage(damage, smashEffects, chest);
        }
    }

    /// <summary>It has landed on something sharp.</summary>
    public static void PrickHighJump(Entity chest, Entity source)
    {
        const float DAMAGE = 600;
        const int TIME = 30;
        if (chest.State != STATE_SMASH)
            return;
        stateMachine.StartSubState(chest, HighJumpState.SUBSTATE_PRICKED, TIME);
        SetGravityMultiplier(chest, 0);
        SetShake(chest, true);
        SetHaveBeenPricked(chest, true);
        RemoveSmashTarget(chest);
        chest.Position = chest.Position with { Y = source.GetBounds().Max.Y };
        chest.Velocity = chest.Velocity with { Y = 0 };
        chest.TakeDamage(DAMAGE, sliceEffects, source);
        chest.Spawn(VanillaEffectID.stabEffect, (chest.Position + source.Position) * 0.5f);
        chest.PlaySound(VanillaSoundID.shieldHit);
        chest.PlaySound(VanillaSoundID.lockedChestOuch);
    }

    public class FiveSmashesState() : ShakeState(STATE_FIVE_SMASHES, ANIMATION_STATE_SMASH, 0.5f)
    {
        public const int SUBSTATE_JUMP = 1;
        public const int SUBSTATE_FALL = 2;
        public const int SUBSTATE_END = 3;

        private const int JUMP_TIME = 15;
        private const int END_TIME = 30;

        public override int GetAnimationState(int substate) => GetSmashAnimation(substate);
        public override int GetAnimationSubstate(int substate) => GetSmashAnimationSubstate(substate);

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            SetRemainedUltimateSmashTimes(entity, ULTIMATE_SMASH_TIMES - 1);
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            RemoveSmashTarget(entity);
        }

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            switch (step)
            {
                case SUBSTATE_SHAKE when over:
                    SetShake(entity, false);
                    StartSmash(machine, entity);
                    break;
                case SUBSTATE_JUMP:
                    Rise(entity);
                    if (over)
                        machine.StartSubState(entity, SUBSTATE_FALL);
                    break;
                case SUBSTATE_FALL:
                    Fall(entity);
                    if (entity.IsOnGround)
                        EndSmash(machine, entity);
                    break;
                case SUBSTATE_END when over:
                    machine.StartState(entity, STATE_IDLE);
                    break;
            }
        }

        private static void StartSmash(EntityStateMachine machine, Entity entity)
        {
            machine.StartSubState(entity, SUBSTATE_JUMP, JUMP_TIME);
            Launch(entity);
        }

        private static void EndSmash(EntityStateMachine machine, Entity entity)
        {
            UltimateSmash(entity);
            LandSmash(entity);
            var remaining = GetRemainedUltimateSmashTimes(entity);
            if (remaining < 1)
            {
                machine.StartSubState(entity, SUBSTATE_END, END_TIME);
                return;
            }

            SetRemainedUltimateSmashTimes(entity, remaining - 1);
            StartSmash(machine, entity);
        }

        public static void UltimateSmash(Entity chest)
        {
            if (chest.GetGrid() is not { } grid)
                return;
            foreach (var victim in grid.GetEntities())
                victim.Die(instaKillEffects, chest);
            BrokenTileBuff.Break(grid);
        }
    }

    private static int GetSmashAnimation(int substate) => substate == ShakeState.SUBSTATE_SHAKE ? ANIMATION_STATE_IDLE : ANIMATION_STATE_SMASH;
    private static int GetSmashAnimationSubstate(int substate) => substate is HighJumpState.SUBSTATE_FALL or HighJumpState.SUBSTATE_END ? 1 : 0;

    private static void Launch(Entity chest)
    {
        var target = FindHighJumpSmashTarget(chest);
        SetNextJumpTarget(chest, target);
        SpawnSmashTarget(chest, target);
        chest.PlaySound(VanillaSoundID.launch);
    }

    private static void Rise(Entity chest)
    {
        chest.Velocity = new Vector3(0, RISE_SPEED, 0);
        SpawnShadow(chest, false);
    }

    private static void Fall(Entity chest)
    {
        FallTo(chest, GetNextJumpTarget(chest), FALL_SPEED);
        SpawnShadow(chest, true);
    }

    private static void FallTo(Entity chest, Vector3 target, float speed)
    {
        var way = target - chest.Position;
        chest.Velocity = new Vector3(way.X * FALL_AIM, -speed, way.Z * FALL_AIM);
    }

    private static void LandSmash(Entity chest)
    {
        RemoveSmashTarget(chest);
        chest.PlaySound(VanillaSoundID.smash);
        chest.Level.ShakeScreen(10, 0, 15);
    }
}
