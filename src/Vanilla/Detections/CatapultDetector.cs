namespace Lumo.Vanilla.Detections;

/// <summary>The lane before a contraption that throws in an arc, at any height.</summary>
public class CatapultDetector : Detector
{
    private static readonly Vector3 defaultProjectileSize = Vector3.One * 32;

    protected override Bounds GetDetectionBounds(Entity self)
    {
        var start = self.Position + self.ModifyShotOffset(self.GetShotOffset());
        var facing = self.GetFacingX();
        var length = GetCappedReach(self.GetRange(), start.X, facing);
        var depth = GetProjectileSize(self, defaultProjectileSize).Z;
        return new Bounds(start + new Vector3(facing * length / 2, 0, 0), new Vector3(length / 2, 500, depth / 2));
    }
}
