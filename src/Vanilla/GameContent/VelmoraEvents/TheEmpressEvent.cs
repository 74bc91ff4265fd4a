/*
 * Spawns a temporary miner effect that works around the clock, slightly to the side of the
 * contraption.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.theEmpress)]
public class TheEmpressEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.theEmpress, VelmoraEventDescriptions.theEmpress, 1)
{
    private const float DISTANCE = 8;
    /// <summary>
    /// The event's description promises 3 minutes, or 180 seconds, which makes 30 units a second.
    /// </summary>
    private const int TIME = 5400;

    public override void Run(Entity contraption, RandomGenerator rng)
    {
        var (x, z) = (contraption.Position.X, contraption.Position.Z - DISTANCE);
        var param = contraption.GetSpawnParams();
        // Set on the spawn parameters, so the property goes in with the spawn itself.
        param.SetProperty(Miner.PROP_WORKS_ALL_DAY, true);
        contraption.Spawn(VanillaEffectID.miner, new Vector3(x, contraption.Level.GetGroundY(x, z), z), param)?.Timeout = TIME;
        contraption.PlaySound(VanillaSoundID.teslaConstruction);
    }
}
