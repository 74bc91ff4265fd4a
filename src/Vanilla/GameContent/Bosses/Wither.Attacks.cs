/*
 * Holds the boss's attacks as states of its machine. Charge, eat and summon are lists of timed
 * steps whose hooks steer the body and the mouth, while the switch state tests the position itself
 * and changes its sub-state by hand under one timer. Steps pass data on through the boss: the lane
 * chosen in the first step, the velocity, and how far the head is open. Both dashes read the step
 * timer, since their push grows with the time elapsed, and StopAt keeps them from overshooting a
 * column where a step has it as its goal.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class Wither
{
    /// <summary>
    /// Approach covers 15% of the remaining way per tick, so after 15 ticks about 9% is left.
    /// </summary>
    private const int MOVE_TIME = 15;
    private const float ACCELERATION = 0.5f;

    /// <summary>Takes aim at a lane for three seconds. Whoever hurts it then, stops it.</summary>
    public class ChargeState() : SteppedState(STATE_CHARGE, ANIMATION_STATE_CHARGE,
    [
        new(SUBSTATE_MOVE) { Time = MOVE_TIME, Start = ChooseLane, Update = ApproachLane },
        new(SUBSTATE_CHARGING) { Time = 90, Update = OpenMouth },
        new(SUBSTATE_DASH)
        {
            Time = 20,
            Start = StepBack,
            Update = Advance,
            Goal = static wither => StopAt(wither, wither.GetMirroredColumn(0, false), 1),
        },
        new(SUBSTATE_DASH_END) { Time = 30 },
    ])
    {
        public const int SUBSTATE_MOVE = 0;
        public const int SUBSTATE_CHARGING = 1;
        public const int SUBSTATE_DASH = 2;
        public const int SUBSTATE_DASH_END = 3;

        // Negative, so the dash starts backwards. Accelerate then adds 0.5, 1, 1.5 and so on:
        // eight such pushes make 18, nine make 22.5, and it turns forward if nothing else changes
        // the speed.
        private const float STEP_BACK = -20;

        // The search runs anew here and may find nothing although CanCharge did before; -1 then
        // leaves it in its own lane.
        private static void ChooseLane(Entity entity) =>
            SetTargetLane(entity, FindChargeLane(entity) is >= 0 and var lane ? lane : entity.GetLane());
        private static void StepBack(Entity entity) =>
            entity.Velocity = entity.Velocity with { X = entity.GetFacingX() * STEP_BACK };
    }

    /// <summary>Snaps twice, darts forward, and comes back with its mouth full.</summary>
    public class EatState() : SteppedState(STATE_EAT, ANIMATION_STATE_EAT,
    [
        new(SUBSTATE_MOVE) { Time = MOVE_TIME, Start = ChooseLane, Update = ApproachLane },
        new(SUBSTATE_READY) { Time = 30, Update = Snap },
        new(SUBSTATE_DASH) { Time = 20, Update = Dart, Then = FinishEat },
        new(SUBSTATE_EATEN)
        {
            Time = 20,
            Start = Stop,
            Update = GoBack,
            Goal = static wither => StopAt(wither, wither.GetMirroredColumn(0, true), -1),
        },
    ])
    {
        public const int SUBSTATE_MOVE = 0;
        public const int SUBSTATE_READY = 1;
        public const int SUBSTATE_DASH = 2;
        public const int SUBSTATE_EATEN = 3;

        private const int BITE_TIME = 8;
        private const int BITES = 2;

        private static void ChooseLane(Entity entity) =>
            SetTargetLane(entity, FindEatLane(entity) is >= 0 and var lane ? lane : entity.GetLane());
        // Takes away the speed of the dash, which would otherwise work against the way back.
        private static void Stop(Entity entity) => entity.Velocity = entity.Velocity with { X = 0 };

        private static void Dart(Entity entity)
        {
            OpenMouth(entity);
            Accelerate(entity, 1);
        }

        private static void GoBack(Entity entity)
        {
            CloseMouth(entity);
            Accelerate(entity, -1);
        }

        private static void Snap(Entity entity)
        {
            var timer = stateMachine.GetSubStateTimer(entity);
            var elapsed = timer.MaxFrame - timer.Frame;
            if (elapsed < BITE_TIME * BITES)
            {
                // Runs from 0 towards 2 within a bite, and the next line folds it back: 2 ticks in
                // gives 0.5, 4 gives 1, 6 gives 1.5 and so 0.5 again. After 16 ticks the head is
                // left as it is.
                var bite = elapsed % BITE_TIME / (float)(BITE_TIME / 2);
                SetHeadOpen(entity, bite < 1 ? bite : 2 - bite);
            }

            if (timer.PassedFrameFromMax(BITE_TIME) || timer.PassedFrameFromMax(BITE_TIME * BITES))
                entity.PlaySound(VanillaSoundID.shieldHit, 0.5f, 2);
        }
    }

    /// <summary>
    /// Serves as the dash's Then hook and can be called from outside to end it early. Anywhere but
    /// in the dash it does nothing, so a second call cannot restart the way back.
    /// </summary>
    public static void FinishEat(Entity boss)
    {
        if (boss.State == STATE_EAT && stateMachine.GetSubState(boss) == EatState.SUBSTATE_DASH)
            stateMachine.StartStep(boss, EatState.SUBSTATE_EATEN);
    }

    /// <summary>Comes down hard, in armor, with company in all other lanes.</summary>
    public class SwitchState() : EntityStateMachineState(STATE_SWITCH, ANIMATION_STATE_SWITCH)
    {
        public const int SUBSTATE_FLYING = 0;
        public const int SUBSTATE_FALLING = 1;
        public const int SUBSTATE_ON_GROUND = 2;

        private const int TIME = 60;
        private const float NEAR = 10;
        private const float CLOSING = 0.5f;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            // One timer spans all sub-states: when it runs out the boss goes idle, landed or not.
            machine.GetStateTimer(entity).ResetTime(TIME);
        }

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateAI(machine, entity);
            SetHeadOpen(entity, GetHeadOpen(entity) * CLOSING);
            var step = machine.GetSubState(entity);
            var goal = GetPlace(entity, 1, entity.Level.GetMaxLaneCount() / 2);
            if (step == SUBSTATE_FLYING)
                goal += new Vector3(0, FLY_HEIGHT, 0);
            // Halves the distance each tick. From 80 away on the ground plane it goes 40, 20, 10,
            // 5, and only 5 is below NEAR, so the fall starts on the fourth tick. Height plays no
            // part in that test.
            entity.Position = (entity.Position + goal) * 0.5f;
            if (step == SUBSTATE_FLYING && (goal - entity.Position).XZ.Magnitude < NEAR)
            {
                machine.StartSubState(entity, SUBSTATE_FALLING);
            }
            else if (step == SUBSTATE_FALLING && entity.GetRelativeY() <= 1)
            {
                // With the sub-state changed, the check above fails on later ticks, so it lands
                // only once.
                machine.StartSubState(entity, SUBSTATE_ON_GROUND);
                Land(entity);
            }

            if (machine.RunStateTimer(entity))
                machine.StartState(entity, STATE_IDLE);
        }

        private static void Land(Entity entity)
        {
            entity.PlaySound(VanillaSoundID.witherSpawn);
            Blast(entity);
            var level = entity.Level;
            for (var lane = 0; lane < level.GetMaxLaneCount(); lane++)
            {
                // Its own lane stays free: with five lanes, four enemies come.
                if (lane == entity.GetLane())
                    continue;
                var (x, z) = (entity.Position.X, level.GetEntityLaneZ(lane));
                entity.SpawnWithParams(VanillaEnemyID.dullahan, new Vector3(x, level.GetGroundY(x, z), z));
            }
        }
    }

    public class SummonState() : SteppedState(STATE_SUMMON, ANIMATION_STATE_SUMMON,
    [
        new(SUBSTATE_MOVE) { Time = MOVE_TIME, Update = static wither => Approach(wither, 0, wither.Level.GetMaxLaneCount() / 2) },
        new(SUBSTATE_ROAR)
        {
            Time = 30,
            Sound = VanillaSoundID.witherCry,
            Start = static wither => SetShaking(wither, true),
            Update = OpenMouth,
        },
        new(SUBSTATE_SUMMONED) { Time = 30, Start = Summon, Update = CloseMouth },
    ])
    {
        public const int SUBSTATE_MOVE = 0;
        public const int SUBSTATE_ROAR = 1;
        public const int SUBSTATE_SUMMONED = 2;

        private const float SUMMON_DISTANCE = 80;
        private const float SUMMON_BLAST = 60;

        private static void Summon(Entity entity)
        {
            // Ends the shaking begun with the roar. If a stun cuts in earlier, StunState.Recover
            // does this instead.
            SetShaking(entity, false);
            entity.PlaySound(VanillaSoundID.witherSpawn);
            var position = entity.Position + entity.GetFacingDirection() * SUMMON_DISTANCE;
            position = position with { Z = entity.Level.GetEntityLaneZ(entity.GetLane()) };
            // The blast needs an enemy that did appear; the sound below plays either way.
            if (entity.SpawnWithParams(VanillaEnemyID.bedserker, position) is { } enemy)
                Explosion.Spawn(entity, enemy.GetCenter(), SUMMON_BLAST);
            entity.PlaySound(VanillaSoundID.explosion);
        }
    }

    private static void CloseMouth(Entity boss)
    {
        const float CLOSING = 0.7f;
        // Keeps 70% per tick: 1, 0.7, 0.49.
        SetHeadOpen(boss, GetHeadOpen(boss) * CLOSING);
    }

    private static void ApproachLane(Entity boss) => Approach(boss, 0, GetTargetLane(boss));
    private static void Advance(Entity boss) => Accelerate(boss, 1);

    // Faster with every tick of the step.
    private static void Accelerate(Entity boss, int direction)
    {
        var timer = stateMachine.GetSubStateTimer(boss);
        // Facing -1, direction 1 and 4 ticks elapsed give -1 * 1 * 0.5 * 4 = -2.
        var push = boss.GetFacingX() * direction * ACCELERATION * (timer.MaxFrame - timer.Frame);
        boss.Velocity = boss.Velocity with { X = boss.Velocity.X + push };
    }

    // Whether the next step goes beyond that column; then it stops there.
    private static bool StopAt(Entity boss, int column, int direction)
    {
        var x = boss.Level.GetEntityColumnX(column);
        // Facing times direction makes an overshoot positive whichever way it moves. Heading right
        // at 95 with speed 10 towards 100 gives 5, so it stops at 100; from 85 it gives -5 and
        // goes on.
        if ((boss.Position.X + boss.Velocity.X - x) * boss.GetFacingX() * direction <= 0)
            return false;
        boss.Position = boss.Position with { X = x };
        boss.Velocity = boss.Velocity with { X = 0 };
        return true;
    }
}
