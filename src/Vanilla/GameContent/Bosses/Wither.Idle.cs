/*
 * Lets the boss hover or sit, shoot skulls from its heads and choose its next attack when the idle
 * time is over. Each AI tick first checks for the change of phase, then moves the body, serves the
 * heads and runs the timer. Detectors supply the prey: one each for charging, eating and shooting.
 * The lane searches serve twice, to decide whether an attack is possible and, once it has started,
 * to pick the lane.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class Wither
{
    private static readonly Detector findChargeLaneDetector = new WitherDetector(WitherDetector.MODE_CHARGE);
    private static readonly Detector findEatLaneDetector = new WitherDetector(WitherDetector.MODE_EAT);

    public static int[] FindChargeLanes(Entity boss) => FindLanes(boss, findChargeLaneDetector);
    public static int[] FindEatLanes(Entity boss) => FindLanes(boss, findEatLaneDetector);
    public static bool CanCharge(Entity boss) => FindChargeLanes(boss).Length > 0;
    public static bool CanEat(Entity boss) => FindEatLanes(boss).Length > 0;
    public static int FindChargeLane(Entity boss) => PickLane(boss, FindChargeLanes(boss));
    public static int FindEatLane(Entity boss) => PickLane(boss, FindEatLanes(boss));

    private static int[] FindLanes(Entity boss, Detector detector)
    {
        // The rented list goes back to the pool when the method ends, so the lanes are copied into
        // an array of their own.
        using var lease = ListPool<Entity>.Rent(out var buffer);
        detector.DetectEntities(boss, buffer);
        // Targets in lanes 2, 2 and 4 give 2 and 4, so a crowded lane is no likelier to be picked.
        return [.. buffer.Select(static target => target.GetLane()).Distinct()];
    }

    /// <summary>
    /// Gives -1 when there is no lane, which callers must check for.
    /// </summary>
    private static int PickLane(Entity boss, int[] lanes) => lanes.Length > 0 ? lanes.Random(boss.RNG) : -1;

    public class IdleState() : EntityStateMachineState(STATE_IDLE, ANIMATION_STATE_IDLE)
    {
        public const float MAX_SKULL_CHARGE_MAIN = 90;
        public const float MAX_SKULL_CHARGE = 60;

        private const int TIME = 300;
        private const int REVENGE_FACTOR = 2;
        private const float SWITCH_HEALTH = 0.5f;
        private const float CLOSING = 0.5f;
        private const float CLIMB = 7;
        private const float MAX_STEP = 20;
        private const float SKULL_SPEED = 9;
        private const float SKULL_DAMAGE = 0.75f;

        private readonly WitherDetector searchTargetDetector = new(WitherDetector.MODE_SKULL);

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            machine.GetStateTimer(entity).ResetTime(entity.IsBossRevengeVersion() ? TIME * REVENGE_FACTOR : TIME);
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            // Empties the array but keeps it, so RotateHeadsUpdate goes on and turns the heads
            // back to the front.
            if (GetHeadTargets(entity) is { } targets)
                Array.Clear(targets);
        }

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateAI(machine, entity);
            if (GetPhase(entity) == PHASE_1 && entity.Health <= entity.GetMaxHealth() * SWITCH_HEALTH)
            {
                // Set before the switch, so this branch runs once: at 500 of 1000 health it is
                // already met, and in phase 2 it is skipped.
                SetPhase(entity, PHASE_2);
                machine.StartState(entity, STATE_SWITCH);
                // The idle state is over. Going on would give the heads new targets and could
                // start yet another state.
                return;
            }

            SetHeadOpen(entity, GetHeadOpen(entity) * CLOSING);
            UpdateArmored(entity);
            UpdateHeads(entity);
            if (machine.RunStateTimer(entity))
                machine.StartNextState(entity, GetNextState);
        }

        /// <summary>
        /// The rules are tried from top to bottom. In phase 2, with prey for both attacks, idle
        /// leads to summon, summon to charge, charge to eat, and eat to summon again. In phase 1
        /// idle leads to charge if it can, else to eat, else to idle again.
        /// </summary>
        private static int GetNextState(Entity entity, int previous)
        {
            if (previous is STATE_IDLE or STATE_EAT && GetPhase(entity) == PHASE_2)
                return STATE_SUMMON;
            if (previous is STATE_IDLE or STATE_EAT or STATE_SUMMON && CanCharge(entity))
                return STATE_CHARGE;
            return CanEat(entity) ? STATE_EAT : STATE_IDLE;
        }

        // In armor it sits down in the middle, without it hovers in the lane of its prey.
        private static void UpdateArmored(Entity entity)
        {
            var level = entity.Level;
            // Sinks by 1 each tick, armored or not. Without armor, CLIMB outweighs this below
            // FLY_HEIGHT, for a net rise of 6.
            entity.SetRelativeY(MathF.Max(entity.GetRelativeY() - 1, 0));
            var goal = GetPlace(entity, 1, level.GetMaxLaneCount() / 2);
            if (!HasArmor(entity))
            {
                if (entity.GetRelativeY() < FLY_HEIGHT)
                {
                    entity.SetRelativeY(entity.GetRelativeY() + CLIMB);
                    // Drops any downward speed, which would work against the climb.
                    entity.Velocity = entity.Velocity with { Y = MathF.Max(entity.Velocity.Y, 0) };
                }

                // Takes only the lane position from the prey and keeps the column. With no prey
                // the goal is its own position, so it does not move. The heads are served later in
                // the tick, so this is the target held since the last one.
                goal = GetHeadTarget(entity, HEAD_MAIN) is { } prey ? goal with { Z = prey.Position.Z } : entity.Position;
            }

            var way = (goal - entity.Position) with { Y = 0 };
            // Moves in full steps of 20 and rests once within 20: from 50 away it goes to 30, then
            // 10, and stays there.
            if (way.Magnitude > MAX_STEP)
                entity.Position += way.Normalized * MAX_STEP;
        }

        private void UpdateHeads(Entity entity)
        {
            var targets = GetHeadTargets(entity);
            if (targets is null)
                SetHeadTargets(entity, targets = new EntityID?[HEAD_COUNT]);
            for (var head = 0; head < HEAD_COUNT; head++)
            {
                var target = GetHeadTarget(entity, head);
                if (target is null)
                {
                    target = SearchTarget(entity);
                    // A head that has just found its target starts charging in the same tick.
                    targets[head] = target is null ? null : new EntityID(target);
                }
                else if (!searchTargetDetector.IsTarget(entity, target))
                {
                    // Still alive, but no longer a target for the detector. The head skips this
                    // tick and searches again on the next.
                    targets[head] = null;
                    continue;
                }

                if (target is not null)
                    FireSkullUpdate(entity, head, target);
            }
        }

        private Entity? SearchTarget(Entity entity)
        {
            using var lease = ListPool<Entity>.Rent(out var searchTargetBuffer);
            searchTargetDetector.DetectEntities(entity, searchTargetBuffer);
            return searchTargetBuffer.Count > 0 ? searchTargetBuffer.Random(entity.RNG) : null;
        }

        private static void FireSkullUpdate(Entity entity, int head, Entity target)
        {
            var charges = GetOrCreate(entity, PROP_SKULL_CHARGES);
            // Called only for a head with a target, so the others gain no charge.
            charges[head] += entity.GetAttackSpeed();
            var full = head == HEAD_MAIN ? MAX_SKULL_CHARGE_MAIN : MAX_SKULL_CHARGE;
            if (entity.IsBossRevengeVersion())
                full *= REVENGE_FACTOR;
            // Subtracting keeps the rest: 59.5 plus 2 makes 61.5, which fires one side skull and
            // leaves 1.5. A large gain can fire several in one tick.
            for (; charges[head] >= full; charges[head] -= full)
                FireSkull(entity, head, target);
        }

        private static void FireSkull(Entity entity, int head, Entity target)
        {
            var position = GetHeadPosition(entity, head);
            var param = entity.GetShootParams();
            param.projectileID = VanillaProjectileID.witherSkull;
            param.position = position;
            // Normalized first, so the skull flies at 9 whatever the distance, towards where the
            // target is now.
            param.velocity = (target.GetCenter() - position).Normalized * SKULL_SPEED;
            param.damage = entity.GetDamage() * SKULL_DAMAGE;
            param.soundID = VanillaSoundID.witherShoot;
            entity.ShootProjectile(param);
        }
    }
}
