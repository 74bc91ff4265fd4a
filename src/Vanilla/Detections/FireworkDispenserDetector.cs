/*
 * Works out where the shot will be after its flight and searches a cube there, then a sphere that
 * cuts off the corners. The caller's filter comes last and, when null, lets everything pass.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Around the point where the firework would burst.</summary>
public class FireworkDispenserDetector : Detector
{
    private const float FLIGHT_TICKS = 10;

    public Func<DetectionParams, IEntityCollider, bool>? colliderFilter;

    protected override Bounds GetDetectionBounds(Entity self) => new(GetExplosionCenter(self), Vector3.One * self.GetRange());

    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        ValidateTarget(param, collider.Entity)
        && collider.CheckSphere(GetExplosionCenter(param.entity), param.entity.GetRange())
        && colliderFilter?.Invoke(param, collider) != false;

    /// <summary>
    /// A straight flight at constant speed: a velocity of 30 in X puts the centre 300 beyond the
    /// shot's start.
    /// </summary>
    private static Vector3 GetExplosionCenter(Entity self) => self.Position + self.GetShotOffset() + self.GetShotVelocity() * FLIGHT_TICKS;
}
