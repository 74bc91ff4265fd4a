/*
 * Rolls one large snowball along a random lane, starting on the ground at the level's border.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.wrathOfTheSmall)]
public class WrathOfTheSmallEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.wrathOfTheSmall, VelmoraEventDescriptions.wrathOfTheSmall, 1)
{
    /// <summary>
    /// Only X is set, so the ball moves towards higher X and stays in its lane.
    /// </summary>
    private static readonly Vector3 rollVelocity = new(3, 0, 0);

    public override void Run(Entity contraption, RandomGenerator rng)
    {
        var level = contraption.Level;
        // The event's description puts this border at the far left.
        var x = LevelPositions.GetBorderX(false);
        var z = level.GetEntityLaneZ(rng.Next(level.GetMaxLaneCount()));
        contraption.Spawn(VanillaProjectileID.largeSnowball, new Vector3(x, level.GetGroundY(x, z), z))?.Velocity = rollVelocity;
        contraption.PlaySound(VanillaSoundID.odd);
    }
}
