/*
 * Serves several kinds of search with one class: the mode, fixed at construction, picks the box
 * and, for the camera, a narrower mask and an extra check. An owner therefore needs one detector
 * for each mode it uses.
 */
namespace Lumo.Vanilla.Detections;

public class DazizDetector : Detector
{
    public const int MODE_DETECT = 0;
    public const int MODE_SMASH = 1;
    public const int MODE_PLACE_BOMB = 2;
    public const int MODE_GAP_BOMB = 3;
    public const int MODE_CAMERA = 4;

    private const float BOMB_RADIUS = 120;
    private const int GAP_COLUMN = 1;

    private readonly int mode;

    public DazizDetector(int mode)
    {
        this.mode = mode;
        // The other modes keep the base class's default mask.
        if (mode == MODE_CAMERA)
            mask = EntityCollisionHelper.MASK_PLANT;
    }

    /// <summary>
    /// Any number that is not listed gets the camera's box, but without the camera's mask and
    /// check.
    /// </summary>
    protected override Bounds GetDetectionBounds(Entity self) => mode switch
    {
        MODE_DETECT => GetBoundsAhead(self, 240, 32, 32, 20),
        MODE_SMASH => GetBoundsAhead(self, 40, 20, 20, 20),
        MODE_PLACE_BOMB => new Bounds(self.Position, Vector3.One * BOMB_RADIUS),
        MODE_GAP_BOMB => GetGapBounds(self),
        _ => CameraBounds.Get(self),
    };

    /// <summary>
    /// The camera passes over contraptions that cannot be deactivated or are already frozen.
    /// </summary>
    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        (mode != MODE_CAMERA || IsSleepable(collider.Entity)) && base.ValidateCollider(param, collider);

    private static Bounds GetGapBounds(Entity self)
    {
        var x = self.Level.GetEntityColumnX(self.GetMirroredColumn(GAP_COLUMN, false));
        var z = self.Position.Z;
        return new Bounds(new Vector3(x, self.Level.GetGroundY(x, z), z), Vector3.One * BOMB_RADIUS);
    }
}
