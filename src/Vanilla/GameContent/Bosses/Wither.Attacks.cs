namespace Lumo.Vanilla.GameContent.Bosses;

public partial class Wither
{
    private const int MOVE_TIME = 15;
    private const float ACCELERATION = 0.5f;

    /// <summary>Takes aim at a lane for three seconds. Whoever hurts it then, stops it.</summary>
    public class ChargeState() : TimedState(STATE_CHARGE, ANIMATION_STATE_CHARGE, MOVE_TIME)
    {
        public const int SUBSTATE_MOVE = 0;
        public const int SUBSTATE_CHARGING = 1;
        public const int SUBSTATE_DASH = 2;
        public const int SUBSTATE_DASH_END = 3;

        private const int CHARGING_TIME = 90;
        private const int DASH_TIME = 20;
        private const int END_TIME = 30;
        private const float STEP_BACK = -20;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            SetTargetLane(entity, FindChargeLane(entity) is >= 0 and var lane ? lane : entity.GetLane());
        }

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            switch (step)
            {
                case SUBSTATE_MOVE:
                    Approach(entity, 0, GetTargetLane(entity));
                    if (over)
                        machine.StartSubState(entity, SUBSTATE_CHARGING, CHARGING_TIME);
                    break;
                case SUBSTATE_CHARGING:
                    OpenMouth(entity);
                    if (!over)
                        break;
                    entity.Velocity = entity.Velocity with { X = entity.GetFacingX() * STEP_BACK };
                    machine.StartSubState(entity, SUBSTATE_DASH, DASH_TIME);
                    break;
                case SUBSTATE_DASH:
                    Accelerate(machine, entity, 1);
                    if (StopAt(entity, entity.GetMirroredColumn(0, false), 1))
                        machine.StartSubState(entity, SUBSTATE_DASH_END, END_TIME);
                    break;
                case SUBSTATE_DASH_END when over:
                    machine.StartState(entity, STATE_IDLE);
                    break;
            }
        }
    }

    /// <summary>Snaps twice, darts forward, and comes back with its mouth full.</summary>
    public class EatState() : TimedState(STATE_EAT, ANIMATION_STATE_EAT, MOVE_TIME)
    {
        public const int SUBSTATE_MOVE = 0;
        public const int SUBSTATE_READY = 1;
        public const int SUBSTATE_DASH = 2;
        public const int SUBSTATE_EATEN = 3;

        public const int DASH_TIME = 20;

        private const int READY_TIME = 30;
        private const int BITE_TIME = 8;
        private const int BITES = 2;
        private const float CLOSING = 0.7f;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            SetTargetLane(entity, FindEatLane(entity) is >= 0 and var lane ? lane : entity.GetLane());
        }

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            switch (step)
            {
                case SUBSTATE_MOVE:
                    Approach(entity, 0, GetTargetLane(entity));
                    if (over)
                        machine.StartSubState(entity, SUBSTATE_READY, READY_TIME);
                    break;
                case SUBSTATE_READY:
                    Snap(entity, machine.GetSubStateTimer(entity));
                    if (over)
                        machine.StartSubState(entity, SUBSTATE_DASH, DASH_TIME);
                    break;
                case SUBSTATE_DASH:
                    OpenMouth(entity);
                    Accelerate(machine, entity, 1);
                    if (over)
                        FinishEat(entity);
                    break;
                case SUBSTATE_EATEN:
                    SetHeadOpen(entity, GetHeadOpen(entity) * CLOSING);
                    Accelerate(machine, entity, -1);
                    if (StopAt(entity, entity.GetMirroredColumn(0, true), -1))
                        machine.StartState(entity, STATE_IDLE);
                    break;
            }
        }

        private static void Snap(Entity entity, FrameTimer timer)
        {
            var elapsed = timer.MaxFrame - timer.Frame;
            if (elapsed < BITE_TIME * BITES)
            {
                var bite = elapsed % BITE_TIME / (float)(BITE_TIME / 2);
                SetHeadOpen(entity, bite < 1 ? bite : 2 - bite);
            }

            if (timer.PassedFrameFromMax(BITE_TIME) || timer.PassedFrameFromMax(BITE_TIME * BITES))
                entity.PlaySound(VanillaSoundID.shieldHit, 0.5f, 2);
        }
    }

    public static void FinishEat(Entity boss)
    {
        if (boss.State != STATE_EAT || stateMachine.GetSubState(boss) != EatState.SUBSTATE_DASH)
            return;
        boss.Velocity = boss.Velocity with { X = 0 };
        stateMachine.StartSubState(boss, EatState.SUBSTATE_EATEN, EatState.DASH_TIME);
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
            entity.Position = (entity.Position + goal) * 0.5f;
            if (step == SUBSTATE_FLYING && (goal - entity.Position).XZ.Magnitude < NEAR)
            {
                machine.StartSubState(entity, SUBSTATE_FALLING);
            }
            else if (step == SUBSTATE_FALLING && entity.GetRelativeY() <= 1)
            {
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
                if (lane == entity.GetLane())
                    continue;
                var (x, z) = (entity.Position.X, level.GetEntityLaneZ(lane));
                entity.SpawnWithParams(VanillaEnemyID.dullahan, new Vector3(x, level.GetGroundY(x, z), z));
            }
        }
    }

    public class SummonState() : TimedState(STATE_SUMMON, ANIMATION_STATE_SUMMON, MOVE_TIME)
    {
        public const int SUBSTATE_MOVE = 0;
        public const int SUBSTATE_ROAR = 1;
        public const int SUBSTATE_SUMMONED = 2;

        private const int STEP_TIME = 30;
        private const float SUMMON_DISTANCE = 80;
        private const float SUMMON_BLAST = 60;
        private const float CLOSING = 0.7f;

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            switch (step)
            {
                case SUBSTATE_MOVE:
                    Approach(entity, 0, entity.Level.GetMaxLaneCount() / 2);
                    if (!over)
                        break;
                    machine.StartSubState(entity, SUBSTATE_ROAR, STEP_TIME);
                    entity.PlaySound(VanillaSoundID.witherCry);
                    SetShaking(entity, true);
                    break;
                case SUBSTATE_ROAR:
                    OpenMouth(entity);
                    if (!over)
                        break;
                    SetShaking(entity, false);
                    machine.StartSubState(entity, SUBSTATE_SUMMONED, STEP_TIME);
                    Summon(entity);
                    break;
                case SUBSTATE_SUMMONED:
                    SetHeadOpen(entity, GetHeadOpen(entity) * CLOSING);
                    if (over)
                        machine.StartState(entity, STATE_IDLE);
                    break;
            }
        }

        private static void Summon(Entity entity)
        {
            entity.PlaySound(VanillaSoundID.witherSpawn);
            var position = entity.Position + entity.GetFacingDirection() * SUMMON_DISTANCE;
            position = position with { Z = entity.Level.GetEntityLaneZ(entity.GetLane()) };
            if (entity.SpawnWithParams(VanillaEnemyID.bedserker, position) is { } enemy)
                Explosion.Spawn(entity, enemy.GetCenter(), SUMMON_BLAST);
            entity.PlaySound(VanillaSoundID.explosion);
        }
    }

    // Faster with every tick of the step.
    private static void Accelerate(EntityStateMachine machine, Entity boss, int direction)
    {
        var timer = machine.GetSubStateTimer(boss);
        var push = boss.GetFacingX() * direction * ACCELERATION * (timer.MaxFrame - timer.Frame);
        boss.Velocity = boss.Velocity with { X = boss.Velocity.X + push };
    }

    // Whether the next step goes beyond that column; then it stops there.
    private static bool StopAt(Entity boss, int column, int direction)
    {
        var x = boss.Level.GetEntityColumnX(column);
        if ((boss.Position.X + boss.Velocity.X - x) * boss.GetFacingX() * direction <= 0)
            return false;
        boss.Position = boss.Position with { X = x };
        boss.Velocity = boss.Velocity with { X = 0 };
        return true;
    }
}
