/*
 * The pagoda's life runs through three states in a fixed order: ascent, laser, disappearance. Each
 * state ends by starting the next through the shared stateMachine, and the last one removes the
 * entity. The laser entity decides how long the middle state lasts, and the disabled grid count
 * gathered by then decides the pay.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter5;

public partial class JeweledPagoda
{
    private class PagodaStateMachine : EntityStateMachine
    {
        public PagodaStateMachine()
        {
            AddState(new AscentState());
            AddState(new LaserState());
            AddState(new DisappearState());
        }
    }

    private class AscentState() : PlainState(STATE_ASCENT, SAME_ANIMATION, new(0)
    {
        Time = 15,
        Update = Rise,
        Then = static pagoda => stateMachine.StartState(pagoda, STATE_LASER),
    })
    {
        // Each update halves the distance to the height TARGET_RELATIVE_Y above the ground, so the
        // climb starts fast and slows down: from ground level the gap goes 64, 32, 16, 8.
        private static void Rise(Entity entity) =>
            entity.Position = entity.Position with { Y = (entity.Position.Y + entity.GetGroundY() + TARGET_RELATIVE_Y) / 2 };
    }

    /// <summary>
    /// The goal is met when no laser ID is stored, or its entity is gone or dead. A failed spawn
    /// therefore does not leave the pagoda stuck; it goes straight on to the payout.
    /// </summary>
    private class LaserState() : PlainState(STATE_LASER, SAME_ANIMATION, new(0)
    {
        Start = static pagoda => SpawnLaser(pagoda),
        Goal = static pagoda => GetLaser(pagoda)?.GetEntity(pagoda.Level).ExistsAndAlive() != true,
        Then = GiveStarshards,
    })
    {
        private static void GiveStarshards(Entity entity)
        {
            // Integer division drops the remainder: 8 cells pay 2 starshards, 2 cells pay none.
            for (var i = GetDisabledGridCount(entity) / GRIDS_PER_STARSHARD; i > 0; i--)
                entity.Spawn(VanillaPickupID.starshard, entity.GetCenter());
            stateMachine.StartState(entity, STATE_DISAPPEAR);
        }
    }

    private class DisappearState() : PlainState(STATE_DISAPPEAR, SAME_ANIMATION, new(0)
    {
        Time = 30,
        Update = Fade,
        Then = static pagoda => pagoda.Remove(),
    })
    {
        private const float GRAVITY = -0.5f;

        private static void Fade(Entity entity)
        {
            // Written to the pagoda's own property, which the modifier set up in the constructor
            // turns into the real gravity.
            entity.SetBehaviourField(ID, PROP_GRAVITY, GRAVITY);
            // Alpha falls from 1 to 0 as the state timer runs, so the pagoda is fully transparent
            // when it is removed.
            var alpha = 1 - stateMachine.GetStateTimer(entity).GetPassedPercentage();
            entity.SetBehaviourField(ID, PROP_TINT_MULTIPLIER, Color.White with { A = alpha });
        }
    }
}
