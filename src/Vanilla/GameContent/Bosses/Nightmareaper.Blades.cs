namespace Lumo.Vanilla.GameContent.Bosses;

public partial class Nightmareaper
{
    public const int SPIN_DAMAGE_INTERVAL = 3;
    public const float SPIN_RADIUS = 120;
    public const float SPIN_HEIGHT = 50;

    private const float SPIN_MIN_X = 260;
    private const float SPIN_MAX_X = 980;

    private static readonly DamageEffectList sliceEffects = new(VanillaDamageEffects.SLICE);

    /// <summary>Whether its spinning blades reach somebody.</summary>
    public static bool IsInWheelRange(Entity boss, Entity target)
    {
        var (own, other) = (boss.GetBounds(), target.GetBounds());
        return Vector2.Distance(boss.Position.XZ, target.Position.XZ) < SPIN_RADIUS && own.Min.Y < other.Max.Y && other.Min.Y < own.Max.Y;
    }

    /// <summary>The edge that it has left the lawn by, or -1.</summary>
    public static int GetOutbound(Entity boss)
    {
        var position = boss.Position;
        if (position.X <= SPIN_MIN_X)
            return 0;
        if (position.Z <= boss.Level.GetGridBottomZ())
            return 1;
        if (position.X >= SPIN_MAX_X)
            return 2;
        return position.Z >= boss.Level.GetGridTopZ() ? 3 : -1;
    }

    /// <summary>Up to three strikes out of the dark.</summary>
    public class JabState() : SteppedState(STATE_JAB, ANIMATION_STATE_JAB,
    [
        new(SUBSTATE_READY_1) { Time = 21, Start = Aim },
        new(SUBSTATE_JAB_1) { Time = 9, Start = Jab, Then = FindNext },
        new(SUBSTATE_READY_2) { Time = 21, Start = Aim },
        new(SUBSTATE_JAB_2) { Time = 9, Start = Jab, Then = FindNext },
        new(SUBSTATE_READY_3) { Time = 21, Start = Aim },
        new(SUBSTATE_JAB_3) { Time = 9, Start = Jab },
    ])
    {
        public const int SUBSTATE_READY_1 = 0;
        public const int SUBSTATE_JAB_1 = 1;
        public const int SUBSTATE_READY_2 = 2;
        public const int SUBSTATE_JAB_2 = 3;
        public const int SUBSTATE_READY_3 = 4;
        public const int SUBSTATE_JAB_3 = 5;

        private const float ABOVE_TARGET = 40;
        private const float SHADOW_SPACING = 16;
        private const float SHADOW_TIME = 30;

        private static readonly Vector3 jabSize = new(40, 40, 40);

        private static void Aim(Entity entity) => entity.TriggerAnimation("Jab");

        private static void FindNext(Entity entity)
        {
            entity.Target = FindJabTarget(entity);
            if (entity.Target is null)
                stateMachine.StartState(entity, STATE_IDLE);
            else
                stateMachine.StartStep(entity, stateMachine.GetSubState(entity) + 1);
        }

        private static void Jab(Entity boss)
        {
            if (boss.Target is { } target)
                Jab(boss, target);
        }

        private static void Jab(Entity boss, Entity target)
        {
            var start = boss.Position;
            var center = target.GetCenter();
            boss.Position = center + new Vector3(0, ABOVE_TARGET, 0);
            boss.Velocity = Vector3.Zero;
            LeaveShadows(boss, start);

            using var lease = ListPool<IEntityCollider>.Rent(out var hit);
            boss.Level.OverlapBoxNonAlloc(center, jabSize, GetBladeTargets(boss), hit);
            if (!CrushAny(boss, hit, sliceEffects))
                return;
            boss.PlaySound(VanillaSoundID.smash);
            boss.Level.ShakeScreen(5, 0, 9);
        }

        private static void LeaveShadows(Entity boss, Vector3 start)
        {
            var way = boss.Position - start;
            var length = way.Magnitude;
            for (var passed = 0f; passed < length; passed += SHADOW_SPACING)
            {
                if (boss.Spawn(VanillaEffectID.nightmareaperShadow, start + way.Normalized * passed) is { } shadow)
                    shadow.Timeout = (int)MathF.Ceiling(passed / length * SHADOW_TIME);
            }
        }
    }

