/*
 * Holds the three stages of the laser: it widens, sweeps its far end toward the last column while
 * gilding cells, then narrows and removes itself. Each state's Then callback starts the next, and
 * the state machine is updated from the laser's own Update.
 */
namespace Lumo.Vanilla.GameContent.Effects;

public partial class PagodaLaser
{
    /// <summary>
    /// Width lies on the Y axis alone; X and Z stay at 1 so the beam's length is not scaled.
    /// </summary>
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

    private class ExpandState() : PlainState(STATE_EXPAND, SAME_ANIMATION, new(0)
    {
        Time = 5,
        Update = static laser => SetWidth(laser, stateMachine.GetStateTimer(laser).GetPassedPercentage()),
        Then = static laser => stateMachine.StartState(laser, STATE_SWIPE),
    });

    private class SwipeState() : PlainState(STATE_SWIPE, SAME_ANIMATION, new(0)
    {
        Time = 10,
        Update = Swipe,
        Goal = static laser => GetDestination(laser).X >= GetEnd(laser.Level),
        Then = static laser => stateMachine.StartState(laser, STATE_SUBTRACT),
    })
    {
        private static float GetEnd(LevelEngine level) => level.GetColumnCenterX(level.GetMaxColumnCount() - 1);

        private static void Swipe(Entity entity)
        {
            // Speeds up from 10 through 25 at half time to 40; the clamp holds it at 40 if the
            // sweep outlasts its timer.
            var speed = 10 + 30 * Math.Clamp(stateMachine.GetStateTimer(entity).GetPassedPercentage(), 0, 1);

            var level = entity.Level;
            var destination = GetDestination(entity);
            // Stops exactly at the last column's centre, which is what lets the Goal comparison
            // become true.
            var x = MathF.Min(destination.X + speed, GetEnd(level));
            destination = new Vector3(x, level.GetGroundY(x, destination.Z), destination.Z);
            SetDestination(entity, destination);
            // Looks only at the cell under the new end point, so a step must stay shorter than a
            // cell or some would be passed over.
            if (level.GetGridAt(destination) is { } grid && CanDisableGrid(grid))
                Gild(entity, grid);
        }

        private static void Gild(Entity entity, LawnGrid grid)
        {
            DisableGrid(grid);
            // Rises with the column: 1 at column 0, about 1.44 at column 8.
            entity.Level.PlaySound(VanillaSoundID.gold, grid.GetEntityPosition(), 1 + 0.5f * grid.Column / 9);
            if (entity.Parent.ExistsAndAlive())
                JeweledPagoda.AddDisabledGridCount(entity.Parent, 1);
        }
    }

    private class SubstractState() : PlainState(STATE_SUBTRACT, SAME_ANIMATION, new(0)
    {
        Time = 5,
        Update = static laser => SetWidth(laser, 1 - stateMachine.GetStateTimer(laser).GetPassedPercentage()),
        Then = static laser => laser.Remove(),
    });
}
