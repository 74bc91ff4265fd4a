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
    public class ChargeState() : ShakeState(STATE_CHARGE, ANIMATION_STATE_JUMP, 1,
    [
        new(SUBSTATE_CHARGE1) { Start = Charge, Update = LeaveShadow, Goal = IsOnGround },
        new(SUBSTATE_CHARGE2) { Sound = VanillaSoundID.wood, Start = CrushAndCharge, Update = LeaveShadow, Goal = IsOnGround },
        new(SUBSTATE_CHARGE3) { Sound = VanillaSoundID.wood, Start = CrushAndCharge, Update = LeaveShadow, Goal = IsOnGround },
        new(SUBSTATE_END) { Pose = 1, Time = 5, Sound = VanillaSoundID.wood, Start = ChargeCrush },
    ])
    {
        public const int SUBSTATE_CHARGE1 = 1;
        public const int SUBSTATE_CHARGE2 = 2;
        public const int SUBSTATE_CHARGE3 = 3;
        public const int SUBSTATE_END = 4;

        private static void Charge(Entity chest) => StartJump(chest, JUMP_SECONDS, GetNewChargeTarget(chest));

        private static void CrushAndCharge(Entity chest)
        {
            Charge(chest);
            ChargeCrush(chest);
        }
    }

    public static void ChargeCrush(Entity chest)
    {
        const float DAMAGE = 300;
        Crush(chest, crushDetector, crushEffects, DAMAGE);
    }

    /// <summary>Up out of sight, and down on a chosen victim.</summary>
    public class HighJumpState() : ShakeState(STATE_SMASH, ANIMATION_STATE_SMASH, 1,
    [
        new(SUBSTATE_JUMP) { Time = 30, Start = Launch, Update = Rise },
        new(SUBSTATE_FALL) { Pose = 1, Update = Fall, Goal = IsOnGround },
        new(SUBSTATE_END)
        {
            Pose = 1,
            Time = 30,
            Start = static chest =>
            {
                HighJumpSmash(chest, DAMAGE);
                LandSmash(chest);
            },
            Then = static chest => stateMachine.StartState(chest, STATE_IDLE),
        },
        new(SUBSTATE_PRICKED) { Time = 30, Update = static chest => chest.Velocity = Vector3.Zero },
    ])
    {
        public const int SUBSTATE_JUMP = 1;
        public const int SUBSTATE_FALL = 2;
        public const int SUBSTATE_END = 3;
        public const int SUBSTATE_PRICKED = 4;

        private const float DAMAGE = 58115310;

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            RemoveSmashTarget(entity);
            SetGravityMultiplier(entity, 1);
            StopLeap(entity);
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
        if (chest.State != STATE_SMASH)
            return;
        stateMachine.StartStep(chest, HighJumpState.SUBSTATE_PRICKED);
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

    public class FiveSmashesState() : ShakeState(STATE_FIVE_SMASHES, ANIMATION_STATE_SMASH, 0.5f,
    [
        new(SUBSTATE_JUMP) { Time = 15, Start = Launch, Update = Rise },
        new(SUBSTATE_FALL) { Pose = 1, Update = Fall, Goal = IsOnGround, Then = EndSmash },
        new(SUBSTATE_END) { Pose = 1, Time = 30 },
    ])
    {
        public const int SUBSTATE_JUMP = 1;
        public const int SUBSTATE_FALL = 2;
        public const int SUBSTATE_END = 3;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            SetRemainedUltimateSmashTimes(entity, ULTIMATE_SMASH_TIMES - 1);
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            RemoveSmashTarget(entity);
            StopLeap(entity);
        }

        private static void EndSmash(Entity chest)
        {
            UltimateSmash(chest);
            LandSmash(chest);
            var remaining = GetRemainedUltimateSmashTimes(chest);
            if (remaining > 0)
                SetRemainedUltimateSmashTimes(chest, remaining - 1);
            stateMachine.StartStep(chest, remaining > 0 ? SUBSTATE_JUMP : SUBSTATE_END);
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

    private static void Launch(Entity chest)
    {
        var target = FindHighJumpSmashTarget(chest);
        SetNextJumpTarget(chest, target);
        SpawnSmashTarget(chest, target);
        chest.PlaySound(VanillaSoundID.launch);
    }

    private static void LeaveShadow(Entity chest) => SpawnShadow(chest, false);

    private static void Rise(Entity chest)
    {
        chest.Velocity = new Vector3(0, RISE_SPEED, 0);
        LeaveShadow(chest);
    }

    // Stunned or beaten in the air, it drops where it is. The speed of its leap would carry it out of sight.
    private static void StopLeap(Entity chest)
    {
        if (!chest.IsOnGround || chest.Velocity.Y > 0)
            chest.Velocity = new Vector3(0, MathF.Min(chest.Velocity.Y, 0), 0);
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