    /// <summary>A wheel of blades around the middle of the lake.</summary>
    public class SpinState() : SteppedState(STATE_SPIN, ANIMATION_STATE_SPIN,
    [
        new(SUBSTATE_START)
        {
            Time = 30,
            Sound = VanillaSoundID.wheelOfDeathStart,
            Start = static reaper => reaper.SetAnimationBool("FlapWing", false),
            Update = Brake,
        },
        new(SUBSTATE_LOOP)
        {
            Time = 210,
            Update = Spin,
            Goal = static reaper => stateMachine.GetSubStateTimer(reaper).Expired && GetOutbound(reaper) < 0,
        },
        new(SUBSTATE_END) { Time = 30, Update = Brake },
    ])
    {
        public const int SUBSTATE_START = 0;
        public const int SUBSTATE_LOOP = 1;
        public const int SUBSTATE_END = 2;

        private const float BRAKING = 3.333f;
        private const float ORBIT_ANGLE = 10;

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            StopSpinSound(entity);
        }

        private static void Brake(Entity entity)
        {
            var speed = entity.Velocity.Magnitude;
            entity.Velocity = speed <= BRAKING ? Vector3.Zero : entity.Velocity * ((speed - BRAKING) / speed);
        }

        private static void Spin(Entity entity)
        {
            Orbit(entity);
            if (entity.IsTimeInterval(SPIN_DAMAGE_INTERVAL))
                Slice(entity);
            if (!entity.Level.HasLoopSoundEntity(VanillaSoundID.wheelOfDeathLoop, entity.ID))
                entity.Level.AddLoopSoundEntity(VanillaSoundID.wheelOfDeathLoop, entity.ID);
        }

        private static void Orbit(Entity entity)
        {
            var center = CENTER_POSITION.XZ;
            var fromCenter = entity.Position.XZ - center;
            var distance = fromCenter.Magnitude * 0.5f + SPIN_RADIUS;
            var wanted = center + fromCenter.Normalized.RotateClockwise(ORBIT_ANGLE) * distance;
            var velocity = entity.Velocity.XZ * 0.5f + (wanted - entity.Position.XZ) * 0.5f;
            entity.Velocity = new Vector3(velocity.X, 0, velocity.Y);
        }

        private static void Slice(Entity entity)
        {
            using var lease = ListPool<IEntityCollider>.Rent(out var detectBuffer);
            var half = new Vector3(0, SPIN_HEIGHT / 2, 0);
            var center = entity.GetCenter();
            entity.Level.OverlapCapsuleNonAlloc(center - half, center + half, SPIN_RADIUS, GetBladeTargets(entity), detectBuffer);
            var damage = entity.Level.GetNightmareaperSpinDamage();
            var isHeard = false;
            foreach (var collider in detectBuffer)
            {
                var output = collider.TakeDamage(damage, sliceEffects, entity);
                Spark(entity, output.ShieldResult, ref isHeard);
                Spark(entity, output.ArmorResult, ref isHeard);
                Spark(entity, output.BodyResult, ref isHeard);
            }
        }

        // Where the blades meet something that they cannot cut. All that they meet at once rings like one.
        private static void Spark(Entity boss, DamageResult? result, ref bool isHeard)
        {
            if (result?.ShellDefinition?.BlocksSlice() != true)
                return;
            var way = result.GetPosition() - boss.Position;
            if (boss.Spawn(VanillaEffectID.sliceSpark, boss.Position + way.Normalized * SPIN_RADIUS) is { } spark)
                spark.RenderRotation = new Vector3(0, 0, float.RadiansToDegrees(MathF.Atan2(-way.Z, -way.X)));
            var pitch = GetSparkRNG(boss)?.Next(1.5f, 2.5f) ?? 2;
            if (!isHeard)
                boss.PlaySound(VanillaSoundID.anvil, pitch);
            isHeard = true;
        }
    }

    private static OverlapParams GetBladeTargets(Entity boss) =>
        new() { faction = boss.GetFaction(), hostileMask = EntityCollisionHelper.MASK_VULNERABLE };
}
