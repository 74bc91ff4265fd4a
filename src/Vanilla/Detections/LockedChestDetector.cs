/*
 * Chooses between two boxes by the mode given at construction: the camera's picture ahead, or a
 * strip around the chest.
 */
namespace Lumo.Vanilla.Detections;

public class LockedChestDetector : Detector
{
    public const int MODE_CAMERA = 0;
    public const int MODE_SMASH = 1;

    private readonly int mode;

    public LockedChestDetector(int mode, bool canDetectInvisible)
    {
        this.mode = mode;
        this.canDetectInvisible = canDetectInvisible;
    }

    /// <summary>
    /// The strip ignores the facing and reaches 100 to both sides, from 0 to 40 above the position.
    /// </summary>
    protected override Bounds GetDetectionBounds(Entity self) => mode == MODE_CAMERA
        ? CameraBounds.Get(self)
        : new Bounds(self.Position + new Vector3(0, 20, 0), new Vector3(100, 20, 20));

    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        (mode != MODE_CAMERA || IsSleepable(collider.Entity)) && base.ValidateCollider(param, collider);
}
