/*
 * Bursts twenty redstone pickups out of the contraption, each thrown upwards and away from the
 * centre.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.redstoneReady)]
public class RedstoneReadyEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.redstoneReady, VelmoraEventDescriptions.redstoneReady, 1)
{
    private const int COUNT = 20;
    private const float MAX_DISTANCE = 0.2f;
    private const float HEIGHT = 10;
    private const float SPREAD_SPEED = 20;
    private const float UP_SPEED = 4;

    public override void Run(Entity contraption, RandomGenerator rng)
    {
        for (var i = 0; i < COUNT; i++)
        {
            // A random distance and angle give a point on a flat disc around the contraption.
            var distance = rng.Next(0, MAX_DISTANCE);
            var (sin, cos) = MathF.SinCos(rng.Next(0, MathF.Tau));
            var offset = new Vector3(distance * cos, 0, distance * sin);
            var position = contraption.Position + offset;
            // Height counts from the ground under that point, not from the contraption's own Y.
            var height = contraption.Level.GetGroundY(position) + HEIGHT;
            // The offset doubles as direction: (0.1, 0, 0) gives velocity (2, 4, 0), and sideways
            // speed stays within 4.
            contraption.Spawn(VanillaPickupID.redstone, position with { Y = height })?.Velocity = offset * SPREAD_SPEED + new Vector3(0, UP_SPEED, 0);
        }
    }
}
