/*
 * Covers the lawn's bounds, but in eating mode only a box 320 long.
 */
namespace Lumo.Vanilla.Detections;

public class WitherDetector(int mode) : Detector
{
    public const int MODE_SKULL = 0;
    public const int MODE_CHARGE = 1;
    public const int MODE_EAT = 2;

    protected override Bounds GetDetectionBounds(Entity self)
    {
        var lawn = GetLawnBounds(self);
        if (mode != MODE_EAT)
            return lawn;
        // Centre 160 ahead and half width 160 make the box start exactly at the column's X.
        var x = self.Level.GetEntityColumnX(self.GetMirroredColumn(0, true)) + self.GetFacingX() * 160;
        return new Bounds(new Vector3(x, 80, lawn.Center.Z), new Vector3(160, 80, lawn.Extents.Z));
    }
}
