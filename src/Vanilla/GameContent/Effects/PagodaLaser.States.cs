namespace Lumo.Vanilla.GameContent.Effects;

public partial class PagodaLaser
{
    private const int EXPAND_TIME = 5;
    private const int SWIPE_TIME = 10;

    private static void SetWidth(Entity entity, float width) => entity.SetBehaviourField(PROP_SCALE_MULTIPLIER, new Vector3(1, width, 1));

    private class PagodaLaserStateMachine : EntityStateMachine
    {
        public PagodaLaserStateMachine()
        {
            AddState(new ExpandState());
            AddState(new SwipeState());
            AddState(new SubstractState());
        }
    }

    private class ExpandState() : EntityStateMachineState(STATE_EXPAND)
    {
        public override void OnEnter(EntityStateMachine machine, Entity entity) => machine.GetStateTimer(entity).ResetTime(EXPAND_TIME);

        public override void OnUpdateLogic(EntityStateMachine machine, Entity entity)
        {
            var timer = machine.GetStateTimer(entity);
            timer.Run(machine.GetSpeed(entity));
            SetWidth(entity, timer.GetPassedPercentage());
            if (timer.Expired)
                machine.StartState(entity, STATE_SWIPE);
        }
    }

    private class SwipeState() : EntityStateMachineState(STATE_SWIPE)
    {
        public override void OnEnter(EntityStateMachine machine, Entity entity) => machine.GetStateTimer(entity).ResetTime(SWIPE_TIME);

        public override void OnUpdateLogic(EntityStateMachine machine, Entity entity)
        {
            var timer = machine.GetStateTimer(entity);
            timer.Run(machine.GetSpeed(entity));
            var speed = 10 + 30 * Math.Clamp(timer.GetPassedPercentage(), 0, 1);

            var level = entity.Level;
            var end = level.GetColumnCenterX(level.GetMaxColumnCount() - 1);
            var destination = GetDestination(entity);
            var x = MathF.Min(destination.X + speed, end);
            destination = new Vector3(x, level.GetGroundY(x, destination.Z), destination.Z);
            SetDestination(entity, destination);
            if (level.GetGridAt(destination) is { } grid && CanDisableGrid(grid))
                Gild(entity, grid);
            if (x >= end)
                machine.StartState(entity, STATE_SUBTRACT);
        }

        private static void Gild(Entity entity, LawnGrid grid)
        {
            DisableGrid(grid);
            entity.Level.PlaySound(VanillaSoundID.gold, grid.GetEntityPosition(), 1 + 0.5f * grid.Column / 9);
            if (entity.Parent.ExistsAndAlive())
                JeweledPagoda.AddDisabledGridCount(entity.Parent, 1);
        }
    }

    private class SubstractState() : EntityStateMachineState(STATE_SUBTRACT)
    {
        public override void OnEnter(EntityStateMachine machine, Entity entity) => machine.GetStateTimer(entity).ResetTime(EXPAND_TIME);

        public override void OnUpdateLogic(EntityStateMachine machine, Entity entity)
        {
            var timer = machine.GetStateTimer(entity);
            timer.Run(machine.GetSpeed(entity));
            SetWidth(entity, 1 - timer.GetPassedPercentage());
            if (timer.Expired)
                entity.Remove();
        }
    }
}
