/*
 * Gathers colliders across the whole level in X, then keeps those whose centre lies in the fan's
 * reach in Z. GetReach gives both steps their limits: one lane's height around the fan, or the
 * whole grid when evoked.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Whoever stands in the fan's lane; evoked, whoever stands on the lawn.</summary>
public class WoodenFanDetector(bool evoked) : Detector
{
    protected override Bounds GetDetectionBounds(Entity self)
    {
        var (low, high) = GetReach(self);
        return new Bounds(
            new Vector3(wholeLevel.Center.X, self.Position.Y, (low + high) / 2),
            new Vector3(wholeLevel.Extents.X, LAWN_HALF_LENGTH, evoked ? wholeLevel.Extents.Z : (high - low) / 2));
    }

    /// <summary>
    /// Touching the box is not enough: a collider whose centre lies in the next lane is refused,
    /// even if its edge reaches in.
    /// </summary>
    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider)
    {
        var (low, high) = GetReach(param.entity);
        var z = collider.GetBoundingBox().Center.Z;
        return z >= low && z <= high && base.ValidateCollider(param, collider);
    }

    private (float Low, float High) GetReach(Entity self)
    {
        var level = self.Level;
        if (evoked)
            return (level.GetGridBottomZ(), level.GetGridTopZ());
        var center = self.GetCenter().Z;
        var halfLane = level.GetGridHeight() / 2;
        return (center - halfLane, center + halfLane);
    }
}
