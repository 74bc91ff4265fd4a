/*
 * Adds a red line test in front of the usual spawn check, unless the entity ignores the line.
 */
namespace Lumo.Vanilla.GameContent.Placements;

/// <summary>In the puzzle mode enemies are placed right of the red line.</summary>
public class EnemyPlaceMethod : EntityPlaceMethod
{
    public override NamespaceID? GetPlaceError(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity)
    {
        var level = grid.Level;
        if (level.IsIZombie() && !entity.IgnoreRedlinePlacement())
        {
            // Takes the leftmost line of the lane. A column exactly on it is allowed, and a lane
            // without a line has no limit.
            var line = level.FindFirstEntityWithTheLeast(
                other => other.IsEntityOf(VanillaEffectID.redline) && other.GetLane() == grid.Lane, static other => other.Position.X);
            if (line is not null && level.GetEntityColumnX(grid.Column) < line.Position.X)
                return VanillaGridStatus.rightOfLine;
        }

        return base.GetPlaceError(placement, grid, entity);
    }
}
