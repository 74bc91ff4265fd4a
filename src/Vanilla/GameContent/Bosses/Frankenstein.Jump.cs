/*
 * Makes the boss leap to a chosen cell and crush whoever stands where it comes down. Jump picks
 * the goal and gives upward speed, Fly draws the boss sideways towards that goal, and touching the
 * ground ends the flight and calls Land. The goal passes from Jump to Fly through the boss's jump
 * target field. Land goes by the cell the boss is really in, not by the goal.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class Frankenstein
{
    public const int SUBSTATE_JUMP_READY = 0;
    public const int SUBSTATE_JUMP_IN_AIR = 1;

    /// <summary>
    /// Upward speed is gravity times this, so where gravity takes its value off the speed once a
    /// frame, the boss rises for 15 frames and needs about as long to fall back to the same height.
    /// </summary>
    private const int jumpFlyingTime = 15;

    // Of both its heavy blows.
    private static readonly DamageEffectList crushEffects = new(VanillaDamageEffects.IMPACT, VanillaDamageEffects.IGNORE_ARMOR);

    public class JumpState() : SteppedState(STATE_JUMP, ANIMATION_STATE_JUMP,
    [
        new(SUBSTATE_JUMP_READY) { Time = 24 },
        new(SUBSTATE_JUMP_IN_AIR) { Sound = VanillaSoundID.thunder, Start = Jump, Update = Fly, Goal = IsOnGround, Then = Land },
    ])
    {
        // Part of the remaining way covered per update: after 15 updates about 3.5% of it is left.
        private const float APPROACH = 0.2f;
        private const int LANDING_COLUMNS = 3;

        private static void Jump(Entity entity)
        {
            // With no grid to land on, it jumps on the spot.
            SetJumpTarget(entity, FindLandingGrid(entity)?.GetEntityPosition() ?? entity.Position);
            entity.Velocity = entity.Velocity with { Y = entity.GetGravity() * jumpFlyingTime };
        }

        private static void Fly(Entity entity)
        {
            var next = Vector3.Lerp(entity.Position, GetJumpTarget(entity), APPROACH);
            // Height is left to velocity and gravity; blending Y too would pull the boss towards
            // the target's height and spoil the arc.
            entity.Position = next with { Y = entity.Position.Y };
            var param = entity.GetSpawnParams();
            param.SetProperty(EngineEntityProps.FLIP_X, entity.IsFlipX());
            param.SetProperty(EngineEntityProps.SCALE, entity.GetScale());
            param.SetProperty(EngineEntityProps.DISPLAY_SCALE, entity.GetDisplayScale());
            entity.Spawn(VanillaEffectID.frankensteinJumpTrail, entity.GetCenter(), param);
        }

        private static void Land(Entity entity)
        {
            stateMachine.StartState(entity, STATE_IDLE);
            var (column, lane) = (entity.GetColumn(), entity.GetLane());
            foreach (var target in entity.Level.FindEntities(other => other.IsVulnerableEntity() && entity.IsHostile(other)
                && other.GetColumn() == column && other.GetLane() == lane))
            {
                var output = target.TakeDamage(target.GetTakenCrushDamage(), crushEffects, entity);
                if (target.Type == EntityTypes.PLANT && output.BodyResult is { Fatal: true })
                    target.PlaySound(VanillaSoundID.smash);
            }

            entity.Level.ShakeScreen(5, 0, 15);
            entity.PlaySound(VanillaSoundID.thump);
            if (IsSteelPhase(entity))
                entity.PlaySound(VanillaSoundID.anvil);
        }

        // Just in front of the lane that is defended most, but never beyond its own end of the lawn.
        private static LawnGrid? FindLandingGrid(Entity entity)
        {
            var level = entity.Level;
            var columns = level.GetMaxColumnCount();
            var lanes = level.GetMaxLaneCount();
            // First of the three columns at its own end: with 9 columns, 6 to 8 when facing left,
            // 0 to 2 when facing right.
            var first = entity.IsFacingLeft() ? columns - LANDING_COLUMNS : 0;
            // Its own lane is left out, so as long as there are targets elsewhere the jump changes
            // lane.
            var targets = level.FindEntities(other => other.IsVulnerableEntity() && entity.IsHostile(other)
                && other.GetLane() is var lane && lane >= 0 && lane < lanes && lane != entity.GetLane());
            if (targets.Length == 0)
            {
                var column = entity.RNG.Next(first, first + LANDING_COLUMNS);
                return level.GetGrid(column, entity.RNG.Next(0, lanes));
            }

            var groups = targets.GroupBy(static target => target.GetLane()).ToArray();
            var most = groups.Max(static group => group.Count());
            var fullest = groups.Where(group => group.Count() == most).ToArray();
            var chosen = GetJumpRNG(entity) is { } rng ? fullest.Random(rng) : fullest[0];
            // Facing left with the foremost target in column 7 gives 8. Column 3 gives 4, which
            // the clamp raises to 6. Column 8 gives 9, cut back to 8, so the boss comes down on
            // the target itself.
            var front = entity.IsFacingLeft()
                ? chosen.Max(static target => target.GetColumn()) + 1
                : chosen.Min(static target => target.GetColumn()) - 1;
            return level.GetGrid(Math.Clamp(front, first, first + LANDING_COLUMNS - 1), chosen.Key);
        }
    }
}
