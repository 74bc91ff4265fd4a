/*
 * Centres the box on the cell, not on the entity, so the result is the same wherever in the cell
 * it stands.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>The entity's cell.</summary>
public class GridDetector : Detector
{
    private const float HALF_HEIGHT = 20;

    public GridDetector(bool canDetectInvisible) => this.canDetectInvisible = canDetectInvisible;

    protected override Bounds GetDetectionBounds(Entity self)
    {
        var level = self.Level;
        var x = level.GetEntityColumnX(self.GetColumn());
        var z = level.GetEntityLaneZ(self.GetLane());
        // Raised by its half height, the box runs from the ground to 40 above it.
        return new Bounds(
            new Vector3(x, level.GetGroundY(x, z) + HALF_HEIGHT, z), new Vector3(level.GetGridWidth() / 2, HALF_HEIGHT, level.GetGridHeight() / 2));
    }
}
