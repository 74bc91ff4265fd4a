namespace Lumo.Vanilla.Detections;

// Boxes that many kinds share.
public abstract partial class Detector
{
    protected const float LAWN_HALF_LENGTH = 400;
    protected const float LAWN_CENTER_X = 620;

    private const float LANE_LENGTH = 800;

    /// <summary>Everything there is, from the left end of the level to the right.</summary>
    protected static readonly Bounds wholeLevel = new(new Vector3(700, 400, 300), new Vector3(700, 400, 300));

    /// <summary>How far a reach goes before it leaves the lawn on the right; a negative range means the whole lane.</summary>
    protected static float GetCappedReach(float range, float startX, float direction)
    {
        var length = range < 0 ? LANE_LENGTH : range;
        return direction > 0 ? MathF.Min(length, LevelPositions.GetAttackBorderX(true) - startX) : length;
    }

    /// <summary>A box that begins at the entity and lies on the side it faces. The offset is its centre's, beside the reach.</summary>
    protected static Bounds GetBoundsAhead(Entity self, float length, float y, float halfHeight, float halfDepth) => new(
        self.Position + new Vector3(self.GetFacingX() * length / 2, y, 0), new Vector3(length / 2, halfHeight, halfDepth));

    protected static Bounds GetCubeAround(Entity self, float radius) => new(self.GetCenter(), Vector3.One * radius);

    /// <summary>The playing field in all lanes, up to a height.</summary>
    protected static Bounds GetLawnBounds(Entity self)
    {
        var bottom = self.Level.GetGridBottomZ();
        var top = self.Level.GetGridTopZ();
        return new Bounds(
            new Vector3(LAWN_CENTER_X, LAWN_HALF_LENGTH, (bottom + top) / 2), new Vector3(LAWN_HALF_LENGTH, LAWN_HALF_LENGTH, (top - bottom) / 2));
    }

    protected static bool IsSleepable(Entity target) => target.CanDeactive() && !target.IsAIFrozen();
}
