namespace Lumo.Vanilla.Detections;

/// <summary>Everything in the picture: contraptions that can be seen, and all shots.</summary>
public class CameraFlashDetector : Detector
{
    public CameraFlashDetector()
    {
        canDetectInvisible = true;
        mask = EntityCollisionHelper.MASK_PLANT | EntityCollisionHelper.MASK_PROJECTILE;
    }

    protected override Bounds GetDetectionBounds(Entity self) => self.GetBounds();
}
